import { recordValidator } from '../../core/errors/basicValidators';
import { checkForKey, checkInNested } from '../../core/helpers/lookups';
import { sleep } from '../../core/helpers/sleep';
import { EventLogger } from '../../core/logging/EventLogger';
import type { SettingOutcome } from '../../core/requests/changeSetting';
import { dropAfterSignOut } from '../../core/session/dropAfterSignOut';
import { DataStore } from '../../core/storage/DataStore';
import { keyValueStore } from '../../platform/keyValueStore';
import type { CardDetails } from '../card/details/CardDetails';
import { CardDetailsList } from '../card/details/CardDetailsList';
import { type ControlRecord, controlsOfCard } from './CardControls';
import { cardControls } from './cardQueries';
import { changeControls } from './changeCard';

/** Control that a new card holder can switch on. The bank chooses which controls are available. */
export interface IssuerControl {
  id: string;
  title: string;
  description: string;
  note: string;
  /** "domestic" or "international". */
  key: string;
  options: readonly string[];
  /** Field of the change request that contains the customer's consent. */
  consentKey: string;
}

const IssuerControlsUiData: readonly IssuerControl[] = [
  {
    id: 'domControls',
    title: 'Enable Online Transactions',
    description: 'Use Quorvel to shop on websites and apps to get exciting offers and discounts',
    note: 'You will not be able to use your card if you have disabled Online Transactions.',
    key: 'domestic',
    options: ['allowEcom'],
    consentKey: 'enableOnlineTransaction',
  },
  {
    id: 'intControls',
    title: 'Enable International Transactions',
    description: 'Use your Quorvel card on websites and apps in other countries',
    note: 'If you don’t enable international transactions, you can’t buy from foreign websites and apps.',
    key: 'international',
    options: ['allowEcom'],
    consentKey: 'enableInternationalTransaction',
  },
];

/** Storage key. If a value is stored, the app doesn't offer the setup of card controls again. */
const SET_UP_KEY = 'Card_Controls_Set';
/**
 * Stores on the phone that the customer has finished or skipped the setup of card controls, or has no controls to set
 * up. Errors are ignored, because the app then only offers the setup again.
 */
export const rememberAsSet = () => DataStore.setDataInLocalStorage(SET_UP_KEY, 'true').catch(() => {});

/** Maximum time in milliseconds that the customer waits for the list of controls. After that, the home page opens. */
const OFFER_TIMEOUT_MS = 3000;
/**
 * Storage key for card controls that were loaded too late, after `OFFER_TIMEOUT_MS`. The app offers these controls at
 * its next start.
 */
const LATE_OFFER_KEY = 'Card_Controls_Offer';

/**
 * Removes what the phone has stored about the setup of card controls. Call this function for a new card or a new
 * customer, because their controls aren't set up yet.
 */
export const forgetAsSet = () =>
  Promise.all([SET_UP_KEY, LATE_OFFER_KEY].map((key) => keyValueStore.remove(key))).catch(() => {});

type Offer = { canGo: true; issuerData: readonly IssuerControl[] } | { canGo: false; issuerData: null };

const offerOf = (issuerData: readonly IssuerControl[]): Offer =>
  issuerData.length > 0 ? { canGo: true, issuerData } : { canGo: false, issuerData: null };

const isOffered =
  (issuerAuthControls: object) =>
  ({ key, options }: IssuerControl) =>
    options.some((option) => checkInNested(`${key}.${option}`, issuerAuthControls, true) === true);

async function askForOffer(card: CardDetails): Promise<readonly IssuerControl[]> {
  const { issuerAuthControls = {} } = recordValidator(await controlsOfCard(card).getIssuerControls());
  const offered = recordValidator(issuerAuthControls);
  if (Object.keys(offered).length === 0) await rememberAsSet();
  if (checkForKey('customerMigrationInProgress', offered)[0]) return [];
  return IssuerControlsUiData.filter(isOffered(offered));
}

const keepLateOffer = (offered: readonly IssuerControl[]): Promise<void> =>
  keyValueStore.set(LATE_OFFER_KEY, offered.map(({ id }) => id).join());

/**
 * Returns the controls that are stored under `LATE_OFFER_KEY`, and removes them from the storage. If the customer
 * doesn't set them up, the next start of the app fetches them again.
 */
async function takeLateOffer(): Promise<readonly IssuerControl[]> {
  const ids = await keyValueStore.get(LATE_OFFER_KEY);
  if (ids === null) return [];
  await keyValueStore.remove(LATE_OFFER_KEY);
  return IssuerControlsUiData.filter(({ id }) => ids.split(',').includes(id));
}

/**
 * Returns the controls that the customer can set up. Never throws: returns no controls if the request fails. If the
 * response arrives after the timeout, its controls are stored for the next start of the app.
 */
export async function canGoToControls(): Promise<Offer> {
  try {
    if (await DataStore.getDataFromLocalStorage(SET_UP_KEY)) return offerOf([]);
    const card = new CardDetailsList().getPrimaryCardDetails();
    if (!card) return offerOf([]);
    const late = await takeLateOffer();
    if (late.length > 0) return offerOf(late);
    const asked = askForOffer(card);
    const offered = await Promise.race([asked, dropAfterSignOut(sleep(OFFER_TIMEOUT_MS))]);
    if (!offered) asked.then(keepLateOffer).catch(() => {});
    return offerOf(offered ?? []);
  } catch {
    return offerOf([]);
  }
}

function changesFor(ids: readonly string[]) {
  const chosen = IssuerControlsUiData.filter(({ id }) => ids.includes(id));
  const on = (names: readonly string[]) => Object.fromEntries(names.map((name) => [name, true]));
  return {
    flags: Object.fromEntries(chosen.map(({ key, options }) => [key, on(options)])),
    consents: on(chosen.map(({ consentKey }) => consentKey)),
  };
}

/** Returns the ids of the controls that are switched on in `controls`. */
export const switchedOnBy = (controls: ControlRecord): string[] =>
  IssuerControlsUiData.filter(isOffered(controls)).map(({ id }) => id);

/**
 * Switches on the selected controls of the primary card. Resolves to true if they are on, to false if the change
 * failed, and to undefined if the result isn't known yet.
 */
export async function activateIssuerControls(ids: readonly string[]): Promise<SettingOutcome['isInForce']> {
  try {
    const card = new CardDetailsList().getPrimaryCardDetails();
    if (!card) return false;
    // Fetches the controls first, because the change request needs their token.
    await cardControls[card.network].ensureData();
    const { flags, consents } = changesFor(ids);
    const { isInForce, error } = await changeControls(card, flags, () =>
      controlsOfCard(card).setIssuerControls({ ...flags, ...consents }),
    );
    if (error) throw error;
    return isInForce;
  } catch (error) {
    EventLogger.errorLog({ showMessage: false, error, funcName: 'activateIssuerControls' });
    return false;
  }
}
