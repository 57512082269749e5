let last: Promise<unknown> = Promise.resolve();

/**
 * Runs one login after the other. Each login replaces the phone's token, so the phone could keep an old token if two
 * logins ran at the same time, and every later login would fail. `login` must read the token itself.
 */
export function runLogin<Result>(login: () => Promise<Result>): Promise<Result> {
  const result = last.then(login);
  last = result.catch(() => {});
  return result;
}
