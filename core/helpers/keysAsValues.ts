/** A record of names that are their own values: `keysAsValues('OPEN', 'CLOSED').OPEN` is "OPEN". */
export const keysAsValues = <Key extends string>(...keys: Key[]) =>
  Object.freeze(Object.fromEntries(keys.map((key) => [key, key])) as { readonly [K in Key]: K });
