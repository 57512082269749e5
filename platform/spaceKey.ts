/** Returns props that let the space key press elements that aren't buttons. Only browsers need these props. */
export const spaceKey = (_press: (() => void) | undefined): object => ({});
