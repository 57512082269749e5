/*
 * Connects the sign-in endpoints to the session functions and turns their results into HTTP
 * statuses. `logIn` and `checkSecret` report a refusal as a string, so the handlers test the type
 * of the result. The remaining endpoints only acknowledge the request.
 */
import { on, onOpen, reply } from '../handlers';
import { accountFlags } from '../phones';
import { authorize, checkSecret, endSessions, logIn, type Secret } from '../sessions';
import { type ConsentBody, giveConsent } from './tokens';

interface LoginBody {
  identity: Omit<Secret, 'secret'>;
  secret: string;
}

/**
 * The keys must match the strings that `logIn` returns. Both 428 replies are told apart only by
 * `authenticationFailure`.
 */
const refusals = {
  WRONG: () => reply(401),
  TOO_MANY_ATTEMPTS: () => reply(423),
  PIN_EXPIRED: () => reply(428, { authenticationFailure: 'PASSWORD_EXPIRED' }),
  BIND_SIM: () => reply(428, { authenticationFailure: 'SIM_BINDING_REQUIRED' }),
};

onOpen('getUpdateType', 'POST', () => false);

onOpen<LoginBody>('logIn', 'POST', ({ body: { identity, secret } }) => {
  const answer = logIn({ ...identity, secret });
  return typeof answer === 'string' ? refusals[answer]() : answer;
});

onOpen<{ oldAuthToken: string; newAuthToken: string }>('authorize', 'PUT', ({ body }) => {
  const opened = authorize(body.oldAuthToken, body.newAuthToken);
  if (!opened) return reply(401);
  const { person, session } = opened;
  // The session travels in the `authorization-info` header, while the body holds only customer
  // data.
  return reply(
    201,
    { customerNo: person.customerNo, ...accountFlags(person) },
    { 'authorization-info': session },
  );
});

// Checks the secret again within a running session. Every reason for refusal becomes 401 here, and
// `identity` and `secret` are removed before the rest goes to `giveConsent`.
on<LoginBody & ConsentBody>('inAppLoginUrl', 'POST', ({ person, body: { identity, secret, ...rest } }) => {
  const refused = typeof checkSecret({ ...identity, secret }) === 'string';
  return refused ? reply(401) : giveConsent(person, rest);
});

on('logOut', 'DELETE', ({ session }) => {
  endSessions(session);
  return reply(202);
});

on('keepSessionAlive', 'GET', () => ({}));
onOpen('pushNotificationStatus', 'POST', () => ({}));
on('refreshDeviceToken', 'POST', () => ({}));
on('deviceId', 'POST', () => ({}));
on('referralUser', 'POST', () => ({}));
