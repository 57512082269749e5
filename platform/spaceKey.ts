/** Returns props that make the space key press an element that isn't a button. Only browsers need these props. */
export const spaceKey = (_press: (() => void) | undefined): object => ({});
