/*
 * Tests the last step before the card is created, above all that one applicant never gets two
 * cards. `open` brings the applicant to this step and waits for the button, and `create` answers
 * the declaration and presses it. The tests then compare the page with the requests and cards in
 * the sandbox, because a page that looks right could still have sent a second request.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { toast } from '../../../platform/toast';
import { finish, moveOn } from '../../../sandbox/records/application';
import { mockNextResponse, personNamed, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import FinalizedAddress from './FinalizedAddress';

/**
 * Installed once for the whole file, so the tests look at the last toast and not at the number of
 * toasts.
 */
const show = jest.spyOn(toast, 'show').mockImplementation(() => {});

const pages = [
  'AadharPanNotLinked',
  'PosidexAppLock',
  'OnboardingProcessing',
  'ErrorScreen',
  'PennyDropIfsc',
];
const button = (name: string) => screen.findByRole('button', { name });

async function open() {
  const { address } = await signInAs('tejas');
  finish(personNamed('tejas'), 'ADDRESS_CHOICE');
  const page = renderScreen(FinalizedAddress, { deliveryAddress: address, backDisabled: true }, pages);
  // The button is enabled only when `canCreate` is true, so a press before that would test
  // nothing.
  await waitFor(async () => expect(await button('Create my card')).toBeEnabled());
  return page;
}
async function create() {
  fireEvent.press(screen.getByText('Yes'));
  fireEvent.press(await button('Create my card'));
}

// The first press has no answer to the declaration, so it shows a toast and sends nothing. The
// next two hit the same element without waiting in between, and must lead to one request. While
// the card is being created, the back press is handled and the page stays.
test('pressing "Create my card" twice creates one card', async () => {
  const page = await open();
  fireEvent.press(await button('Create my card'));
  expect(show).toHaveBeenLastCalledWith('Please select address declaration', 'long');
  fireEvent.press(screen.getByText('Yes'));
  const create = await button('Create my card');
  fireEvent.press(create);
  fireEvent.press(create);
  await screen.findByText('We’re creating your card');
  expect(page.pressBack()).toBe(true);
  await waitFor(() => expect(personNamed('tejas').cards).toHaveLength(1));
  expect(requests('createCard')).toHaveLength(1);
});

// After these failures the card may or may not exist. The button therefore changes its text, and
// pressing it must leave the number of `createCard` requests at one.
test.each([{ status: 0 }, { status: 500 }, { isLost: true }])(
  'if the request for a card fails with %j, the app checks whether the card exists instead of creating a second card',
  async (answer) => {
    await open();
    mockNextResponse({ key: 'createCard', ...answer });
    await create();
    fireEvent.press(await button('Check card status'));
    expect(requests('createCard')).toHaveLength(1);
  },
);

// With status 403, only an explicit `panAadhaarLinkStatus` of false opens "AadharPanNotLinked".
// Both true and a missing value open "PosidexAppLock".
test.each([
  [403, { panAadhaarLinkStatus: false, redirectToChannels: true }, 'AadharPanNotLinked'],
  [403, { panAadhaarLinkStatus: true }, 'PosidexAppLock'],
  [403, {}, 'PosidexAppLock'],
  [406, {}, 'OnboardingProcessing'],
])(
  'if the bank refuses to create the card with status %i and body %j, %s opens',
  async (status, body, route) => {
    await open();
    mockNextResponse({ key: 'createCard', status, body });
    await create();
    await screen.findByText(route);
  },
);

test('if the backend refuses to create a card because the card already exists, the applicant isn’t locked out of the app', async () => {
  await open();
  // Gives the applicant a card before the refusal arrives, so the same 403 with an empty body that
  // locks the app in the test above must be handled differently here.
  moveOn(personNamed('tejas'), { tasks: [], hasCard: true });
  mockNextResponse({ key: 'createCard', status: 403, body: {} });
  await create();
  await waitFor(() => expect(requests('cardStatus')).toHaveLength(1));
  // Waits for the button to return before checking that the lock page is absent. Checked earlier,
  // it could be absent only because it hadn't opened yet.
  await button('Create my card');
  expect(screen.queryByText('PosidexAppLock')).toBeNull();
});

// Unlike status 500, status 404 leaves the button as "Create my card", so a second request is
// allowed.
test('if "Create my card" fails with status 404, pressing the button a second time creates the card', async () => {
  await open();
  mockNextResponse({ key: 'createCard', status: 404 });
  await create();
  await waitFor(() => expect(show).toHaveBeenLastCalledWith('Error in Generating Card!', 'long'));
  await create();
  await waitFor(() => expect(personNamed('tejas').cards).toHaveLength(1));
});

// Doesn't use `open`, which would wait for an enabled button, while here the error page opens
// instead.
test.each(['cardProductDetails', 'retrieveCreateCardToken'])(
  'if the request %s fails, the page with the button "Create my card" opens the error page',
  async (key) => {
    const { address } = await signInAs('tejas');
    mockNextResponse({ key, status: 404 });
    renderScreen(FinalizedAddress, { deliveryAddress: address, backDisabled: true }, pages);
    await screen.findByText('ErrorScreen');
  },
);
