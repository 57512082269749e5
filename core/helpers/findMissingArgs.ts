import { checkInNested, lastNameOf } from './lookups';

export interface MissingArgs {
  missingArgs: string[];
  isMissing: boolean;
  /** The values found. */
  data: Record<string, unknown>;
}

/** Which of the paths the record lacks; names and values go by the whole path. */
export function findMissingArgs(paths: readonly string[], record: unknown): MissingArgs {
  const missingArgs: string[] = [];
  const data: Record<string, unknown> = {};
  for (const path of paths) {
    const [exists, value] = checkInNested(path, record);
    if (exists) data[path] = value;
    else missingArgs.push(path);
  }
  return { missingArgs, isMissing: missingArgs.length > 0, data };
}

/** The same by each path's last name: "x.y" answers as y. A path that ends in "?" may be absent. */
export function findMissingArgsInNested(paths: readonly string[], record: unknown): MissingArgs {
  const found = findMissingArgs(
    paths.map((path) => path.replace(/\?$/, '')),
    record,
  );
  const missingArgs = found.missingArgs.filter((path) => !paths.includes(`${path}?`)).map(lastNameOf);
  const data = Object.fromEntries(
    Object.entries(found.data).map(([path, value]) => [lastNameOf(path), value]),
  );
  return { missingArgs, isMissing: missingArgs.length > 0, data };
}
