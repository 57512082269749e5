/*
 * Sends notification events through the foreground and background handlers and checks which pages
 * open and which purchase waits for approval. `press` and `button` build the events. The fake
 * `navigation`, which represents the mounted home page, and the navigator from `showPage` both
 * record pages in the shared array `opened`. Tests about early taps set `GLOBAL_DATA.navigation`
 * to null and call `followNotifications` later. The approval tests prepare push messages and
 * backend responses, tap an entry of `phone.shownNotifications` and read the result with
 * `takeApprovalRequest`.
 */
import type { NavigationState } from '@react-navigation/native';
import { sleep } from '../../core/helpers/sleep';
import { NavigationService } from '../../core/navigation/NavigationService';
import { setRoutePaths } from '../../core/navigation/navigate';
import { endSession } from '../../core/session/endSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { type AppNotification, type NotificationEvent, notifications } from '../../platform/notifications';
import { os } from '../../platform/os';
import { toast } from '../../platform/toast';
import { approvalMessage, type Purchase, purchase } from '../../sandbox/records/purchase';
import { mockNextResponse, phone, signInAs } from '../../sandbox/testing';
import { RupayActivation } from '../card/rupay/RupayActivation';
import { forgetApprovalRequests, takeApprovalRequest } from '../controls/approval/service/approvalRequests';
import { checkForNotificationType } from '../controls/approval/service/checkForNotificationType';
import { SwipeToPay } from '../controls/approval/service/SwipeToPay';
import { followNotifications } from './followNotifications';
import { onBackgroundNotificationEvent, onForegroundNotificationEvent } from './notificationEvents';
import { SELECTED_TRANSACTION_DATA } from './SELECTED_TRANSACTION_DATA';

/**
 * An entry from `navigation` contains all arguments of the call, for example `['Rewards', {
 * calledFrom: 'PN' }]`. An entry from the navigator in `showPage` contains only the page name.
 */
const opened: unknown[][] = [];
const navigation = {
  navigate: (...screen: unknown[]) => void opened.push(screen),
  replace() {},
  goBack() {},
  currentRouteName: 'DashBoardHome',
};
/**
 * Pages that these tests register with `setRoutePaths`. A target outside this list, such as
 * "constructor", is an unknown page.
 */
const routes = [
  'Rewards',
  'ConfirmAmount',
  'TransactionsDetails',
  'ApproveFailedTransaction',
  'VelocityDeclineTransaction',
];
/** Simulates that the page `name` is open. */
const showPage = (name: string) =>
  new NavigationService().setTopLevelNavigator({
    dispatch: (action) => void opened.push([(action.payload as { name: string }).name]),
    // `index` 1 selects the second route, so `name` is the open page and "FirstScreen" lies below
    // it.
    getRootState: () => ({ index: 1, routes: [{ name: 'FirstScreen' }, { name }] }) as NavigationState,
  });
/**
 * Gives work that isn't awaited time to finish. Tests with a delayed response need a longer
 * `sleep` instead.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

const toRewards = { redirectionType: 'SCREEN', redirectionValue: 'Rewards' };
/**
 * A given `data` replaces the default completely, so `press({ data: {} })` has no target but keeps
 * the id "n1". `mayBeForged` is missing, so `followTap` treats these events as genuine.
 */
const press = (notification: AppNotification = {}): NotificationEvent => ({
  type: 'press',
  detail: { notification: { id: 'n1', data: toRewards, ...notification } },
});
/**
 * The notification itself leads to "Rewards". If a button wrongly followed the notification
 * instead of its own id, "Rewards" would appear in `opened`.
 */
const button = (id: string, mainComponent?: string): NotificationEvent => ({
  type: 'action',
  detail: { notification: { id: 'n1', data: toRewards }, pressAction: { id, mainComponent } },
});
/**
 * Sets the press action of the notification body, whose id `tapTarget` prefers to
 * `redirectionValue`.
 */
const bodyPress = (id: string) => ({ android: { pressAction: { id } } });
const opens = (name: string) => [[name, { calledFrom: 'PN' }]];

beforeEach(async () => {
  opened.length = 0;
  // Maps each page to a path that consists only of its own name, so `opened` shows the names
  // unchanged.
  setRoutePaths(Object.fromEntries(routes.map((name) => [name, [name]])));
  showPage('DashBoardHome');
  await signInAs('asha');
  GLOBAL_DATA.navigation = navigation;
});

