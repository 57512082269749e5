import { on } from '../handlers';
import { onSdk, preparedRequest } from '../provider';
import { payeeAt } from '../records/payee';
import type { Person } from '../records/person';

// Simulates the requests that look up the payee of a UPI payment, and that block payees.

const prepared = (person: Person, action: string, fields?: object) => ({
  RESPONSE: preparedRequest(person, action, fields),
});

on<{ customerVpa: string }>('getValidVpa', 'POST', ({ person, body }) =>
  prepared(person, 'validateVpa', body),
);
onSdk<{ customerVpa: string }>('validateVpa', (_, { customerVpa }) => {
  const { vpa, ...payee } = payeeAt(customerVpa) ?? {};
  return { payload: { isCustomerVpaValid: vpa !== undefined, customerVpa, ...payee } };
});

/** To simulate a payment link with an invalid signature, add `sign=bad` to the link. */
on<{ upiIntentUrl: string }>('upiVerifySignedUrl', 'POST', ({ person, body }) =>
  prepared(person, 'verifySignedUrl', body),
);
onSdk<{ upiIntentUrl: string }>('verifySignedUrl', (_, { upiIntentUrl }) =>
  new URL(upiIntentUrl).searchParams.get('sign') === 'bad'
    ? { error: true, errorCode: 'JP_012', errorMessage: 'The link was changed on its way' }
    : { payload: { status: 'SUCCESS' } },
);

on<{ payeeVpa: string }>('blockSpamPayload', 'POST', ({ person, body }) =>
  prepared(person, 'blockVpa', body),
);
onSdk<{ payeeVpa: string }>('blockVpa', () => ({ payload: { status: 'SUCCESS' } }));
