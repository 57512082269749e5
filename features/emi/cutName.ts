/** Shortens a merchant's name to 11 characters: "Sahyadri Books" → "Sahyadri Bo..". */
export const cutName = (name: string): string => (name.length > 10 ? `${name.slice(0, 11)}..` : name);