// Each row gives the tapped item, the event and the expected pages. For example, the press action
// "TransactionsDetails" overrides "Rewards" from the data, but "screenNameHere" is ignored and
// "Rewards" opens. "constructor" is a special case because plain objects inherit a property of
// that name, so a careless lookup would find something.
test.each<[string, NotificationEvent, unknown[][]]>([
  ['a notification', press(), opens('Rewards')],
  [
    'a notification with a press action',
    press(bodyPress('TransactionsDetails')),
    opens('TransactionsDetails'),
  ],
  ['a notification with a placeholder for the page', press(bodyPress('screenNameHere')), opens('Rewards')],
  ['a notification without a target', press({ data: {} }), []],
  ['a notification with invalid data', press({ data: { redirectionType: 5, redirectionValue: [] } }), []],
  [
    'a notification for an unknown page',
    press({ data: { ...toRewards, redirectionValue: 'constructor' } }),
    [],
  ],
  ['a button with the name of a page', button('ConfirmAmount'), opens('ConfirmAmount')],
  ['the button for a dispute', button('dispute'), [['VynBot']]],
  ['the button "read"', button('read'), []],
  [
    'a button with a redirection',
    button('b', '{"redirectionType":"SCREEN","id":"ConfirmAmount"}'),
    opens('ConfirmAmount'),
  ],
  ['a button with an invalid redirection', button('b', '{'), []],
])(
  'while the app is open, tapping a notification or its button opens the linked page, if there is one (tapped: %s)',
  async (_, event, expected) => {
    await onForegroundNotificationEvent(event);
    await settle();
    expect(opened).toEqual(expected);
  },
);

test('tapping a notification about a declined purchase opens that purchase, not the newest one', async () => {
  // Simulates a purchase that was stored earlier. The tap must overwrite it before the page opens.
  SELECTED_TRANSACTION_DATA.transactionId = 'newer';
  // `redirectionValue` is missing, so the page name must come from the press action. `currency` is
  // missing too, so `handOverTransaction` stores only the reference number. It stays text, which
  // keeps the leading zeros of "0042".
  const data = { redirectionType: 'SCREEN', transactionId: 't1', rrn: '0042' };
  await onForegroundNotificationEvent(press({ data, ...bodyPress('ApproveFailedTransaction') }));
  expect(opened).toEqual(opens('ApproveFailedTransaction'));
  expect(SELECTED_TRANSACTION_DATA).toMatchObject({ transactionId: 't1', data: { rrn: '0042' } });

  opened.length = 0;
  os.name = 'ios';
  // This event has no press action. On iPhones, `tapTarget` derives the page from the type
  // "VELOCITY_DECLINE" instead.
  await onForegroundNotificationEvent(press({ data: { ...data, notificationType: 'VELOCITY_DECLINE' } }));
  expect(opened).toEqual(opens('VelocityDeclineTransaction'));
});

test('if the app is in the background, the "read" button of a notification removes the notification without opening a page', async () => {
  const cancel = jest.spyOn(notifications, 'cancel');
  await onBackgroundNotificationEvent(press(bodyPress('screenNameHere')));
  await onBackgroundNotificationEvent(button('read'));
  expect(opened).toEqual(opens('Rewards'));
  // Both events remove the notification "n1", although only the first one opens a page.
  expect(cancel.mock.calls).toEqual([['n1'], ['n1']]);
});

