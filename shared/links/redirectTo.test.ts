import { setLinkRules } from '../../core/navigation/linkParams';
import { setRoutePaths } from '../../core/navigation/navigate';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { useSessionExpiry } from '../../core/session/sessionExpiry';
import { randomId } from '../../platform/randomId';
import { toast } from '../../platform/toast';
import { mockNextResponse, phone, signInAs } from '../../sandbox/testing';
import { SwipeToPay } from '../controls/approval/service/SwipeToPay';
import { useRouterState } from '../launch/router/useRouterState';
import { CAMPAIGN_DATA } from '../rewards/offers/CAMPAIGN_DATA';
import { redirectTo } from './redirectTo';
import { WEB_REDIRECTION_DATA } from './WEB_REDIRECTION_DATA';

const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

function navigator() {
  const opened: unknown[][] = [];
  const record =
    (...name: string[]) =>
    (...args: unknown[]) =>
      void opened.push([...name, ...args.filter((arg) => arg !== undefined)]);
  return { opened, navigate: record(), goBack: record('goBack'), currentRouteName: 'Analysis' };
}

/** Calls `redirectTo` and returns the pages that it has opened. */
async function follow(...redirection: [type: unknown, value?: unknown, params?: unknown]) {
  const navigation = navigator();
  redirectTo(navigation, redirection[0], redirection[1], redirection[2]);
  await settle();
  return navigation.opened;
}

beforeEach(async () => {
  const routes = ['Profile', 'InternationalTransDeclined', 'ConfirmAmount'];
  setRoutePaths(Object.fromEntries(routes.map((name) => [name, [name]])));
  jest.spyOn(randomId, 'uuid').mockReturnValue('uuid');
  jest.spyOn(toast, 'show').mockImplementation(() => {});
  await signInAs('asha');
  GLOBAL_DATA.cardHolderToken = 'holder$&';
});

test.each<[type: unknown, value: unknown, params: unknown, opened: unknown[][]]>([
  ['SCREEN', 'Profile', undefined, [['Profile', { calledFrom: 'PN' }]]],
  ['SCREEN', 'Profile', { calledFrom: 'inbox', id: 1 }, [['Profile', { calledFrom: 'inbox', id: 1 }]]],
  ['SCREEN', 'Profile', '{"id":1}', [['Profile', { calledFrom: 'PN', id: 1 }]]],
  ['SCREEN', 'Profile', 'not json', [['Profile', { calledFrom: 'PN' }]]],
  ['SCREEN', 'Profile', [1], [['Profile', { calledFrom: 'PN' }]]],
  ['SCREEN', 'NoSuchScreen', undefined, []],
  ['SCREEN', 'constructor', undefined, []],
  ['SCREEN', undefined, undefined, []],
  ['SCREEN', 'InternationalTransDeclined', { amount: 1 }, []],
  ['WEB', 'https://a.example', undefined, [['ExternalLink']]],
  ['WEB', '', undefined, []],
  ['WEB', { url: 'https://a.example' }, undefined, []],
  [
    'WEB_TRANSACTION',
    'https://a.example/_realId_?c=_clickId_&d=_clickId_',
    undefined,
    [['WebRedirection', { link: 'https://a.example/holder$&?c=holder$&uuid&d=holder$&uuid' }]],
  ],
  ['CLOSE_EXTERNAL_LINK', undefined, undefined, [['goBack'], ['goBack']]],
  ['EXCLUSIVE', '', undefined, [['Offers']]],
  ['OFFER', null, undefined, [['Offers']]],
  ['OFFER', 'M1', undefined, [['MerchantOffers']]],
  ['EMI_OFFER', undefined, undefined, [['EmiOffersDashboard']]],
  ['EMI_OFFER', 12, undefined, [['MerchantOffers']]],
  [
    'VYNSTORE_VOUCHER',
    'I1',
    undefined,
    [['VynStoreStories', { storyType: 'VOUCHER', itemNo: 'I1', returnScreen: 'Analysis' }]],
  ],
  [
    'VYNSTORE_VOUCHERS',
    'I1',
    undefined,
    [['VynStoreStories', { storyType: 'VOUCHER', itemNo: 'I1', returnScreen: 'Analysis' }]],
  ],
  [
    'VYNSTORE_HOME_SERVICES',
    'I1',
    undefined,
    [['VynStoreStories', { storyType: 'HOME_SERVICES', itemNo: 'I1', returnScreen: 'Analysis' }]],
  ],
  [
    'VYNSTORE_VOUCHERS',
    undefined,
    undefined,
    [['VynStoreStories', { storyType: 'VOUCHER', itemNo: '', returnScreen: 'Analysis' }]],
  ],
  [
    'VYNSTORE_HOME_SERVICES',
    '',
    undefined,
    [['VynStoreStories', { storyType: 'HOME_SERVICES', itemNo: '', returnScreen: 'Analysis' }]],
  ],
  ['VYNSTORE', '', undefined, [['Store']]],
  ['VYNSTORE_ORDER_HISTORY', 'BILL', undefined, [['OrderHistory', { isBillsSelected: true }]]],
  ['VYNSTORE_ORDER_HISTORY', 'x', undefined, [['OrderHistory', { isBillsSelected: false }]]],
  ['VYNSTORE_BBPS', 'GAS', undefined, [['BBPSHome', { subCategory: 'GAS' }]]],
  ['VYNSTORE_BBPS', 'MOBILE_PREPAID', undefined, [['RechargeStart']]],
  ['VYNSTORE_BBPS', 'MOBILE_POSTPAID', undefined, [['PostpaidRecharge']]],
  ['VYNSTORE_BBPS', 'LOTTERY', undefined, [['BBPSEntry']]],
  ['NEED_HELP', '', undefined, [['CustomerSupport']]],
  ['NEED_HELP', '_7', undefined, [['CustomerSupport']]],
  ['NEED_HELP', '3', undefined, [['NewCategoryScreen', { id: '3' }]]],
  ['NEED_HELP', '3_7_9', undefined, [['FaqAnswerScreen', { categoryId: '3', questionId: '7' }]]],
  ['BOT', 'default', undefined, [['VynBot']]],
  ['ACTIVITY_HISTORY', 'Referral', undefined, [['ActivityHistory', { selectedIndex: 'Referral' }]]],
  ['ACTIVITY_HISTORY', 'toString', undefined, [['ActivityHistory']]],
  ['TRANSACTION', '412', undefined, [['TransactionsDetails', { transactionId: '412' }]]],
  ['POPUP', 'x', undefined, []],
  ['UPI_SAFETY', 'x', undefined, []],
  ['constructor', 'x', undefined, []],
  [undefined, undefined, undefined, []],
  [{ type: 'WEB' }, 'https://a.example', undefined, []],
])(
  '`redirectTo` opens the page that matches a redirection’s type and value, if there is one (type %p, value %p, parameters %p)',
  async (type, value, params, opened) => {
    expect(await follow(type, value, params)).toEqual(opened);
    expect(phone.reports).toContainEqual(
      expect.objectContaining({
        name: 'Status',
        params: expect.objectContaining({ statusKey: 'redirectTo' }),
      }),
    );
  },
);

