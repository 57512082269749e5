let last: Promise<unknown> = Promise.resolve();

/**
 * Runs logins one after the other, because each login replaces the phone's token. Two logins at the same time could
 * leave the old token on the phone, and every later login would fail. `login` must therefore read the token itself.
 */
export function runLogin<Result>(login: () => Promise<Result>): Promise<Result> {
  const result = last.then(login);
  last = result.catch(() => {});
  return result;
}
