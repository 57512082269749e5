import { createGlobalState } from '../../../core/records/createGlobalState';
import type { FaqQuestion } from './faq';

/** Help category that the customer has selected on the first help page. */
export const HelpCategoryState = createGlobalState(() => ({
  selectedCategoryId: null as string | null,
  selectedCategoryName: null as string | null,
  /** Questions of the category's first section. */
  selectedCategoryQuestions: null as readonly FaqQuestion[] | null,
}));
