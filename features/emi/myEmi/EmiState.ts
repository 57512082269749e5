import { createGlobalState } from '../../../core/records/createGlobalState';

export const EmiState = createGlobalState(() => ({
  /** True if the introduction to EMIs was shown. It opens automatically only once. */
  emiStoryShown: false,
}));
