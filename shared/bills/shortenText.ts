/** Shortens a text of more than `maxLength` characters to its first `keepLength` characters and "…". */
export function shortenText(text: string | undefined, maxLength: number, keepLength: number): string {
  const characters = [...(text ?? '')];
  if (characters.length <= maxLength) return text ?? '';
  return `${characters.slice(0, keepLength).join('').trimEnd()}…`;
}
