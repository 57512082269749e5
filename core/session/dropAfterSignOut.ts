import { authSession } from './authSession';
import { onSessionEnd } from './endSession';

let session = {};
onSessionEnd(() => {
  session = {};
});

/**
 * What comes of a signed-in request, as long as its session lasts; afterwards this never settles. A late answer
 * would land among the next customer's data, and a late 401 would end the session that has just begun.
 */
export function dropAfterSignOut<Answer>(request: Promise<Answer>): Promise<Answer> {
  if (authSession.sessionId === null) return request;
  const asked = session;
  return new Promise((resolve, reject) => {
    request.then(
      (answer) => asked === session && resolve(answer),
      (error) => asked === session && reject(error),
    );
  });
}
