/** Does nothing, because a web page can't delete the cookies of other sites. */
export const cookies = { clear() {}, clearWithStorage() {} };
