import { createRecord } from '../../../core/records/createRecord';

export const EmiState = createRecord(() => ({
  /** The story shows by itself only once. */
  emiStoryShown: false,
}));
