type Fields = Record<string, unknown>;

type Addition<Value> = Value extends readonly unknown[]
  ? Value
  : Value extends object
    ? Partial<Value>
    : Value;
/**
 * Argument of `multiChangeState` with the new values. Array items are appended, object fields are merged, and other
 * values are replaced.
 */
export type StateAdditions<State> = { [Key in keyof State]?: Addition<State[Key]> };

const types = { ARRAY: 'ARRAY', OBJECT: 'OBJECT', OTHER: 'OTHER' } as const;

function isPlainRecord(value: unknown): value is Fields {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  // Doesn't compare with `Object.prototype`, because objects from responses have a different prototype in unit tests.
  return prototype === null || Object.getPrototypeOf(prototype) === null;
}

/** Functions that merge a new value into the current value of the state. */
export const Types = {
  types,

  getType(value: unknown): keyof typeof types {
    if (Array.isArray(value)) return types.ARRAY;
    return isPlainRecord(value) ? types.OBJECT : types.OTHER;
  },

  mergeValue(newValue: unknown, currentValue: unknown, replace = false): unknown {
    if (replace) return newValue;
    if (Array.isArray(newValue))
      return Array.isArray(currentValue) ? [...currentValue, ...newValue] : [...newValue];
    if (isPlainRecord(newValue)) return { ...(isPlainRecord(currentValue) && currentValue), ...newValue };
    return newValue;
  },
};

export function multiChangeState<State extends object>(
  state: State,
  changes: StateAdditions<State>,
  replace = false,
): State {
  const changed = { ...state } as Fields;
  for (const [key, newValue] of Object.entries(changes)) {
    changed[key] = Types.mergeValue(newValue, changed[key], replace);
  }
  return changed as State;
}
