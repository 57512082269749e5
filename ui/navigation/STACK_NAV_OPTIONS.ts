/**
 * Shared stack navigator options that decide whether screens have a header and a gesture.
 */
export const STACK_NAV_OPTIONS = {
  defaultScreenNavOptions: { gestureEnabled: false },
  gestureScreenNavOptions: { gestureEnabled: true, headerShown: false },
  navigationConfig: { screenOptions: { headerShown: false } },
} as const;
