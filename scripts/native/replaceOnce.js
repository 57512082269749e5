/**
 * Replaces `text` in a generated native file, unless an earlier `expo prebuild` has already replaced it. Throws if the
 * file doesn't contain `text` exactly once, which can happen after an update of Expo.
 */
module.exports = function replaceOnce(source, text, replacement) {
  if (source.includes(replacement)) return source;
  const parts = source.split(text);
  if (parts.length !== 2) throw new Error(`The native project doesn't contain "${text}" exactly once`);
  return parts.join(replacement);
};
