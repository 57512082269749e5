import { createGlobalState } from '../../../core/records/createGlobalState';

export const EmiState = createGlobalState(() => ({
  /** The story shows by itself only once. */
  emiStoryShown: false,
}));