describe.each([
  ['in the foreground', onForegroundNotificationEvent],
  ['in the background', onBackgroundNotificationEvent],
])('notification tapped while the app is %s', (_, handle) => {
  // Each row gives the moment of the tap, the page that is open then, and a step that prepares the
  // session. Only the PIN page needs a session that has ended.
  test.each([
    ['on the PIN page', 'AppPinLogin', () => endSession()],
    ['while the account is loading', 'StatusScreen', () => {}],
    ['before the home page has loaded', 'DashBoardHome', () => {}],
  ])(
    'if a notification is tapped before the home page has loaded, the notification’s page opens afterwards (tapped %s)',
    async (_when, route, prepare) => {
      // Without this, the handler would find the home page's navigation from `beforeEach` and
      // wouldn't have to keep the tap.
      GLOBAL_DATA.navigation = null;
      prepare();
      showPage(route);
      await handle(press());
      // A later tap without a target must not replace the tap that is waiting.
      await handle(press({ data: {} }));
      // Both fakes write to `opened`, so this also proves that the navigator from `showPage`
      // wasn't used too early.
      expect(opened).toEqual([]);
      await signInAs('asha');
      followNotifications(navigation);
      await settle();
      expect(opened).toEqual(opens('Rewards'));
    },
  );

  test('if the applicant taps a notification during the card application, the notification’s page opens immediately', async () => {
    GLOBAL_DATA.navigation = null;
    showPage('BasicDetails');
    await handle(press());
    // The home page isn't mounted, so the page opens through the navigator from `showPage`. This
    // is why the entry has no parameters.
    expect(opened).toEqual([['Rewards']]);
  });
});

test('the home page is refreshed as soon as a notification about a UPI mandate request arrives', async () => {
  const isAsked = jest.fn();
  const stop = RupayActivation.eventSubscriber.addListener('COLLECT_MANDATE', isAsked);
  const data = { redirectionType: 'UPI', redirectionValue: 'COLLECT_MANDATE' };
  // The event only reports that the notification has arrived. Nobody has tapped it, so no page may
  // open.
  await onForegroundNotificationEvent({ type: 'delivered', detail: { notification: { data } } });
  stop();
  expect(isAsked).toHaveBeenCalledTimes(1);
  expect(opened).toEqual([]);
});

