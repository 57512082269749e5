import { EventLogger } from '../../../core/logging/EventLogger';
import { isMainHolder } from '../../../core/session/cardHolder';
import { familyList } from '../../family/familyList';
import { CardDetailsList } from '../details/CardDetailsList';
import { FEATURES_CONFIG_DATA } from '../FEATURES_CONFIG_DATA';
import type { Eligibility } from './ManageItem';

/**
 * Creates a function that checks if a feature is available to the customer. If `test` throws, the error is logged and
 * the feature is unavailable.
 */
const checked = (title: string, functionName: string, test: () => boolean) => (): Eligibility => {
  try {
    return { isEnabled: test() };
  } catch (error) {
    EventLogger.errorEvent({ pageName: 'Service tab', error, functionName, title });
    return { isEnabled: false, errorMessage: `Error in ${title} eligibility check` };
  }
};

export const hasFeature = (code: string): boolean => code in (FEATURES_CONFIG_DATA.featuresConfig[0] ?? {});

// The name "getEmilEligibility" is misspelled on purpose, so that the logs stay comparable with earlier ones.
export const getEmiEligibility = checked('EMI', 'getEmilEligibility', () => hasFeature('EMI'));
export const getTripsEligibility = checked('VynTrips', 'checkEligibility', () => hasFeature('TRIP_MODE'));
export const getFamilyEligibility = checked(
  'My Family',
  'checkEligibility',
  () => isMainHolder() && familyList.getData()?.familyScreenToBeShown !== false,
);

/**
 * Returns false if the customer has only a RuPay card. The card tab then hides everything about merchants that save
 * cards.
 */
export const mayHaveTokens = (): boolean => new CardDetailsList().getAllCardsNetworkList().join() !== 'RUPAY';
