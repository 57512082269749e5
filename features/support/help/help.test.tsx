/*
 * Tests the help pages through what a customer sees and presses, with the sandbox as the backend.
 * `mockNextResponse` replaces one answer before the request is sent, and `requests` shows what was
 * sent. Where a test opens the support chat, it checks either the shared `ChatBotState` or the
 * name of the page that opened.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setMigrationOffer } from '../../../core/session/migrationOffer';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { ChatBotState } from '../../../shared/support/ChatBotState';
import { renderScreen } from '../../../ui/testing/renderScreen';
import CustomerSupport from './CustomerSupport';
import FaqAnswerScreen from './FaqAnswerScreen';
import FaqSearchResults from './FaqSearchResults';
import NewCategoryScreen from './NewCategoryScreen';

// Replaces the native web view with a component that draws nothing, so the tests load no web page.
jest.mock('react-native-webview', () => ({ WebView: () => null }));

/**
 * Pages that a test can navigate to. The tests recognise an opened page by its name, which appears
 * as text.
 */
const others = ['FaqAnswerScreen', 'NewCategoryScreen', 'FaqSearchResults', 'VynBot', 'ConfirmAmount'];
/**
 * `getByRole` throws if no button or more than one matches, so each press also checks that the
 * button is there exactly once.
 */
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => signInAs('asha'));

describe('help page', () => {
  test('a button of a suggested help topic opens the support chat with a question about this topic', async () => {
    renderScreen(CustomerSupport, undefined, others);
    await screen.findByText('Your bill');
    expect(screen.getByText(/12,500/)).toBeTruthy();
    // The backend sends the button "Pay now" first, but the page shows it last.
    const buttons = screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);
    expect(buttons.indexOf('Ask us')).toBeLessThan(buttons.indexOf('Pay now'));
    press('Ask us');
    // `toMatchObject` compares just the listed fields, so other fields of the chat state don't
    // matter here.
    expect(ChatBotState).toMatchObject({
      calledFrom: 'help',
      redirectionType: 'BOT',
      botLaunchMessage: 'I have a question about my bill',
    });
  });

  test('the help page hides suggested questions without a title or a text', async () => {
    // The tag is the text 'null', not the value null. `readPredictions` turns it into an empty
    // tag, which the last check of this test relies on.
    const whole = { id: 1, header: { title: 'Whole', tag: 'null' }, sub_text: 'Text', actionable_text: [] };
    const predictions = [whole, { ...whole, sub_text: '' }, { ...whole, header: null }, null];
    mockNextResponse({ key: 'getFaq', status: 200, body: { categoryListV2: [], predictions } });
    renderScreen(CustomerSupport);
    // `findByText` also fails if there are two matches. The copy with an empty `sub_text` has the
    // same title, so this line proves that the copy is hidden.
    await screen.findByText('Whole');
    expect(screen.queryByText('null')).toBeNull();
  });

  test.each([true, false])(
    'the help page shows the topic about moving to a new card only to customers who can get the new card: %s',
    async (isOffered) => {
      setMigrationOffer(isOffered);
      renderScreen(CustomerSupport);
      // Wait for a known topic first. Otherwise the case `false` would pass while the page is
      // still empty.
      await screen.findByText('Card delivery');
      expect(screen.queryAllByText('Moving to your new card')).toHaveLength(isOffered ? 1 : 0);
    },
  );

  test('if the help page can’t be loaded in another language, the current language stays selected', async () => {
    renderScreen(CustomerSupport);
    await screen.findByText('Card delivery');
    const choose = (language: string) => {
      press('Select Language');
      fireEvent.press(screen.getByRole('radio', { name: language }));
      press('Set Language');
    };
    choose('English');
    // Lets pending work finish, so that a second request caused by choosing the selected language
    // would be counted below.
    await act(async () => {});
    expect(requests('getFaq')).toHaveLength(1);

    mockNextResponse({ key: 'getFaq', status: 500 });
    choose('हिन्दी');
    await screen.findByText(/You may be seeing old details/);
    expect(screen.getByText('Card delivery')).toBeTruthy();

    // The same choice must work a second time. This needs `fetchData` to put the previous language
    // back after the failure, because choosing the language that is already selected sends no
    // request.
    choose('हिन्दी');
    await screen.findByText('कार्ड की डिलीवरी');
    // The customer chooses the label "हिन्दी", but the request contains the backend's name for the
    // language, "Hindi".
    expect(requests('getFaq').at(-1)?.query).toEqual({ language: 'Hindi' });
  });

  test('the help page lets the customer open the support chat even if the help topics can’t be loaded', async () => {
    mockNextResponse({ key: 'getFaq', status: 0 });
    renderScreen(CustomerSupport, undefined, others);
    await screen.findByText('We couldn’t load the help topics.');
    press(/^Chat with us/);
    expect(screen.getByText('VynBot')).toBeTruthy();
  });
});

