/** Flattens nested objects and arrays: {a: {b: 1, c: [2]}} → {a_b: 1, a_c_0: 2}. */
export function flattenObject(record: object): Record<string, unknown> {
  const flat: Record<string, unknown> = {};
  const walk = (value: object, path: string) => {
    for (const [name, inner] of Object.entries(value)) {
      if (typeof inner === 'object' && inner !== null) walk(inner, `${path}${name}_`);
      else flat[path + name] = inner;
    }
  };
  walk(record, '');
  return flat;
}
