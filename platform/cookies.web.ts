/** A web page can't delete the cookies of other sites. */
export const cookies = { clear() {}, clearWithStorage() {} };
