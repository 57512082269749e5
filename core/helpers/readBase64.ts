/**
 * Decodes Base64. Unlike `atob`, also decodes letters outside of ASCII, because the decoded bytes are read as UTF-8.
 */
export const readBase64 = (encoded: string): string =>
  new TextDecoder().decode(Uint8Array.from(atob(encoded), (character) => character.charCodeAt(0)));
