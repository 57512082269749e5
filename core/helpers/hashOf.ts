/**
 * Returns the 64-bit FNV-1a hash of a text in hexadecimal digits. Use the hash only to compare texts, because it
 * doesn't protect secrets.
 */
export function hashOf(text: string): string {
  let hash = 0xcbf29ce484222325n;
  for (const character of text) {
    hash ^= BigInt(character.codePointAt(0) ?? 0);
    hash = BigInt.asUintN(64, hash * 0x100000001b3n);
  }
  return hash.toString(16).padStart(16, '0');
}
