/** "AR" for Asha Rao. */
export const initialsOf = (...names: string[]): string =>
  names.map((name) => [...name][0] ?? '').join('') || 'Q';
