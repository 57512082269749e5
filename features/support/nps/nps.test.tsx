/*
 * Tests the survey page from loading to the return to the home page, using mocked responses and
 * fake timers. The helpers press controls by their accessible names and move the clock, so the
 * tests run through the dial's animation and the thank-you message without real waiting. Requests
 * are checked by their recorded bodies.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import { getEmojiAndColor } from './getEmojiAndColor';
import NpsSurveyScreen from './NpsSurveyScreen';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const rate = (score: string) => fireEvent.press(screen.getByRole('radio', { name: score }));
/**
 * Advances the fake clock and lets pending promises continue, inside `act` so that the resulting
 * renders are finished before the next check.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Uses a query that returns null instead of throwing, so that tests can also check that the home
 * page isn't open.
 */
const home = () => screen.queryByText('home') !== null;

// Signs in before the clock is faked, because nothing would advance a fake clock during the
// sign-in.
beforeEach(async () => {
  await signInAs('asha');
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const open = async () => {
  renderScreen(NpsSurveyScreen);
  // Gives the survey's two requests time to finish.
  await pass(100);
};

test.each([
  [1, 'red'],
  [6, 'red'],
  [7, 'yellow'],
  [8, 'yellow'],
  [9, 'green'],
  [10, 'green'],
  [11, null],
])('in the satisfaction survey, the score %i is shown with a face of this colour: %s', (score, emoji) => {
  expect(getEmojiAndColor(score).emoji).toBe(emoji);
});

test('the satisfaction survey sends all answers in one request after the last question', async () => {
  await open();
  rate('7');
  // The customer has already selected a score, so this press does nothing.
  rate('2');
  // Equals the dial's waiting time, after which the comment question replaces the score.
  await pass(2600);
  fireEvent.changeText(screen.getByLabelText('What is the reason for your score?'), 'Quick');
  press('Next');
  // Lets the final request fail, to show that the thank-you message appears regardless.
  mockNextResponse({ key: 'surveySelected', status: 500 });
  press('No, thanks');
  await pass(100);
  expect(screen.getByText('Thank you for your feedback!')).toBeTruthy();
  // The score 7 is sent as `score-7`, and "No, thanks" is the second closing option, `call-2`.
  expect(requests('surveySelected').map(({ body }) => body)).toEqual([
    {
      surveyUUID: 'nps-1',
      response: {
        score: { options: { 'score-7': { recorded: true } } },
        comment: { options: { 'comment-1': { recorded: true, text: 'Quick' } } },
        call: { options: { 'call-2': { recorded: true } } },
      },
    },
  ]);
  expect(home()).toBe(false);
  await pass(2000);
  expect(home()).toBe(true);
});

test('if the customer closes the satisfaction survey early, no answers are sent', async () => {
  await open();
  rate('3');
  await pass(2600);
  press('Close');
  // Longer than the remaining timers could take, so a late request would be noticed.
  await pass(3000);
  expect(home()).toBe(true);
  expect(requests('surveySelected')).toEqual([]);
});

// Covers an empty list, a body that isn't a list, failed requests and a survey whose questions
// have no options.
test.each([
  ['getPollsAndSurveys', { status: 200, body: [] }],
  ['getPollsAndSurveys', { status: 200, body: { pollsSurveysUUId: 'a' } }],
  ['getPollsAndSurveys', { status: 0 }],
  ['getPollsSurveysOptions', { status: 200, body: { choices: [] } }],
  ['getPollsSurveysOptions', { status: 500 }],
])(
  'if there is no satisfaction survey, the survey page opens the home page instead (request %s, response %j)',
  async (key, answer) => {
    mockNextResponse({ key, ...answer });
    await open();
    expect(home()).toBe(true);
  },
);

test('after the satisfaction survey, the home page opens automatically unless the customer has opened another page', async () => {
  const { navigation } = renderScreen(NpsSurveyScreen, undefined, ['Profile']);
  await pass(100);
  rate('9');
  await pass(2600);
  press('Skip');
  press('Yes, gladly');
  act(() => navigation.push('Profile'));
  // Longer than the 2000 ms of the thank-you message, which must not open the home page while
  // "Profile" is in front.
  await pass(2500);
  expect(screen.getByText('Profile')).toBeTruthy();
  act(() => navigation.pop());
  expect(home()).toBe(false);
  await pass(2000);
  expect(home()).toBe(true);
});
