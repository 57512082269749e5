import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { checkForKey, stringAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { toast } from '../../../platform/toast';
import { areApprovalsHidden } from '../../../shared/notifications/areApprovalsHidden';

export interface SuggestedButton {
  ctaText: string;
  redirectType?: string;
  redirectValue?: unknown;
}

/**
 * Reminder or suggestion for the customer. Most come from the backend. "S2PNotiSuggestionBanner" is the app's own
 * suggestion to allow notifications.
 */
export interface SuggestedAction {
  bannerType: 'REMINDER' | 'SUGGESTED_ACTION' | 'S2PNotiSuggestionBanner';
  /** Route name of the page that shows the suggestion. */
  bannerScreenName: string;
  title?: string;
  body?: string;
  /** URL of the image. */
  smallIcon?: string;
  cta1?: SuggestedButton;
  cta2?: SuggestedButton;
  campaignId?: string;
}

const swipeSuggestion: SuggestedAction = {
  bannerType: 'S2PNotiSuggestionBanner',
  bannerScreenName: 'HomeScreen',
  title: 'Allow Notifications for "Swipe to Pay"',
  body: 'Get instant alerts to approve transactions securely.',
  cta1: { ctaText: 'Allow' },
  cta2: { ctaText: 'Ignore' },
};

interface SuggestedActions {
  /** Suggestions from the backend. Each suggestion names the page that shows it. */
  fetched: SuggestedAction[];
  /** True if the phone's settings block the notifications for payment requests. The app then suggests to allow them. */
  asksForNotifications: boolean;
  /** Loads the suggestions from the backend. They replace all earlier suggestions. */
  getSuggestedActionsData(): Promise<void>;
  setS2PNotiSuggestionBoxData(): Promise<void>;
  dismissS2PNotiSuggestion(): void;
}

function readButton(cta: unknown): SuggestedButton | undefined {
  const ctaText = stringAt('ctaText', cta);
  if (!ctaText) return undefined;
  return {
    ctaText,
    redirectType: stringAt('redirectType', cta),
    redirectValue: checkForKey('redirectValue', cta, true),
  };
}

/** Parses the suggestions in a response. Suggestions that the app can't show are left out. */
function readSuggestions(answer: unknown): SuggestedAction[] {
  if (!Array.isArray(answer)) return [];
  return answer.flatMap((item) => {
    const bannerType = stringAt('bannerType', item);
    const bannerScreenName = stringAt('bannerScreenName', item);
    if ((bannerType !== 'REMINDER' && bannerType !== 'SUGGESTED_ACTION') || !bannerScreenName) return [];
    const cta1 = readButton(checkForKey('cta1', item, true));
    return {
      bannerType,
      bannerScreenName,
      title: stringAt('title', item),
      body: stringAt('body', item),
      smallIcon: stringAt('smallIcon', item),
      cta1,
      cta2: cta1 && readButton(checkForKey('cta2', item, true)),
      campaignId: stringAt('campaignId', item),
    };
  });
}

export const useSuggestedActions = createSessionStore<SuggestedActions>((set) => ({
  fetched: [],
  asksForNotifications: false,

  async getSuggestedActionsData() {
    try {
      const { status, data } = await apiFetchInstance(API_URLS.getSuggestedActions, 'GET');
      if (status === 200) set({ fetched: readSuggestions(data) });
      else toast.show('Please try after some time', 'long');
    } catch (error) {
      if (!isSessionExpired(error)) sendErrorToFirebase(`Error in getSuggestedActions ${error}`);
    }
  },

  async setS2PNotiSuggestionBoxData() {
    set({ asksForNotifications: await areApprovalsHidden().catch(() => false) });
  },

  dismissS2PNotiSuggestion: () => set({ asksForNotifications: false }),
}));

/** Returns the suggestions for a page. The suggestion to allow notifications comes first. */
export function suggestionsFor(
  screenName: string,
  { fetched, asksForNotifications }: Pick<SuggestedActions, 'fetched' | 'asksForNotifications'>,
): SuggestedAction[] {
  const own = asksForNotifications ? [swipeSuggestion] : [];
  return [...own, ...fetched].filter(({ bannerScreenName }) => bannerScreenName === screenName);
}
