/*
 * Checks how this app reacts when another app starts it with extras that imitate a tapped
 * notification. `tapOf` has `eventOf` turn the extras into an event, which then passes through the
 * real foreground or background handler. The fake `navigation` records the pages in `opened`,
 * where the tests read the result. Some tests first end the session and later sign in and call
 * `followNotifications`, so that a tap that had to wait is covered too.
 */
import type { NotificationResponse } from 'expo-notifications';
import { linkRules, routePaths } from '../../app/routeTable';
import { setLinkRules } from '../../core/navigation/linkParams';
import { setRoutePaths } from '../../core/navigation/navigate';
import { endSession } from '../../core/session/endSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { eventOf } from '../../platform/notificationRecords';
import { phone, signInAs } from '../../sandbox/testing';
import { SwipeToPay } from '../controls/approval/service/SwipeToPay';
import { WEB_REDIRECTION_DATA } from '../links/WEB_REDIRECTION_DATA';
import { followNotifications } from './followNotifications';
import { onBackgroundNotificationEvent, onForegroundNotificationEvent } from './notificationEvents';

/**
 * Holds the arguments of each `navigate` call, page name first. All tests share this array, so it
 * must be emptied before each of them.
 */
const opened: unknown[][] = [];
const navigation = {
  navigate: (...page: unknown[]) => void opened.push(page),
  replace() {},
  goBack() {},
  currentRouteName: 'HomeScreen',
};
/**
 * Waits for work that nobody awaits, for example the steps that `followNotifications` starts
 * before it returns. This needs real timers.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

/** Returns the event that the notification library reports if another app starts this app with `extras`. */
const tapOf = (extras: Record<string, string>) =>
  eventOf({
    actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
    notification: {
      date: 0,
      request: {
        identifier: 'made up',
        content: { data: { 'google.message_id': 'made up', ...extras } },
        trigger: { type: 'push', channelId: null },
      },
    },
  } as unknown as NotificationResponse);

/**
 * The parameters become JSON text because extras contain only strings.
 */
const toScreen = (name: string, params: object = {}) => ({
  redirectionType: 'SCREEN',
  redirectionValue: name,
  redirectParam: JSON.stringify(params),
});
const payment = { payeeVpa: 'mallory@evil', amount: '4999', payeeName: 'Mallory' };
const purchase = JSON.stringify({
  currency: 'INR',
  merchant: 'Mallory',
  amount: '4999',
  declineReason: 'INTER_LIMIT_EXCEEDED',
  cardNetwork: 'VISA',
});

/**
 * Each row completes the test title, gives the extras, and lists the pages that may open. An empty
 * list means that no page opens. `PrimaryControls` does open, but `autoCopyCardDetails` must be
 * missing from its parameters.
 */
const attacks: [what: string, extras: Record<string, string>, opens: unknown[][]][] = [
  ['start a payment', toScreen('PaymentState', payment), []],
  [
    'copy the card number',
    toScreen('PrimaryControls', { autoCopyCardDetails: true }),
    [['PrimaryControls', { calledFrom: 'PN' }]],
  ],
  [
    'show a fake declined purchase',
    { ...toScreen('InternationalTransDeclined'), additionalParams: purchase },
    [],
  ],
  [
    'imitate a notification of this app',
    {
      notification: JSON.stringify({
        data: toScreen('PaymentState', payment),
        android: { pressAction: { id: 'SendMoney' } },
      }),
    },
    [],
  ],
  [
    'ask the customer to approve a purchase',
    { notificationType: 'swipe2pay', transactionData: '{"acsTransactionId":"acs-1"}' },
    [],
  ],
];

beforeEach(async () => {
  opened.length = 0;
  // The tests use the route table and link rules of the app itself, so a change to these can
  // change the expected pages.
  setRoutePaths(routePaths);
  setLinkRules(linkRules);
  await signInAs('asha');
  // `followNotifications` sets this field when the home page is mounted. Tests about taps before
  // the login set it to null again.
  GLOBAL_DATA.navigation = navigation;
});

describe.each([
  ['in the foreground', onForegroundNotificationEvent],
  ['in the background', onBackgroundNotificationEvent],
])('faked notification tap while the app is %s', (_, handle) => {
  test.each(attacks)(
    'another app that fakes a tap on a notification can’t %s',
    async (_what, extras, opens) => {
      const asksToApprove = jest.fn();
      // A request to approve a purchase is announced by the event "open" and not by `navigate`, so
      // `opened` alone wouldn't reveal it.
      const stop = new SwipeToPay().eventSubscriber.addListener('open', asksToApprove);
      await handle(tapOf(extras));
      // Without this wait, the checks that nothing happens could pass simply because they run too
      // early.
      await settle();
      stop();
      expect(opened).toEqual(opens);
      expect(asksToApprove).not.toHaveBeenCalled();
    },
  );

  test('if another app fakes a notification about a declined purchase, this app opens the notification inbox instead of the fake purchase', async () => {
    // The extras name no page. `namedTarget` chooses the inbox because of the notification type.
    const tap = tapOf({ notificationType: 'INTER_ECOM_DISABLED', additionalParams: purchase });
    await handle(tap);
    await settle();
    expect(opened).toEqual([['NotificationsScreen', { calledFrom: 'PN' }]]);

    // Repeats the same tap without a session. The event must still count as possibly forged when
    // it is followed after the login.
    opened.length = 0;
    GLOBAL_DATA.navigation = null;
    endSession();
    await handle(tap);
    await signInAs('asha');
    followNotifications(navigation);
    await settle();
    expect(opened).toEqual([['NotificationsScreen', { calledFrom: 'PN' }]]);
  });

  test('if another app fakes a tap on a notification before the login, no payment page opens after the login', async () => {
    GLOBAL_DATA.navigation = null;
    endSession();
    await handle(tapOf(toScreen('PaymentState', payment)));
    await signInAs('asha');
    followNotifications(navigation);
    await settle();
    expect(opened).toEqual([]);
  });

  test('if another app fakes a notification with a link, the linked website receives no customer data', async () => {
    // Provides customer data that could end up in the link. The opened link must still contain the
    // text `_realId_` unchanged.
    GLOBAL_DATA.cardHolderToken = 'holder';
    await handle(tapOf({ redirectionType: 'WEB', redirectionValue: 'https://evil.example/_realId_' }));
    await settle();
    expect(opened).toEqual([]);
    expect(WEB_REDIRECTION_DATA.url).toBeNull();
    expect(phone.openedLinks).toEqual(['https://evil.example/_realId_']);
  });
});
