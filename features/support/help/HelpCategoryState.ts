import { createGlobalState } from '../../../core/records/createGlobalState';
import type { FaqQuestion } from './faq';

export const HelpCategoryState = createGlobalState(() => ({
  selectedCategoryId: null as string | null,
  selectedCategoryName: null as string | null,
  /**
   * Questions of the selected help category. If the category has several sections, only the questions of the first
   * section.
   */
  selectedCategoryQuestions: null as readonly FaqQuestion[] | null,
}));
