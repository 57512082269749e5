import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { analytics } from '../../../platform/analytics';
import { callBot } from '../../../shared/support/callBot';
import type { FaqChatAction } from './faq';

/** Opens the support chat for a button below a help question. The chat starts with that question. */
export function openChatFromHelp(
  navigation: Pick<AppNavigation, 'navigate'>,
  { botType, redirectionType, botLaunchMessage }: FaqChatAction,
  questionId: string,
  categoryId: string,
): void {
  analytics.event('Action_OpenChatBot');
  callBot(navigation, {
    calledFrom: 'help',
    botType,
    redirectionType,
    botLaunchMessage,
    questionId,
    categoryId,
  });
}
