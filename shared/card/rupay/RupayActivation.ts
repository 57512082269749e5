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
  /** UPI is offered to the customer. */
  upiEnabled: boolean;
  /** So is the RuPay card on UPI. */
  rupayEnabled: boolean;
  /** Payments with the RuPay card on UPI have started. */
  isSwitchLive: boolean;
  /** The bank code of the card's own credit account. */
  iin: string | null;
}

const initial = (): RupayConfig => ({
  upiEnabled: false,
  rupayEnabled: false,
  isSwitchLive: false,
  iin: null,
});

/** Of the customer's UPI, and separately of the RuPay card: in use, ready to be set up, or not on offer. */
const state = { ACTIVATED: 'ACTIVATED', SETUP: 'SETUP', NOT_ELIGIBLE: 'NOT_ELIGIBLE' } as const;
const rupayLinkStatus = {
  LINKED: 'LINKED',
  NOT_LINKED: 'NOT_LINKED',
  NOT_AVAILABLE: 'NOT_AVAILABLE',
} as const;
/** Where the card may pay online. */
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

const rupayCard = () =>
  new CardDetailsList().getAllCardsList().find(({ network }) => network === Networks.RUPAY);

/** The card that comes with the customer's own, before the backend has made it. */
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
/** Asked anew each time; a caller who asks meanwhile gets the same answer. */
const askUpiEligibility = upiEligibility.fetch;

/** What UPI and the RuPay card are to the signed-in customer. */
export const RupayActivation = {
  state,
  rupayLinkStatus,
  uiData,
  config: createGlobalState(initial),

  /** The way into every UPI flow: its process type is the event. */
  eventSubscriber: entrances,

  /** Takes the customer's features as the backend answers them. */
  loadConfig(features: FeaturesConfig): void {
    const upi = checkForKey<Feature>('UPI', features, true)?.featureConfig;
    // The backend's record holds more fields than these.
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
    // A locked card is in use all the same; a lost one isn't activated again.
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
    if ((await RupayActivation.getRupayCard()) !== cardStatus.ACTIVE) return NOT_AVAILABLE;
    const { iin } = await askUpiEligibility();
    return iin && iin === RupayActivation.config.iin ? LINKED : NOT_LINKED;
  },

  /** By the backend's word, which comes a little after the phone's. */
  isUpiActivated: async (): Promise<boolean> => Boolean((await askUpiEligibility()).upiActivated),

  checkEligibility: () =>
    new RupayActivationApiService(API_URLS.rupayEligibility, {
      validator: RupayActivationApiService.eligibilityValidator,
    }).sendRequest(),

  /** Resolves once the card is active, and then the customer's list of cards says so too. */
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
