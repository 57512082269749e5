/** Creates an enum-like object whose values are equal to its keys: `keysAsValues('OPEN', 'CLOSED').OPEN` is "OPEN". */
export const keysAsValues = <Key extends string>(...keys: Key[]) =>
  Object.freeze(Object.fromEntries(keys.map((key) => [key, key])) as { readonly [K in Key]: K });