test('if a link leads to a merchant’s EMI offers, `redirectTo` passes the merchant’s id to the offers page', async () => {
  await follow('WEB', 'https://a.example/_realId_');
  expect(WEB_REDIRECTION_DATA.url).toBe('https://a.example/holder$&');
  await follow('CLOSE_EXTERNAL_LINK');
  expect(WEB_REDIRECTION_DATA).toMatchObject({ url: null, headerName: null });
  await follow('EMI_OFFER', 'M2');
  expect(CAMPAIGN_DATA).toMatchObject({
    selectedMerchantId: 'M2',
    offerType: 'QUORVEL_EMI_NO_COST_OFFERS,QUORVEL_EMI_TOP_OFFERS',
  });
});

test.each([['an object'], ['JSON text']])(
  'a push notification about a declined purchase opens the page for declined purchases if the data is %s',
  async (form) => {
    const transactionData = {
      currency: 'JPY',
      merchant: 'Kyoto Gardens',
      amount: '4800',
      declineReason: 'INTER_ECOM_DISABLED',
      cardNetwork: 'VISA',
    };
    const params = form === 'an object' ? transactionData : JSON.stringify(transactionData);
    expect(await follow('SCREEN', 'InternationalTransDeclined', params)).toEqual([
      ['InternationalTransDeclined', expect.objectContaining({ transactionData })],
    ]);
  },
);

test('the URLs that `redirectTo` logs don’t contain tokens', async () => {
  const url = 'https://a.example/pay?token=secret#secret';
  await follow('WEB', url, { next: url, id: 1 });
  await follow('SHARE', `Look: ${url} now`, `{"next":"https:\\/\\/a.example?a\\u003dsecret","id":"${url}"}`);
  expect(JSON.stringify(phone.reports)).not.toContain('secret');
  expect(phone.reports).toContainEqual(
    expect.objectContaining({
      params: expect.objectContaining({
        redirectionValue: 'https://a.example/pay',
        redirectParam: '{"next":"https://a.example/pay","id":1}',
      }),
    }),
  );
});

