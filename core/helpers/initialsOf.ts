const firstOf = (text: string) => [...text][0] ?? '';

/** Returns the initials of several names: "AR" for "Asha" and "Rao". Returns "Q" if all names are empty. */
export const initialsOf = (...names: string[]): string => names.map(firstOf).join('') || 'Q';

/** Returns the initials of a full name: "AI" for "Asha Rao Iyer", "A" for "Asha". */
export function getAvatarInitials(name?: string | null): string {
  const words = (name ?? '').trim().split(/\s+/);
  return firstOf(words[0]) + (words.length > 1 ? firstOf(words[words.length - 1]) : '');
}
