let last: Promise<unknown> = Promise.resolve();

/**
 * Runs logins one after the other, because each login replaces the phone's token. If two logins ran at the same time,
 * the phone could keep the old token, and every later login would fail. `login` must read the token itself.
 */
export function runLogin<Result>(login: () => Promise<Result>): Promise<Result> {
  const result = last.then(login);
  last = result.catch(() => {});
  return result;
}
