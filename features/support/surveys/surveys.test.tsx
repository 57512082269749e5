/*
 * Tests the poll and survey pages, and their banners on the offers tab, by pressing what the
 * customer would press. `mockNextResponse` sets the reply to a coming request and `requests`
 * returns what was sent under a key, so the tests can check both the screen and the request
 * bodies. The pages named in `others` show up as their plain names once navigation reaches them,
 * and "home" appears when the tested page has closed.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { toast } from '../../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { PollsAndSurveys } from '../../rewards/offersTab/PollsAndSurveys';
import PollsScreen from './PollsScreen';
import { SurveyState } from './SurveyState';
import SurveysScreen from './SurveysScreen';

const others = ['FeedbackSubmitted', 'PollsScreen', 'SurveysScreen'];
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const tick = (name: string) => fireEvent.press(screen.getByRole('checkbox', { name }));
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
/**
 * A missing button gives false as well, just like a disabled one.
 */
const isOn = (name: string) => screen.queryByRole('button', { name, disabled: false }) !== null;
/**
 * The arguments of one `toast.show` call. Comparing `[LATER]` with the list of calls also proves
 * that no second message was shown.
 */
const LATER = ['Please try after some time', 'long'];

let show: jest.SpyInstance;
// The mocked `show` records the messages without displaying them. The spy is set anew for each
// test, so calls don't carry over.
beforeEach(async () => {
  await signInAs('asha');
  show = jest.spyOn(toast, 'show').mockImplementation(() => {});
});
afterEach(() => jest.restoreAllMocks());

describe('polls and surveys on the offers tab', () => {
  const Banner = () => <PollsAndSurveys navigation={useNavigation()} />;
  const item = (title: string, type: string) => ({ pollsSurveysUUId: title, type, metaData: { title } });

  test('closing one survey banner on the offers tab closes all survey banners, but no poll banner', async () => {
    const body = [item('One', 'survey'), item('Two', 'survey'), item('Three', 'POLL')];
    mockNextResponse({ key: 'getPollsAndSurveys', status: 200, body });
    renderScreen(Banner, undefined, others);
    await screen.findByText('One');
    // Closes the second banner rather than the first, to prove that the other survey banner
    // disappears along with it. The "Vote" button of the poll must still work afterwards.
    fireEvent.press(screen.getAllByRole('button', { name: 'Close' })[1]);
    expect([screen.queryByText('One'), screen.queryByText('Two')]).toEqual([null, null]);
    press('Vote');
    expect(screen.getByText('PollsScreen')).toBeTruthy();
  });

  test.each([[500], [0], [401]])(
    'the offers tab shows no error if the polls and surveys can’t be loaded (status %s)',
    async (status) => {
      mockNextResponse({ key: 'getPollsAndSurveys', status });
      renderScreen(Banner);
      await waitFor(() => expect(requests('getPollsAndSurveys')).toHaveLength(1));
      // Lets the page finish handling the failure. The request is recorded before that, so without
      // this step the check for messages could pass too early.
      await act(async () => {});
      expect(show).not.toHaveBeenCalled();
    },
  );
});

describe.each([
  ['a poll', PollsScreen],
  ['a survey', SurveysScreen],
])('pages of polls and surveys: %s', (_, Page) => {
  // The three rows are a missing id, for which the hook throws before it sends a request, an
  // unknown id, and a failing request for a known id. Only the last row mocks a response; the
  // other statuses appear just in the test's name.
  test.each([
    [undefined, 200],
    ['gone', 404],
    ['ps-1', 0],
  ])(
    'if a poll or survey can’t be loaded (id %s, status %s), the app shows an error and closes the page',
    async (uuid, status) => {
      if (status === 0) mockNextResponse({ key: 'getPollsAndSurveys', status });
      renderScreen(Page, { uuid });
      await screen.findByText('home');
      expect(show.mock.calls).toEqual([LATER]);
    },
  );
});

describe('poll', () => {
  const open = async () => {
    renderScreen(PollsScreen, { uuid: 'ps-1' }, others);
    await screen.findByText('Cinema tickets');
  };

  test('after the customer has voted in a poll, the page shows the percentage of votes for each option', async () => {
    await open();
    const selections = ['a', 'b'].map((id) => ({ choiceSelectionUUId: id, displayText: `Option ${id}` }));
    // Only option b gets a percentage, so exactly one text may end in "%", although both options
    // are listed.
    const body = { question: { selections }, pollStatus: { options: { b: { displayPercentage: 62 } } } };
    mockNextResponse({ key: 'pollSelected', status: 200, body });
    press('Cinema tickets');
    await screen.findByText('Option a');
    expect(screen.getAllByText(/%$/)).toHaveLength(1);
    // The vote carries the option's id from the poll that was loaded first, not an id from the
    // mocked reply.
    expect(requests('pollSelected')[0].body).toEqual({ pollUUID: 'ps-1', optionUUId: 'next-2' });
    press('Next');
    expect(screen.getByText('FeedbackSubmitted')).toBeTruthy();
  });

  test('if voting in a poll fails, the page closes', async () => {
    await open();
    mockNextResponse({ key: 'pollSelected', status: 401 });
    press('Cinema tickets');
    await waitFor(() => expect(useSessionExpiry.getState().isExpired).toBe(true));
    // The 401 leaves the page open with its options and shows no message. Only the 500 that
    // follows closes the page, hence the single `LATER` at the end.
    await screen.findByText('Cinema tickets');
    mockNextResponse({ key: 'pollSelected', status: 500 });
    press('Cinema tickets');
    await screen.findByText('home');
    expect(show.mock.calls).toEqual([LATER]);
  });
});

