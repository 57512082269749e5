import { catchAndThrow } from '../../../core/errors/catchAndThrow';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { checkForKey, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { ConfigManager } from '../../card/ConfigManager';
import { UPI_TILE } from '../bridge/upiEnums';
import { fireDashboardEvent, getQuorvelUpiState } from '../bridge/upiTiles';

/** Button on the home page that opens a feature. The backend provides the list of buttons. */
export interface ExploreButton {
  id?: string;
  title?: string;
  iconUrl?: string;
  /** Background colour of the tile. The backend's name "shadow colour" is misleading. */
  shadowColorCode?: string;
  /** Text of the badge, such as "New". */
  tag?: string;
  redirectionAction: { redirectType?: string; redirectValue?: string };
}

function readButton(item: unknown): ExploreButton {
  const value = checkForKey('redirectValue', checkForKey('redirectionAction', item, true), true);
  return {
    id: stringAt('id', item),
    title: stringAt('title', item),
    iconUrl: stringAt('iconUrl', item),
    shadowColorCode: stringAt('shadowColorCode', item),
    tag: stringAt('tag', item),
    redirectionAction: {
      redirectType: stringAt('redirectionAction.redirectType', item),
      // Keeps an empty text, because an "OFFER" tile with an empty text opens the list of all offers. `idAt` would
      // return undefined instead.
      redirectValue: typeof value === 'string' || typeof value === 'number' ? String(value) : undefined,
    },
  };
}

export const ExploreService = {
  async getDashboardButtons(): Promise<ExploreButton[]> {
    try {
      return await new APIService(API_URLS.fetchDashboardButtons, {
        validator: ExploreService.exploreValidator,
      }).sendRequest();
    } catch (error) {
      throw catchAndThrow(error, 'getDashboardButtons', services.ExploreDashboard);
    }
  },

  exploreValidator(answer: unknown): ExploreButton[] {
    const data = checkForKey('data', answer, true);
    if (Array.isArray(data)) return data.filter((item) => typeof item === 'object' && item).map(readButton);
    throw createQuorvelError('Data not present in explore', services.Default, errorNames.ValidatorFailed);
  },

  /** Replaces the backend's UPI tile with the tile from `getQuorvelUpiState`, and puts it first. */
  async modifyButtons(buttons: readonly ExploreButton[]): Promise<ExploreButton[]> {
    const others = buttons[0]?.id === UPI_TILE ? buttons.slice(1) : buttons;
    await ConfigManager.prepareUpiState();
    const own = await getQuorvelUpiState();
    fireDashboardEvent(own);
    return own ? [own, ...others] : [...others];
  },
};
