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

/** A small banner that the backend, or the app itself, puts on one screen. */
export interface SuggestedAction {
  bannerType: 'REMINDER' | 'SUGGESTED_ACTION' | 'S2PNotiSuggestionBanner';
  /** The route of the screen that it belongs to. */
  bannerScreenName: string;
  title?: string;
  body?: string;
  /** The address of a picture. */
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
  /** The backend's, for all screens. */
  fetched: SuggestedAction[];
  /** The phone keeps requests to approve a purchase from being seen. */
  asksForNotifications: boolean;
  /** Loads the backend's suggestions in the place of those from before. */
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

/** Anything but a banner that the app can draw is left out. */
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
      else toast.show('Please try after sometime', 'long');
    } catch (error) {
      if (!isSessionExpired(error)) sendErrorToFirebase(`Error in getSuggestedActions ${error}`);
    }
  },

  async setS2PNotiSuggestionBoxData() {
    set({ asksForNotifications: await areApprovalsHidden().catch(() => false) });
  },

  dismissS2PNotiSuggestion: () => set({ asksForNotifications: false }),
}));

/** What a screen shows, the app's own suggestion first. */
export function suggestionsFor(
  screenName: string,
  { fetched, asksForNotifications }: Pick<SuggestedActions, 'fetched' | 'asksForNotifications'>,
): SuggestedAction[] {
  const own = asksForNotifications ? [swipeSuggestion] : [];
  return [...own, ...fetched].filter(({ bannerScreenName }) => bannerScreenName === screenName);
}
