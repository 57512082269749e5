/** A merchant's name where there is room for a few letters. */
export const cutName = (name: string): string => (name.length > 10 ? `${name.slice(0, 11)}..` : name);
