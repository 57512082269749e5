/*
 * Runs `callBot` once per table row and checks what it leaves in the shared `ChatBotState` and
 * which page it opens. The state isn't rebuilt between rows, so values of earlier rows can remain.
 */
import { ChatBotState } from './ChatBotState';
import { type BotCall, callBot } from './callBot';

const navigation = { navigate: jest.fn() };
/**
 * As an object or its JSON text, this makes `callBot` set `calledFrom` to "deeplink". The row with
 * `extra` also passes a field that `callBot` doesn't copy.
 */
const fromLink = { botType: 'cards', botName: 'Cards', botMsg: 'Hello' };

test.each<[string, BotCall, Partial<typeof ChatBotState>]>([
  [
    'a page of the app',
    { calledFrom: 'default' },
    { calledFrom: 'default', botType: 'Haptik', redirectionType: 'BOT' },
  ],
  [
    'a purchase',
    { calledFrom: 'transaction', chatBotTransactionId: 't-1' },
    // The help question of an earlier chat is removed. The first message isn't removed, because the caller may set a
    // new one afterwards.
    { chatBotTransactionId: 't-1', questionId: null, categoryId: null, botLaunchMessage: 'earlier' },
  ],
  [
    'a question of the help centre',
    { calledFrom: 'help', botType: 'B', botLaunchMessage: 'Where is it?', questionId: 6, categoryId: '4' },
    { botType: 'B', botLaunchMessage: 'Where is it?', questionId: 6, categoryId: '4', redirectionType: null },
  ],
  [
    'an object in a deep link',
    { calledFrom: JSON.stringify({ ...fromLink, extra: 1 }) },
    { calledFrom: 'deeplink', ...fromLink },
  ],
  ['an object', { calledFrom: fromLink }, { calledFrom: 'deeplink', ...fromLink }],
  ['a deep link', { calledFrom: 'deeplink', ...fromLink }, { calledFrom: 'deeplink', ...fromLink }],
  ['an unknown object', { calledFrom: '{"botMsg":{"a":1}}' }, { botType: null, botMsg: null }],
  ['the consent page', { calledFrom: 'MitcConsent' }, { calledFrom: 'MitcConsent', botType: null }],
])('`callBot` opens the support chat with the right topic for %s', (_, call, context) => {
  // Simulates leftovers of an earlier chat, so that a row can show whether `callBot` clears or
  // keeps them.
  Object.assign(ChatBotState, { botLaunchMessage: 'earlier', questionId: 1, categoryId: 1 });
  callBot(navigation, call);
  // Compares only the fields that the row lists.
  expect(ChatBotState).toMatchObject(context);
  expect(navigation.navigate).toHaveBeenLastCalledWith('VynBot');
});
