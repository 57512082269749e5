const firstOf = (text: string) => [...text][0] ?? '';

/** "AR" for Asha Rao. */
export const initialsOf = (...names: string[]): string => names.map(firstOf).join('') || 'Q';

/** Of a whole name: "AI" for Asha Rao Iyer, "A" for Asha. */
export function getAvatarInitials(name?: string | null): string {
  const words = (name ?? '').trim().split(/\s+/);
  return firstOf(words[0]) + (words.length > 1 ? firstOf(words[words.length - 1]) : '');
}
