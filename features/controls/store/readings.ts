/*
 * Fills the store with what the backend knows of the cards, their controls, the limits and the
 * over-limit setting. These readings go through `read`, which clears the reading's flag in
 * `failed`, waits for the answer, then merges it into the state or sets the flag. A failure
 * therefore leaves the other readings and the older data in place. The card-level functions use
 * those flags to decide whether to ask again, and `refresh` runs several readings side by side.
 */
import { catchSessionExpiredOrError } from '../../../core/errors/catchSessionExpiredOrError';
import { checkForKey } from '../../../core/helpers/lookups';
import { FAMILY_DATA } from '../../../core/records/FAMILY_DATA';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { duringSession } from '../../../core/session/duringSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { showSessionExpired } from '../../../core/session/sessionExpiry';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import { CardControls, type ControlRecord } from '../CardControls';
import { Controls } from '../Controls';
import { ControlsApiService } from '../ControlsApiService';
import { readNewest } from '../cardChanges';
import type { CardControlsData, Reading, Store } from './CardControlsStore';

/** Never throws: a screen sees by `failed` that there is no answer. */
async function read<Answer>(
  { set }: Store,
  reading: Reading,
  request: () => Promise<Answer>,
  keep: (state: CardControlsData, answer: Answer) => Partial<CardControlsData>,
): Promise<void> {
  // Each network is a reading of its own, so one card's failure doesn't mark another's. The flags
  // are spread from the current state because several readings can be running at once.
  const hasFailed = (flag: boolean) => set(({ failed }) => ({ failed: { ...failed, [reading]: flag } }));
  hasFailed(false);
  try {
    const answer = await duringSession(request());
    // `keep` gets the state at the time of the answer, not of the request. Limits and over-limit
    // share `accountControls`, and merging into an older copy would undo whichever arrived first.
    set((state) => keep(state, answer));
  } catch (error) {
    hasFailed(true);
    // There is no callback for other errors, so for those the flag is what a screen can go by.
    catchSessionExpiredOrError(error, { sessionExpiredCallback: showSessionExpired });
  }
}

/**
 * Replaces the whole map, so a card that has left the list loses its entry. `readCards` gets here
 * after a failed reading too, since `read` resolves either way, and then takes the list as it
 * stands.
 */
export const getAllCardStatus = (store: Store) => () => {
  const cards = new CardDetailsList().getAllCardsList();
  const statuses = cards.map(({ network, cardStatus }) => [network, { status: cardStatus }]);
  store.set(() => ({ cardControls: Object.fromEntries(statuses) }));
};

/** The cards and their locks. */
export const readCards = (store: Store) => () =>
  read(
    store,
    'cards',
    () => new CardDetailsList().refreshCardDetailList(),
    () => ({}),
  ).then(getAllCardStatus(store));

export const readControls = (store: Store) => (network: CardNetwork) => {
  // Not awaited, because the controls don't depend on the name and `readParentName` handles its
  // own failures.
  readParentName();
  return read(
    store,
    network,
    () =>
      readNewest(async () => {
        const card = await new CardDetailsList().getCard(network);
        // The validator names what it answers.
        return (await card.getControls({ validator: CardControls.cardControlsValidator })) as ControlRecord;
      }),
    ({ cardTransactionControls }, controls) => ({
      cardTransactionControls: { ...cardTransactionControls, [network]: controls },
    }),
  );
};

/** Limits belong to the primary card holder: an add-on member has none to see. */
export const getVelocities = (store: Store) => async () => {
  if (GLOBAL_DATA.relationshipLevel === 1) return;
  const { limitsValidator: validator, velocityFormatter: formatter } = ControlsApiService;
  await read(
    store,
    'limits',
    () => readNewest(() => Controls.getLimits({ validator, formatter })),
    ({ accountControls }, limits) => ({ accountControls: { ...accountControls, limits } }),
  );
};

export const getOverLimit = (store: Store) => () =>
  read(
    store,
    'overLimit',
    () => readNewest(CardControls.getOverLimitControls),
    ({ accountControls }, overLimit) => ({ accountControls: { ...accountControls, overLimit } }),
  );

/** For an add-on member: who can take a parental lock off. Home reads the family for primary card holders only. */
async function readParentName(): Promise<void> {
  // A name that is already held isn't requested again.
  if (GLOBAL_DATA.relationshipLevel !== 1 || FAMILY_DATA.primaryCardholderName) return;
  try {
    const name = await new APIService(API_URLS.familyList, {
      validator: (answer) => checkForKey<string>('primaryCardholderName', answer, true),
    }).sendRequest();
    // The level is checked a second time because `GLOBAL_DATA` may have changed during the
    // request, and the name must not be kept for somebody who is no add-on member. A missing name
    // is stored as null, so the next call asks again.
    if (GLOBAL_DATA.relationshipLevel === 1) FAMILY_DATA.primaryCardholderName = name ?? null;
  } catch {
    // Without a name the texts speak of a family member.
  }
}

export const getCardLevelControls = (store: Store) => async (network: CardNetwork) => {
  const { cardTransactionControls, failed, readControls } = store.get();
  // Looking for held controls isn't enough: a failed repeat leaves the older ones in the store,
  // and only the flag shows that they should be read again.
  if (!cardTransactionControls[network] || failed[network]) await readControls(network);
};

export const getTransactionLevelControls = (store: Store) => async () => {
  const { selectedNetwork } = store.get().cardControlsUiData;
  if (selectedNetwork) await store.get().getCardLevelControls(selectedNetwork);
};

export const getTransactionLevelControlsForLimits = (store: Store) => async () => {
  const networks = new CardDetailsList().getAllCardsNetworkList();
  // Cards whose controls are held and whose last reading didn't fail cost no request. `read`
  // swallows request errors, so one card's failure doesn't end the wait for the others.
  await Promise.all(networks.map((network) => store.get().getCardLevelControls(network)));
};

export const refresh = (store: Store) => async () => {
  const { accountControls, cardTransactionControls, readCards, readControls, getVelocities, getOverLimit } =
    store.get();
  // An entry appears here only after a successful reading. If just VISA has been read so far, only
  // VISA is read again, and other cards wait until a screen needs them.
  const held = Object.keys(cardTransactionControls) as CardNetwork[];
  // The over-limit setting is repeated only if it was read before; otherwise the entry is null,
  // which `Promise.all` accepts as already settled.
  await Promise.all([
    readCards(),
    getVelocities(),
    accountControls.overLimit && getOverLimit(),
    ...held.map(readControls),
  ]);
};
