/**
 * Returns the page's origin, or null where `location` doesn't exist. `typeof` avoids a
 * ReferenceError there.
 */
export const bundleOrigin = (): string | null => (typeof location === 'undefined' ? null : location.origin);