describe('notifications about purchases to approve, on Android phones without the native approval screen', () => {
  // The app must be in the background, so that the message leads to a notification that the test
  // can tap later.
  const receive = async (details: Partial<Purchase>) => {
    phone.appState = 'background';
    await checkForNotificationType(approvalMessage(details));
  };
  // The two purchases come from different stores, so their notifications exist side by side.
  const sareeHouse = { acsTransactionId: 'acs-1', merchantName: 'Saree House', amount: 1200 };
  const other = { acsTransactionId: 'acs-2', merchantName: 'Gadget World', amount: 4900 };
  const answerWith = (response: object) => mockNextResponse({ key: 's2pPendingTransaction', ...response });

  // Each row gives the situation, the id of the purchase that must open, and a step that runs
  // between the messages and the tap. In the second row, the backend returns "acs-2", but "acs-1"
  // must open because the customer tapped that notification. The last row expects undefined
  // because nothing waits.
  test.each<[string, string | undefined, () => void]>([
    ['the sheet already shows the other purchase', 'acs-1', () => {}],
    [
      'both purchases still wait after a restart of the app',
      'acs-1',
      () => {
        // Clears what the app remembers about the requests, as a restart would.
        forgetApprovalRequests();
        answerWith({ status: 200, body: purchase(other) });
      },
    ],
    [
      'the backend doesn’t respond after a restart of the app',
      'acs-1',
      () => {
        forgetApprovalRequests();
        answerWith({ status: 0 });
      },
    ],
    ['no purchase waits any more', undefined, forgetApprovalRequests],
  ])(
    'a tap on the older of two notifications opens the purchase in that notification, unless no purchase waits any more (%s)',
    async (_, id, prepare) => {
      await receive(sareeHouse);
      await receive(other);
      prepare();
      // The notifications are in the order of their arrival, so index 0 is the one from "Saree
      // House".
      await onForegroundNotificationEvent(press(phone.shownNotifications[0]));
      await settle();
      expect(takeApprovalRequest()?.transaction?.acsTransactionId).toBe(id);
    },
  );

  test('if the customer taps a second notification before the backend has responded to the first tap, the second one counts', async () => {
    await receive(sareeHouse);
    await receive(other);
    forgetApprovalRequests();
    // The first response takes 100 ms and so arrives after the second one. The late response must
    // not replace the purchase of the second tap.
    answerWith({ status: 200, body: purchase(other), delayMs: 100 });
    answerWith({ status: 200, body: purchase(other) });
    const [first, second] = phone.shownNotifications;
    await onForegroundNotificationEvent(press(first));
    await onForegroundNotificationEvent(press(second));
    // Must be longer than the delay of 100 ms. Otherwise the test would end before the late
    // response could do any harm.
    await sleep(200);
    expect(takeApprovalRequest()?.transaction?.acsTransactionId).toBe('acs-2');
  });

  // The same store asks again, with the new id "acs-3" and 1500 instead of 1200.
  const newRequest = { ...sareeHouse, acsTransactionId: 'acs-3', amount: 1500 };

  test('if a store asks again with another amount, its new notification replaces the old one', async () => {
    await receive(sareeHouse);
    await receive(newRequest);
    expect(phone.shownNotifications.map(({ body }) => body)).toEqual(['₹ 1,500.00 at Saree House']);
  });

  /** Simulates that the store asks again while the app is open, so that the old notification stays. */
  const receiveInOpenApp = async (details: Partial<Purchase> = newRequest) => {
    // While the app is active, the message doesn't replace the notification, so index 0 still
    // belongs to the earlier request.
    phone.appState = 'active';
    await checkForNotificationType(approvalMessage(details));
  };
  const respondWithNewRequest = (delayMs = 0) =>
    answerWith({ status: 200, body: purchase(newRequest), delayMs });
  // The old message arrives last here, so the order of arrival alone would pick the wrong request.
  // The backend then returns the new one.
  const repeatOldMessage = async () => {
    await receive(newRequest);
    await receive(sareeHouse);
    forgetApprovalRequests();
    respondWithNewRequest();
  };
  // The first function runs before the tap and the second one directly after it. In the third row,
  // the response takes 50 ms, and the new request arrives by push message during this time.
  test.each<[string, () => unknown, () => unknown]>([
    ['arrived before the tap', receiveInOpenApp, () => {}],
    ['was closed without a decision', () => respondWithNewRequest(), () => {}],
    ['arrives while the app checks the old request', () => respondWithNewRequest(50), receiveInOpenApp],
    ['arrived before the push message about the old one was repeated', repeatOldMessage, () => {}],
  ])(
    'a tap on a store’s old notification opens the store’s new request and points to the amount (the new request %s)',
    async (_, beforeTap, afterTap) => {
      const say = jest.spyOn(toast, 'show').mockReturnValue();
      // If `show` is already a spy, `spyOn` returns the same spy, which may still contain calls
      // from an earlier row.
      say.mockClear();
      await receive(sareeHouse);
      // Forgets the old request, so that only `beforeTap` determines what the app knows at the
      // time of the tap.
      forgetApprovalRequests();
      await beforeTap();
      await onForegroundNotificationEvent(press(phone.shownNotifications[0]));
      await afterTap();
      await sleep(150);
      expect(takeApprovalRequest()?.transaction).toMatchObject({ acsTransactionId: 'acs-3', amount: 1500 });
      const text = 'Saree House has sent a new request. Please check the amount.';
      // The hint must appear exactly once, even if the app learns about the new request while its
      // own check is still running.
      expect(say.mock.calls).toEqual([[text, 'long']]);
    },
  );

  // After this, the app knows the new request only from the tapped notification, while the backend
  // still returns "acs-1".
  const respondWithOldRequest = (delayMs = 0) => {
    forgetApprovalRequests();
    answerWith({ status: 200, body: purchase(sareeHouse), delayMs });
  };
  const repeatInOpenApp = () => receiveInOpenApp(sareeHouse);
  // The reverse of the table above: the old request turns up before or during the check of the new
  // one and must be ignored.
  test.each<[string, () => unknown, () => unknown]>([
    ['is the only one that the backend returns', () => respondWithOldRequest(), () => {}],
    ['is repeated before the tap', repeatInOpenApp, () => {}],
    ['is repeated while the app checks the new request', () => respondWithOldRequest(50), repeatInOpenApp],
  ])(
    'a tap on a store’s newest notification never opens the store’s old request (the old request %s)',
    async (_, beforeTap, afterTap) => {
      const say = jest.spyOn(toast, 'show').mockReturnValue();
      say.mockClear();
      await receive(sareeHouse);
      await receive(newRequest);
      await beforeTap();
      // The notification of the new request has replaced the old one, so index 0 is the newest
      // notification here.
      await onForegroundNotificationEvent(press(phone.shownNotifications[0]));
      await afterTap();
      await sleep(150);
      expect(takeApprovalRequest()?.transaction).toMatchObject({ acsTransactionId: 'acs-3', amount: 1500 });
      // The customer tapped the current request, so there is no changed amount to point to.
      expect(say).not.toHaveBeenCalled();
    },
  );
});

