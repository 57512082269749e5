import { authSession } from './authSession';
import { onSessionEnd } from './endSession';

let session = {};
onSessionEnd(() => {
  session = {};
});

/**
 * Returns a promise with the result of `request`. If the session ends first, the promise never settles, because a late
 * response could show data to the next customer, and a late 401 could end the new session.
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