// The case with status 200 fails too, because its body has no `categoryListV2`, which the
// validator requires.
test.each([[0], [500], [200]])(
  'if the answer to a help question can’t be loaded (status %s), the button "Retry" loads the answer',
  async (status) => {
    mockNextResponse({ key: 'getFaq', status, body: {} });
    renderScreen(FaqAnswerScreen, { categoryId: '12', questionId: '16' });
    await screen.findByText('Please try after some time');
    press('Retry');
    await screen.findByText('What is dynamic currency conversion?');
  },
);

// The ids go in as the numbers 4 and 6 and must reach the chat as strings.
test('opening the support chat from a help question passes the question’s id to the chat', async () => {
  renderScreen(FaqAnswerScreen, { categoryId: 4, questionId: 6 }, others);
  await screen.findByText('Can you send my card to another address?');
  press('Chat with us');
  expect(ChatBotState).toMatchObject({
    calledFrom: 'help',
    botType: 'Haptik',
    questionId: '6',
    categoryId: '4',
  });
});

// Without parameters, no category is found. With the second set, category 4 exists, but it has no
// question 99.
test.each([[undefined], [{ categoryId: '4', questionId: '99' }]])(
  'for an unknown help question (parameters %j), the page offers the support chat',
  async (params) => {
    renderScreen(FaqAnswerScreen, params, others);
    await screen.findByText('We couldn’t find this help page');
    press('Chat with us');
    expect(screen.getByText('VynBot')).toBeTruthy();
  },
);

test('a help category opens even if its id is a string instead of a number', async () => {
  renderScreen(NewCategoryScreen, { id: '3' }, others);
  await screen.findByRole('tab', { name: 'Lost card and safety', selected: true });
  // The category has several sections. This question is in the last one.
  expect(screen.getByText('Someone is asking for my OTP')).toBeTruthy();
  fireEvent.press(screen.getByRole('tab', { name: 'Card delivery' }));
  press('Where is my card?');
  expect(screen.getByText('FaqAnswerScreen')).toBeTruthy();
});

test('if the help search finds nothing, the customer can open the support chat', async () => {
  renderScreen(FaqSearchResults, undefined, others);
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Search your queries'), text);
  // Delays the answer for "courier", so that it arrives after the customer has typed something
  // else.
  mockNextResponse({ key: 'getOpenSearchHelp', delayMs: 700 });
  type('courier');
  // The first request must be under way before the text changes. Otherwise the delayed answer
  // could go to the search for "zebra".
  await waitFor(() => expect(requests('getOpenSearchHelp')).toHaveLength(1));
  type('zebra');
  await screen.findByText('No results found');
  // Waits until the late answer for "courier" has arrived. Its question must not replace the
  // result for "zebra".
  await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
  expect(screen.queryByText('Can you send my card to another address?')).toBeNull();
  press('Chat with us');
  expect(ChatBotState.botLaunchMessage).toBe('zebra');
});
