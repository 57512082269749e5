import { checkForKey, getDefinedKeysFromData } from '../../../core/helpers/lookups';
import { createGlobalState } from '../../../core/records/createGlobalState';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createQuery } from '../../../core/requests/createQuery';
import { throwIfRefused } from '../../../core/requests/isRefusal';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { CardDetails, type CardEntry } from '../details/CardDetails';
import { CardDetailsList } from '../details/CardDetailsList';
import type { CardStatus } from '../details/cardEnums';
import type { Feature, FeaturesConfig } from '../FEATURES_CONFIG_DATA';
import { entrances } from './entrances';
import { RupayActivationApiService } from './RupayActivationApiService';

interface RupayConfig {
  upiEnabled: boolean;
  /** True if the customer can use the RuPay card with UPI. */
  rupayEnabled: boolean;
  /**
   * True if customers can already pay by UPI with RuPay cards. If false, the app announces these payments as coming
   * soon.
   */
  isSwitchLive: boolean;
  /**
   * Bank code of the RuPay card's credit account in UPI (IIN). The app recognises the card among the customer's linked
   * accounts by this code.
   */
  iin: string | null;
}

const initial = (): RupayConfig => ({
  upiEnabled: false,
  rupayEnabled: false,
  isSwitchLive: false,
  iin: null,
});

/**
 * State of UPI or of the RuPay card. ACTIVATED: in use. SETUP: the customer can activate it. NOT_ELIGIBLE: not
 * available to the customer.
 */
const state = { ACTIVATED: 'ACTIVATED', SETUP: 'SETUP', NOT_ELIGIBLE: 'NOT_ELIGIBLE' } as const;
const rupayLinkStatus = {
  LINKED: 'LINKED',
  NOT_LINKED: 'NOT_LINKED',
  NOT_AVAILABLE: 'NOT_AVAILABLE',
} as const;
/** Texts for the switches of the RuPay card: online payments in India and abroad. */
const uiData = [
  {
    domain: 'domestic',
    title: 'Domestic Online Transactions',
    subTitle: 'Use Quorvel to shop on websites and apps.',
    warningText: 'You will not be able to use your RuPay card if you have disabled Online Transactions.',
  },
  {
    domain: 'international',
    title: 'International Online Transactions',
    subTitle: 'Use Quorvel to shop online on international websites and apps.',
    warningText:
      'You will not be able to use RuPay card to purchase online, from international stores, if international transactions are disabled.',
  },
] as const;

type State = keyof typeof state;
type LinkStatus = keyof typeof rupayLinkStatus;

const { cardStatus, cardActions, Networks } = CardDetails;

const rupayCard = () => new CardDetailsList().findCard(Networks.RUPAY);

/** Placeholder for a RuPay card that the backend hasn't created yet. */
const cardToCreate: CardEntry = {
  network: Networks.RUPAY,
  cardToken: '',
  cardStatus: cardStatus.NOT_CREATED,
  cardLevelType: CardDetails.cardLevelType.FLOATER,
  isFloaterCard: true,
  virtual: true,
};

const upiEligibility = createQuery({
  request: () =>
    new RupayActivationApiService(API_URLS.upiEligibility, {
      validator: RupayActivationApiService.upiEligibilityValidator,
      successResp: RupayActivationApiService.upiSuccess,
    }).sendRequest(),
});
/** Fetches the eligibility even if it is already cached. Calls during a pending request share its response. */
const askUpiEligibility = upiEligibility.fetch;

export const RupayActivation = {
  state,
  rupayLinkStatus,
  uiData,
  config: createGlobalState(initial),

  /**
   * Events about UPI. An event that starts a UPI flow is named after the flow, such as "SETUP". Other events report
   * results, such as "PINSET_SUCCESS", or new collect requests.
   */
  eventSubscriber: entrances,

  /** Copies the settings for UPI and the RuPay card from `features` to `config`. */
  loadConfig(features: FeaturesConfig): void {
    const upi = checkForKey<Feature>('UPI', features, true)?.featureConfig;
    // Only copies the known fields, because the response also contains others.
    const given = getDefinedKeysFromData((upi ?? {}) as Partial<RupayConfig>, [
      'upiEnabled',
      'rupayEnabled',
      'isSwitchLive',
      'iin',
    ]);
    Object.assign(RupayActivation.config, initial(), given);
  },

  async getUpiState(): Promise<State> {
    if (!RupayActivation.config.upiEnabled) return state.NOT_ELIGIBLE;
    const { upiActivated } = await askUpiEligibility();
    return upiActivated ? state.ACTIVATED : state.SETUP;
  },

  async getRupayState(): Promise<State> {
    if (!RupayActivation.config.rupayEnabled) return state.NOT_ELIGIBLE;
    const status = await RupayActivation.getRupayCard();
    // A locked card (SUSPENDED) still counts as activated. Lost and stolen cards can't be activated again.
    if (status === cardStatus.ACTIVE || status === cardStatus.SUSPENDED) return state.ACTIVATED;
    if (status === cardStatus.INACTIVE) return state.SETUP;
    if (status !== cardStatus.NOT_CREATED) return state.NOT_ELIGIBLE;
    return (await RupayActivation.checkEligibility()).status ? state.SETUP : state.NOT_ELIGIBLE;
  },

  async getRupayCard(): Promise<CardStatus> {
    return rupayCard()?.cardStatus ?? cardStatus.NOT_CREATED;
  },

  async isRupayLinkedToUpi(): Promise<LinkStatus> {
    const { NOT_AVAILABLE, NOT_LINKED, LINKED } = rupayLinkStatus;
    const status = await RupayActivation.getRupayCard();
    if (status !== cardStatus.ACTIVE && status !== cardStatus.SUSPENDED) return NOT_AVAILABLE;
    const { iin } = await askUpiEligibility();
    return iin && iin === RupayActivation.config.iin ? LINKED : NOT_LINKED;
  },

  /**
   * Returns true if the backend has registered the customer for UPI. The registration can take a moment after the setup
   * on the phone.
   */
  isUpiActivated: async (): Promise<boolean> => Boolean((await askUpiEligibility()).upiActivated),

  checkEligibility: () =>
    new RupayActivationApiService(API_URLS.rupayEligibility, {
      validator: RupayActivationApiService.eligibilityValidator,
    }).sendRequest(),

  /** Activates the RuPay card. When the promise resolves, the card is active and in the list of cards. */
  async activateRupayCard(): Promise<void> {
    const known = rupayCard();
    const card = known ?? new CardDetails(cardToCreate, true);
    const { cardHolderToken } = GLOBAL_DATA;
    const exists = known?.cardStatus && known.cardStatus !== cardStatus.NOT_CREATED;
    const response = exists
      ? await card.updateCardStatus({ cardHolderToken, cardActions: cardActions.ACTIVATE })
      : await card.createCard({ cardHolderToken });
    throwIfRefused(response);

    card.cardStatus = cardStatus.ACTIVE;
    if (!known)
      new CardDetailsList().addCards([
        { ...cardToCreate, cardToken: card.cardToken, cardStatus: cardStatus.ACTIVE },
      ]);
  },
};