test('`redirectTo` with `CLOSE_EXTERNAL_LINK` closes the in-app browser and the page that opened the browser', async () => {
  const navigation = { ...navigator(), pop: jest.fn() };
  redirectTo(navigation, 'CLOSE_EXTERNAL_LINK', '');
  expect(navigation.pop.mock.calls).toEqual([[2]]);
  expect(navigation.opened).toEqual([]);
});

test('if the app can’t fill in the placeholders in a partner’s URL, it opens the URL unchanged', async () => {
  jest.spyOn(randomId, 'uuid').mockImplementation(() => {
    throw new Error('no source');
  });
  await follow('WEB_EXTERNAL', 'https://a.example/_realId_');
  expect(phone.openedLinks).toEqual(['https://a.example/_realId_']);
});

test('`redirectTo` shares a text if the link has the type SHARE', async () => {
  await follow('SHARE', 'Look at this');
  expect(phone.shared).toMatchObject([{ message: 'Look at this' }]);
  const open = jest.fn();
  const stop = new SwipeToPay().eventSubscriber.addListener('open', open);
  await follow('SWIPE2PAY');
  expect(open).toHaveBeenCalledTimes(1);
  stop();
});

test('`redirectTo` ignores links to pages for card holders if the customer has no credit card', async () => {
  GLOBAL_DATA.skipToUpi = 'APPROVED';
  setLinkRules({}, ['ConfirmAmount', 'ExternalLink']);
  expect((await follow('SCREEN', 'ConfirmAmount')).map(([route]) => route)).toEqual(['ConfirmAmount']);
  expect(await follow('SCREEN', 'Profile')).toEqual([]);
  expect(await follow('BOT', 'default')).toEqual([]);
  expect(await follow('WEB', 'https://a.example')).toEqual([['ExternalLink']]);
});

describe('redirection to a campaign', () => {
  const entry = (uid: string, winningType = 'POINTS') => ({ campaign: { uid, winningType } });
  const campaignList = [{}, entry('U1'), entry('U2', 'JACKPOT'), null, entry('U3')];
  const answerWith = (status: number, body: unknown) =>
    mockNextResponse({ key: 'festCampaign', status, body });

  test('a link to a campaign opens the details of the campaign, or the game if the campaign is a jackpot', async () => {
    answerWith(200, { campaignList });
    expect(await follow('EXCLUSIVE', 'U1')).toEqual([['CampaignDetails', { entry: entry('U1') }]]);
    answerWith(200, { campaignList });
    expect(await follow('EXCLUSIVE', 'U2')).toEqual([['Jackpot', { jackpot: entry('U2', 'JACKPOT') }]]);
  });

  test.each([
    ['doesn’t contain the campaign', 200, { campaignList }],
    ['is missing', 200, {}],
    ['is malformed', 200, { campaignList: 'none' }],
    ['can’t be loaded', 503, {}],
  ])(
    'a redirection to a campaign shows an error if the campaign can’t be found (the list of campaigns %s)',
    async (_, status, body) => {
      answerWith(status, body);
      expect(await follow('EXCLUSIVE', 'U9')).toEqual([]);
      expect(toast.show).toHaveBeenCalledWith('Please try after some time', 'long');
    },
  );

  test('if the customer opens another page while a campaign is loading, the campaign doesn’t open', async () => {
    answerWith(200, { campaignList });
    const navigation = navigator();
    redirectTo(navigation, 'EXCLUSIVE', 'U1');
    navigation.currentRouteName = 'Profile';
    await settle();
    expect(navigation.opened).toEqual([]);
  });

  test('if the session has expired, a link to a campaign opens the login dialog', async () => {
    answerWith(401, {});
    expect(await follow('EXCLUSIVE', 'U1')).toEqual([]);
    expect(useSessionExpiry.getState().isExpired).toBe(true);
  });
});

test.each([
  [true, 'StatusScreen'],
  [false, 'StartVideoKyc'],
  [null, 'StartVideoKyc'],
])(
  'a push notification about a step of the card application opens the right page (customer has a card: %s)',
  async (leadsHome, page) => {
    setRoutePaths({ StartVideoKyc: ['StartVideoKyc'] });
    setLinkRules({ StartVideoKyc: 'toCard' });
    useRouterState.setState({ leadsHome });
    const [[opened]] = await follow('SCREEN', 'StartVideoKyc');
    expect(opened).toBe(page);
  },
);
