/*
 * Renders the activation page against a sandbox backend and checks what the customer sees, what is
 * sent and what the session holds afterwards. The chosen person decides the backend's answer, so
 * each name stands for one outcome of the activation. `openReady` prepares the session and the
 * page, and `activate` builds on it by agreeing to everything and pressing the button. Tests that
 * must change something between opening and pressing do these steps themselves.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SETTING_UNKNOWN } from '../../../core/requests/sendOnce';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { keyValueStore } from '../../../platform/keyValueStore';
import { toast } from '../../../platform/toast';
import { confirmLate, mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { CardDetailsList, listedCards } from '../../../shared/card/details/CardDetailsList';
import { renderScreen } from '../../../ui/testing/renderScreen';
import QuorvelReady from './QuorvelReady';

/**
 * Looks the button up anew on each call, so an assertion sees its current state and not an element
 * from an earlier render.
 */
const get = () => screen.getByRole('button', { name: 'Get Your Quorvel' });

/**
 * The order matters: sign-in comes first, then the card list is fetched, so that the page finds a
 * card when it renders. The named screens are possible destinations that the tests wait for by
 * name.
 */
async function openReady(person: string, params?: object) {
  await signInAs(person);
  await listedCards.fetch();
  const page = renderScreen(QuorvelReady, params, ['SimVcActivated', 'PennyDropDetails', 'ErrorScreen']);
  const boxes = await screen.findAllByRole('checkbox');
  return { ...page, boxes };
}

/**
 * Returns right after the press, while the request may still be running. Callers must therefore
 * wait for the result with `findByText` or `waitFor`.
 */
async function activate(person: string, params?: object) {
  const page = await openReady(person, params);
  for (const box of page.boxes) fireEvent.press(box);
  fireEvent.press(get());
  return page;
}

test('a new card can be activated only after the customer has agreed to both consents', async () => {
  const { boxes, pressBack } = await openReady('om');
  expect(screen.getByText('Your Indian Bank Quorvel credit card is ready')).toBeTruthy();
  fireEvent.press(boxes[0]);
  expect(get()).toBeDisabled();
  fireEvent.press(boxes[1]);
  expect(get()).toBeEnabled();
  fireEvent.press(boxes[0]);
  expect(get()).toBeDisabled();
  // The back button does nothing, because the customer can't use the other pages yet.
  expect(pressBack()).toBe(true);
  expect(get()).toBeTruthy();
});

test('a new virtual card is active as soon as the backend has confirmed the activation', async () => {
  await activate('neha');
  await screen.findByText('Virtual Card is activated');
  expect([GLOBAL_DATA.virtual[0], GLOBAL_DATA.cardStatus[0]]).toEqual([true, 'ACTIVE']);
  const [{ headers, body }] = requests('update_card_details');
  expect(headers['network-mode']).toBe('VISA');
  expect(body).toEqual({
    cardParams: { cardHolderToken: 'ch-470', controlsConsent: false, cardActions: 'ACTIVATE' },
  });
});

// The sandbox record is changed before the first fetch, so the session starts out with a physical
// card. The second fetch checks that newly loaded data keeps the card virtual.
test('after the activation, a virtual card counts as virtual even if the backend has listed it as a physical card before', async () => {
  const { cards } = await signInAs('neha');
  cards[0].virtual = false;
  await listedCards.fetch();
  renderScreen(QuorvelReady);
  for (const box of await screen.findAllByRole('checkbox')) fireEvent.press(box);
  fireEvent.press(get());
  await screen.findByText('Virtual Card is activated');
  cards[0].virtual = true;
  await listedCards.fetch();
  expect(GLOBAL_DATA.virtual[0]).toBe(true);
});

// The flag is set after the page has opened but before the activation, since the dialog picks its
// texts when it renders. The stored value is polled because it is written asynchronously.
test('after the customer has activated a replacement card, the app explains what has changed', async () => {
  const page = await openReady('neha');
  GLOBAL_DATA.isMigrationFlow = true;
  for (const box of page.boxes) fireEvent.press(box);
  fireEvent.press(get());
  await screen.findByText('Activation in progress');
  fireEvent.press(screen.getByText('Done'));
  expect(GLOBAL_DATA.isMigrationFlow).toBe(false);
  await waitFor(async () => expect(await keyValueStore.get('ShowMigration')).toBe('true'));
});

test('a new card can be activated even if the customer must still verify their SIM card', async () => {
  await activate('om');
  await screen.findByText('SimVcActivated');
  expect(GLOBAL_DATA.cardStatus[0]).toBe('ACTIVE');
});

// Going back shows the same page instance, whose consents live in component state. An enabled
// button proves that both are still ticked.
test('the consents for a new card stay selected after the customer returns from the bank account verification', async () => {
  const { navigation } = await activate('pia');
  await screen.findByText('PennyDropDetails');
  expect(GLOBAL_DATA.cardStatus[0]).not.toBe('ACTIVE');
  act(() => navigation.goBack());
  await waitFor(() => expect(get()).toBeEnabled());
});

// Each row holds the test name's ending, the mocked answer, the expected toast and whether the
// card ends up active. A lost response has no toast, because the card list still shows the
// activation. Both the sandbox's record and the app's copy are compared, so they can't drift apart
// unnoticed.
test.each([
  ['that the backend refuses', { status: 400 }, 'Please try after some time', false],
  ['that got no response', { status: 0 }, SETTING_UNKNOWN, false],
  ['that was successful but whose response was lost', { isLost: true }, undefined, true],
])(
  'after a request to activate a new card %s, the page shows whether the card is really active',
  async (_, answer, told, isActive) => {
    const show = jest.spyOn(toast, 'show');
    mockNextResponse({ key: 'update_card_details', ...answer });
    await activate('neha');
    if (isActive) await screen.findByText('Virtual Card is activated');
    else await waitFor(() => expect(get()).toBeEnabled());
    if (told) expect(show).toHaveBeenCalledWith(told, expect.any(String));
    expect(personNamed('neha').cards[0].cardStatus).toBe(isActive ? 'ACTIVE' : 'INACTIVE');
    expect(new CardDetailsList().getPrimaryCardDetails()?.cardStatus).toBe(isActive ? 'ACTIVE' : 'INACTIVE');
  },
);

// The button becomes usable again before the confirmation dialog is awaited. The dialog can then
// come from the session's card status alone. The count of one shows that checking again doesn't
// send the activation twice.
test('if the backend takes a long time to activate a new card, the app keeps checking until the card is active', async () => {
  confirmLate('update_card_details');
  await activate('neha');
  await waitFor(() => expect(get()).toBeEnabled());
  await screen.findByText('Virtual Card is activated');
  expect(requests('update_card_details')).toHaveLength(1);
});
