/** A text of more than `maxLength` characters is cut to its first `keepLength`. */
export function shortenText(text: string | undefined, maxLength: number, keepLength: number): string {
  const characters = [...(text ?? '')];
  if (characters.length <= maxLength) return text ?? '';
  return `${characters.slice(0, keepLength).join('').trimEnd()}…`;
}
