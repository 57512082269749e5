/** Returns no props. In browsers, `spaceKey.web.ts` returns props with which the space key presses an element. */
export const spaceKey = (_press: (() => void) | undefined): object => ({});
