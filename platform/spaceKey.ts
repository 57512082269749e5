/** Props with which the space key presses what isn’t called a button. A phone’s own keys press whatever has the focus. */
export const spaceKey = (_press: (() => void) | undefined): object => ({});
