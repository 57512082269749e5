import { createGlobalState } from '../../../core/records/createGlobalState';
import type { FaqQuestion } from './faq';

export const HelpCategoryState = createGlobalState(() => ({
  selectedCategoryId: null as string | null,
  selectedCategoryName: null as string | null,
  /** Questions of the first section only. A category can have several sections. */
  selectedCategoryQuestions: null as readonly FaqQuestion[] | null,
}));