describe('notifications that open after the home page has loaded', () => {
  // Runs after the outer `beforeEach`, which has set the navigation, and so undoes that step.
  beforeEach(() => {
    GLOBAL_DATA.navigation = null;
  });

  test('if tapping a notification starts the app, the notification’s page opens only once', async () => {
    const { detail } = press(bodyPress('screenNameHere'));
    jest.spyOn(notifications, 'getInitialNotification').mockResolvedValueOnce(detail);
    // The same tap is reported twice, once as the initial notification and once as the waiting
    // one. Only one of them has a press action, but `clearPendingTap` compares just the fields in
    // `data`, recognizes the duplicate and removes it.
    GLOBAL_DATA.pendingNotification = press();
    const leave = followNotifications(navigation);
    await settle();
    expect(opened).toEqual(opens('Rewards'));
    expect(GLOBAL_DATA).toMatchObject({ navigation, pendingNotification: null });
    leave();
    // The cleanup function resets the navigation only if it is still the one that this call has
    // set.
    expect(GLOBAL_DATA.navigation).toBeNull();
  });

  test('on iPhones, pressing a notification about a purchase starts the app, which asks the customer to approve the purchase', async () => {
    os.name = 'ios';
    const asked = jest.fn();
    const stop = new SwipeToPay().eventSubscriber.addListener('open', asked);
    const transactionData = JSON.stringify({ acsTransactionId: 'acs-1', amount: '250', currency: 'INR' });
    const { detail } = press({ data: { notificationType: 'swipe2pay', transactionData } });
    jest.spyOn(notifications, 'getInitialNotification').mockResolvedValueOnce(detail);
    followNotifications(navigation);
    await settle();
    stop();
    expect(asked).toHaveBeenCalledWith(expect.objectContaining({ acsTransactionId: 'acs-1' }));
    // `checkForNotificationType` returns true for this notification, so `followNotifications`
    // stops before `followTap`.
    expect(opened).toEqual([]);
  });

  test('if a notification about a declined purchase has started the app, the page about this purchase opens only once', async () => {
    const purchase = {
      currency: 'INR',
      merchant: 'Shopz',
      amount: '250',
      declineReason: 'DOM_ECOM_DISABLED',
      cardNetwork: 'RUPAY',
    };
    // The data names no page, so `followTap` opens nothing. The page comes from
    // `DeclinedPurchase`, which first stores the purchase and then handles it.
    const { detail } = press({ data: { additionalParams: JSON.stringify(purchase) } });
    jest.spyOn(notifications, 'getInitialNotification').mockResolvedValueOnce(detail);
    // Mounts the home page and leaves it at once. The steps that have already started still run
    // and open the page, so the second call must not find the purchase again.
    followNotifications(navigation)();
    await settle();
    followNotifications(navigation);
    await settle();
    expect(opened).toEqual([
      ['InternationalTransDeclined', expect.objectContaining({ transactionData: purchase })],
    ]);
  });

  test('if the phone’s notification service fails, a notification that the customer has tapped still opens its page', async () => {
    // `quietly` catches this error, so the later step that opens the waiting notification still
    // runs.
    jest.spyOn(notifications, 'getInitialNotification').mockRejectedValueOnce(new Error('No service'));
    GLOBAL_DATA.pendingNotification = press();
    followNotifications(navigation);
    await settle();
    expect(opened).toEqual(opens('Rewards'));
    expect(GLOBAL_DATA.pendingNotification).toBeNull();
  });

  test('opening a notification doesn’t discard another notification that is still waiting to be opened', async () => {
    // Restores the navigation that the `beforeEach` of this group has removed, so the tap is
    // followed immediately.
    GLOBAL_DATA.navigation = navigation;
    // Its data differs from that of the tapped notification, so `clearPendingTap` must leave it
    // alone.
    const held = press({ data: { redirectionType: 'UPI', redirectionValue: 'MANAGEMENT' } });
    GLOBAL_DATA.pendingNotification = held;
    await onForegroundNotificationEvent(press());
    expect(GLOBAL_DATA.pendingNotification).toEqual(held);
  });
});
