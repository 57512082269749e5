/*
 * Tests the offer to set up a new card and the store behind the setup page against the sandbox
 * backend. Each test signs in a sandbox customer, asks `canGoToControls` for the issuer data and,
 * where the page itself matters, drives the store directly without rendering. The number of
 * recorded requests shows whether an answer was reused or an update was repeated.
 */
import { waitFor } from '@testing-library/react-native';
import { keyValueStore } from '../../../platform/keyValueStore';
import { toast } from '../../../platform/toast';
import { confirmLate, mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { canGoToControls, type IssuerControl } from '../../../shared/controls/issuerControls';
import { RUPAY, useCardControlsOnboarding } from './useCardControlsOnboarding';

const store = () => useCardControlsOnboarding.getState();
/**
 * The card list is refreshed after signing in, so that it belongs to the new customer before a
 * test asks for the controls.
 */
const signIn = async (name: string) => {
  await signInAs(name);
  await new CardDetailsList().refreshCardDetailList();
};

test('if the backend returns no card controls for a new card, the app doesn’t request them again', async () => {
  await signIn('asha');
  expect(await canGoToControls()).toEqual({ canGo: false, issuerData: null });
  expect(await canGoToControls()).toEqual({ canGo: false, issuerData: null });
  // Two calls but one request: the empty answer was remembered.
  expect(requests('getIssuerControls')).toHaveLength(1);
});

test.each([
  [{ issuerAuthControls: { customerMigrationInProgress: false, domestic: { allowEcom: true } } }],
  [{ issuerAuthControls: { domestic: { allowEcom: false } } }],
  [{ issuerAuthControls: null }],
])(
  'if the controls of a new card can’t be set up yet (response: %j), the setup page opens at the next start',
  async (body) => {
    await signIn('leela');
    mockNextResponse({ key: 'getIssuerControls', status: 200, body });
    // The mocked body applies to the first request, which gives no offer. The second call stands
    // for the next start and gets the sandbox's usual answer.
    expect((await canGoToControls()).canGo).toBe(false);
    expect((await canGoToControls()).canGo).toBe(true);
  },
);

test('if the setup page for a new card takes over 3 seconds to load, it only opens at the next app start', async () => {
  await signIn('leela');
  mockNextResponse({ key: 'getIssuerControls', delayMs: 3500 });
  expect((await canGoToControls()).canGo).toBe(false);
  // The first call gave up before the response arrived at 3500 ms, but the request went on.
  // Waiting for the stored offer makes sure that the next call can use it, which the single
  // request below confirms.
  await waitFor(async () => expect(await keyValueStore.get('Card_Controls_Offer')).not.toBeNull());
  expect((await canGoToControls()).issuerData).toHaveLength(1);
  expect(requests('getIssuerControls')).toHaveLength(1);
});

test('on the setup page for a new card, the customer can switch on online payments', async () => {
  const said = jest.spyOn(toast, 'show').mockImplementation(() => {});
  await signIn('leela');
  const { issuerData } = await canGoToControls();
  await store().startProcess(issuerData as readonly IssuerControl[]);
  // Nothing is selected yet, so activation must not send an update.
  await store().startActivation();
  expect(requests('updateControls')).toEqual([]);

  store().selectControl('domControls');
  // A refused update has to bring back the choice with the selection intact and a toast, and must
  // not record the setup as done. Otherwise the customer couldn't try again.
  mockNextResponse({ key: 'updateControls', status: 409 });
  await store().startActivation();
  expect(store()).toMatchObject({ uiState: 'CONTENT', selectedIds: ['domControls'] });
  expect(said).toHaveBeenCalled();
  expect(await keyValueStore.get('Card_Controls_Set')).toBeNull();

  await store().startActivation();
  expect(store().uiState).toBe('SUCCESS');
  // Index 1 is the second attempt, because the refused request at index 0 is recorded too.
  expect(requests('updateControls')[1].body).toEqual({
    domestic: { allowEcom: true },
    enableOnlineTransaction: true,
    cardToken: 'ct-v-19',
  });
  expect((await canGoToControls()).canGo).toBe(false);
});

test('if the backend takes long to switch on a card control, the app doesn’t send the request twice', async () => {
  jest.spyOn(toast, 'show').mockImplementation(() => {});
  await signIn('leela');
  const { issuerData } = await canGoToControls();
  await store().startProcess(issuerData as readonly IssuerControl[]);
  for (const id of ['domControls', RUPAY]) store().selectControl(id);
  // The update is confirmed only after `startActivation` has returned. The page is then back at
  // CONTENT, and `domControls` leaves the selection once the confirmation arrives, so only RuPay
  // remains to be activated.
  confirmLate('updateControls');
  await store().startActivation();
  expect(store().uiState).toBe('CONTENT');
  await waitFor(() => expect(store().selectedIds).toEqual([RUPAY]));

  confirmLate('retrieveCard');
  await store().startActivation();
  expect(store().uiState).toBe('CONTENT');
  // The late confirmation leads to SUCCESS without another press. The count below stays at 1
  // because the second activation no longer included `domControls`.
  await waitFor(() => expect(store().uiState).toBe('SUCCESS'));
  expect(requests('updateControls')).toHaveLength(1);
});
