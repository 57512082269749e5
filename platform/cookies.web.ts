/** A browser keeps its pages' cookies to itself. */
export const cookies = { clear() {}, clearWithStorage() {} };