describe('answering a survey', () => {
  const open = async () => {
    renderScreen(SurveysScreen, { uuid: 'sv-1' }, others);
    await screen.findByText('How do you like the new offers?');
  };
  const answerAll = () => {
    choose('A lot');
    press('Next');
    // "Food" is ticked and later unticked, so `kinds-2` for "Travel" is the only selection
    // expected from this question.
    tick('Food');
    tick('Travel');
    tick('Food');
    press('Next');
    fireEvent.changeText(screen.getByLabelText('What is missing?'), 'Books');
    press('Submit');
  };
  const answers = {
    surveyUUID: 'sv-1',
    response: {
      like: { options: { 'like-1': { recorded: true } } },
      kinds: { options: { 'kinds-2': { recorded: true } } },
      more: { options: { 'more-1': { recorded: true, text: 'Books' } } },
    },
  };

  test('a survey sends all answers in one request after the last question', async () => {
    await open();
    expect(isOn('Next')).toBe(false);
    answerAll();
    expect(screen.getByText('FeedbackSubmitted')).toBeTruthy();
    // The state is cleared after the request has succeeded, so once this passes, the request is
    // certain to be in the list checked below.
    await waitFor(() => expect(SurveyState).toMatchObject({ surveyUUID: null, response: null }));
    expect(requests('surveySelected').map(({ body }) => body)).toEqual([answers]);
  });

  test('in a survey, "Next" requires an answer, and "Skip" is shown only for optional questions', async () => {
    await open();
    expect(screen.queryByText('Skip')).toBeNull();
    choose('Not much');
    press('Next');
    tick('Food');
    expect(isOn('Next')).toBe(true);
    // Unticking the only selected option must take the answer back, not leave an empty one that
    // could be confirmed.
    tick('Food');
    expect(isOn('Next')).toBe(false);
    press('Skip');
    const words = screen.getByLabelText('What is missing?');
    // Typing a letter and deleting it must also end without an answer, so "Submit" stays disabled.
    fireEvent.changeText(words, 'B');
    fireEvent.changeText(words, '');
    expect(isOn('Submit')).toBe(false);
    press('Skip');
    await waitFor(() => expect(requests('surveySelected')).toHaveLength(1));
    // The two skipped questions leave no entry in `response`; only the answer to the first
    // question is sent.
    expect(requests('surveySelected')[0].body).toEqual({
      surveyUUID: 'sv-1',
      response: { like: { options: { 'like-3': { recorded: true } } } },
    });
  });

  test('a survey option without an id can’t be selected', async () => {
    // The first option of question "a" has no id, and question "b" has a type that the survey page
    // doesn't know.
    const choices = [
      { choiceUUId: 'a', type: 'SINGLE_SELECT_RADIO', selections: [{ displayText: 'Nameless' }] },
      { choiceUUId: 'b', type: 'STARS', selections: [{ choiceSelectionUUId: 'b1', displayText: 'Five' }] },
    ];
    choices[0].selections.push({ choiceSelectionUUId: 'a1', displayText: 'Named' } as never);
    mockNextResponse({ key: 'getPollsAndSurveys', status: 200, body: { choices } });
    renderScreen(SurveysScreen, { uuid: 'x' }, others);
    await screen.findByText('Nameless');
    choose('Nameless');
    press('Next');
    expect(show).toHaveBeenCalledWith('Kindly select option', 'long');
    expect(isOn('Next')).toBe(false);
    // A valid choice after the rejected one must enable the button again and be the only option
    // sent for this question.
    choose('Named');
    press('Next');
    tick('Five');
    press('Submit');
    await waitFor(() => expect(requests('surveySelected')).toHaveLength(1));
    expect(requests('surveySelected')[0].body).toMatchObject({
      response: { a: { options: { a1: { recorded: true } } } },
    });
    expect(requests('surveySelected')[0].body).not.toHaveProperty('response.b');
  });

  test('if the customer opens a survey that they have already answered, they see the thank-you page instead of the questions', () => {
    // The flag alone decides, so no uuid is passed, and the last check proves that the survey
    // isn't even fetched.
    renderScreen(SurveysScreen, { isSurveyFilled: true }, others);
    expect(screen.getByText('FeedbackSubmitted')).toBeTruthy();
    expect(requests('getPollsAndSurveys')).toEqual([]);
  });
});
