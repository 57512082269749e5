let last: Promise<unknown> = Promise.resolve();

/**
 * Runs logins one after the other, because each login replaces the token on the phone. Two logins at the same time
 * could leave the old token there, and every later login would fail. `login` must read the token itself, because the
 * previous login may have replaced it.
 */
export function runLogin<Result>(login: () => Promise<Result>): Promise<Result> {
  const result = last.then(login);
  last = result.catch(() => {});
  return result;
}
