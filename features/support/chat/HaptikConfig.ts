import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { settings } from '../../../core/settings';
import type { Conversation } from '../../../platform/chatBot';

const { url, clientId, onboardingBot, customerBot, ckycBot } = settings.chat;
const bot = (businessId: string): Conversation['bot'] => ({
  businessId: Number(businessId),
  clientId,
  baseURL: `${url}/`,
});

/** Chat bots for the different kinds of customers. The bot ids come from the build settings. */
const HaptikConfig = {
  onboarding: bot(onboardingBot),
  post_onboarding: bot(customerBot),
  search_bot: bot(customerBot),
  ckyc: bot(ckycBot),
};

/**
 * Values of `calledFrom` for pages before the login. Customers chat as guests there, because the backend doesn't know
 * yet who they are.
 */
export const screensBeforeSignIn: readonly string[] = ['emailSignIn', 'setAppPin'];

export function botFor(calledFrom: string): Conversation['bot'] {
  if (calledFrom === 'ckyc_menu' || calledFrom === 'ckyc_agent_transfer') return HaptikConfig.ckyc;
  const isApplicant = screensBeforeSignIn.includes(calledFrom) || GLOBAL_DATA.cardToken === null;
  if (isApplicant) return HaptikConfig.onboarding;
  return calledFrom === 'help' ? HaptikConfig.search_bot : HaptikConfig.post_onboarding;
}
