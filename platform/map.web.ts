/**
 * Offers no map service, so the app draws its simple map.
 */
export const systemMap = () => null;
