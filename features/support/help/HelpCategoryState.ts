import { createGlobalState } from '../../../core/records/createGlobalState';
import type { FaqQuestion } from './faq';

/** The category that was chosen on the help's first page. */
export const HelpCategoryState = createGlobalState(() => ({
  selectedCategoryId: null as string | null,
  selectedCategoryName: null as string | null,
  /** Of the category's first section. */
  selectedCategoryQuestions: null as readonly FaqQuestion[] | null,
}));
