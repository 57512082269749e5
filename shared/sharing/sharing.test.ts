/*
 * Tests sharing from the public functions down to the simulated phone. Before each test, a
 * customer signs in and the toast spy is reset. The tests then share something and compare
 * `phone.shared`, the list of what reached the phone, with the expected texts, links and images.
 * Failures are checked through that list staying empty and through the toasts.
 */
import { attribution } from '../../platform/attribution';
import { os } from '../../platform/os';
import { toast } from '../../platform/toast';
import { mockNextResponse, phone, requests, signInAs } from '../../sandbox/testing';
import { QuorvelShare } from './QuorvelShare';
import { shareReferral } from './shareReferral';
import { shareWithImage } from './shareWithImage';
import { shareGiftCard, shareProduct, useProductSharing } from './storeSharing';

/** Returns the URL that opens when a friend presses the link in a shared text. */
const linkIn = (text = '') => new URL(text.match(/https:\S+$/)?.[0] ?? '').searchParams.get('link');
const say = jest.spyOn(toast, 'show');

beforeEach(async () => {
  // Resetting also clears the recorded calls, on which the tests that count toasts depend. The
  // empty implementation keeps real toasts from appearing.
  say.mockReset().mockImplementation(() => {});
  await signInAs('asha');
});

describe('referral invitation', () => {
  test('a shared referral invitation contains the customer’s referral code, even if the code wasn’t loaded before', async () => {
    const ask = jest.spyOn(attribution, 'inviteLink');
    await shareReferral('whatsapp', null, null, false);
    // With this system and the "whatsapp" channel, the app is opened directly. That is why only
    // the second shared entry is expected to have a target.
    os.name = 'ios';
    // The passed link must not appear in the result: `isPlain` is false, so the referral link
    // replaces it.
    await shareReferral('whatsapp', 'My text', 'https://old.example', false, 'https://a.example/picture.png');
    expect(ask).toHaveBeenCalledWith(
      expect.objectContaining({
        campaign: 'qvReferral',
        userParams: { deep_link_value: 'ASHA10', deep_link_sub1: 'SCREEN', af_dp: 'quorvel://mainactivity' },
      }),
    );
    expect(phone.shared).toMatchObject([
      { message: 'Join me on Quorvel', url: 'https://invite.example.com/ASHA10' },
      { message: 'My text', url: 'https://invite.example.com/ASHA10', target: 'whatsapp' },
    ]);
    // The second invitation finds the code in the cached programme and sends no request.
    expect(requests('referralDashboard')).toHaveLength(1);
  });

  test.each([
    ['if the customer has no referral code', { status: 200, body: { referralActive: false } }],
    ['if the referral programme can’t be loaded', { status: 0 }],
  ])('a referral invitation isn’t shared without a referral code (%s)', async (_, answer) => {
    // The first case loads a programme without a code, so `makeInvitation` throws. In the second
    // case, the request itself fails. Both errors are caught in `shareReferral`, before anything
    // is shared.
    mockNextResponse({ key: 'referralDashboard', ...answer });
    await shareReferral('share', null, null, false);
    expect(phone.shared).toEqual([]);
    expect(say).toHaveBeenCalledWith('Please try after some time', 'long');
  });
});

test('`shareReferral` adds no referral link if `isPlain` is true', async () => {
  // The link is passed on unchanged. With null, as in the next call, the content gets no `url` at
  // all.
  await shareReferral('share', 'Come', 'https://a.example', true);
  await shareReferral('share', 'Come', null, true);
  expect(phone.shared).toMatchObject([{ message: 'Come', url: 'https://a.example' }, { message: 'Come' }]);
});

describe('shared image', () => {
  const share = async (imageUrl: string) => {
    await shareWithImage({ title: 'Share via', message: 'Look', imageUrl });
    return phone.shared.at(-1)?.imageUrl;
  };
  // Each call to the mocked `fetch` gets the same `Response`, whose body can be read only once.
  // This is enough for one download per `answer`.
  const answer = (status: number, body = 'picture') =>
    jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(body, { status }));

  test('the app shares the correct image, even if another image with the same file name was shared before', async () => {
    // Creates a new `Response` for each call, because this test downloads two images.
    const load = answer(200).mockImplementation(async () => new Response('picture'));
    const first = await share('https://a.example/one/banner.png?v=1');
    // The ending is taken from the path without the query, so `banner.png?v=1` gives `.png`.
    expect(first).toMatch(/\.png$/);
    expect(await share('https://a.example/two/banner.png')).not.toBe(first);
    expect(await share('https://a.example/one/banner.png?v=1')).toBe(first);
    // Three shares but two downloads: the third one finds the file of the first URL in the cache.
    expect(load).toHaveBeenCalledTimes(2);
  });

  // The first two cases are rejected because the status isn't exactly 200, the last one because
  // the body has no bytes.
  test.each([
    ['an error page', 404, 'not found'],
    ['a part of the image', 206, 'pic'],
    ['nothing', 200, ''],
  ])(
    'an image isn’t shared if the response contains %s, and is downloaded again next time',
    async (_, status, body) => {
      answer(status, body);
      expect(await share('https://a.example/b.png')).toBeUndefined();
      // The text is shared even though the image is missing.
      expect(phone.shared).toHaveLength(1);
      answer(200);
      // Succeeds only if the bad response wasn't stored under the name of this URL.
      expect(await share('https://a.example/b.png')).toBeDefined();
    },
  );
});

describe('sharing from the store', () => {
  const gift = {
    itemName: 'Books & more',
    netAmount: 500,
    voucher: { redemptionCode: 'GC-1', redemptionPin: '77' },
    uiData: { expiryDate: '1 Jan' },
  };
  // The default target matches no app, so the share sheet opens.
  const shareGift = (record: object, target = 'SHARE') =>
    new QuorvelShare()
      .setProductType('VOUCHER')
      .setSocialShareApp(target)
      .setGiftHolderDetails(record)
      .giftCardShare();

  test('if a gift card has no PIN, the message for sharing the gift card doesn’t mention a PIN', async () => {
    await shareGift({ ...gift, sharedBy: 'Asha Rao' }, 'whatsapp');
    // Also has no `sharedBy`, so two lines have to disappear: the one with the PIN and the one
    // with the sender.
    await shareGift({ ...gift, voucher: { redemptionCode: 'GC-1', redemptionPin: null } });
    const [whole, withoutPin] = phone.shared;
    expect(whole.target).toBe('whatsapp');
    // The last line is cut off because it contains the link.
    expect(whole.message.split('\n').slice(0, -1)).toEqual([
      'Sharing Books & more for you.',
      '',
      'Gift Card No: GC-1',
      'Gift Card Pin: 77',
      'Amount: ₹ 500',
      'Expiry Date: 1 Jan',
      '',
      'Redeem it on the merchant app now.',
      '',
      'Shared by Asha Rao using Quorvel Store.',
      '',
      'To get more discounts visit',
    ]);
    expect(withoutPin.message).not.toMatch(/[<>]|Pin|Shared by/);
  });

  test('a gift card without a code can’t be shared', async () => {
    // Neither code nor PIN exists, so `giftCardShare` shows its toast and stops.
    await shareGift({ ...gift, voucher: {} });
    expect(phone.shared).toEqual([]);
    expect(say).toHaveBeenCalledTimes(1);
  });

  test('when the customer shares a store product, the message contains a link to the product', async () => {
    const product = new QuorvelShare().setProductType('VOUCHER');
    // Has no tag line, so the text starts with the default "exciting reward".
    await product.setProductDetails({ itemNo: 'I1', name: 'Books' });
    await product.share();
    await new QuorvelShare().offerShare({ merchantName: 'Cafe', offerShortTitle: '10% off' } as object);
    const [shared, offer] = phone.shared;
    expect(shared.message).toMatch(/^exciting reward https:/);
    const query = 'zqvReferralCode=ASHA10&featureName=QuorvelReferralRewardsFeature&source=QUORVEL';
    // The comparison is exact, so it also fixes the order of the parameters. `linkIn` has already
    // decoded the outer link once.
    expect(linkIn(shared.message)).toBe(
      `https://link.quorvel.example/?link=https://www.quorvel.example?page=VynStore&${query}` +
        '&productType=VOUCHER&itemNo=I1&redirectType=VYNSTORE_VOUCHER&redirectValue=I1',
    );
    expect(offer.message).toMatch(
      /^Hey, Check out this Cafe offer on Quorvel app.\nDetails: 10% off\nCheck Now: https/,
    );
    expect(linkIn(offer.message)).toMatch(/redirectType=SCREEN&redirectValue=Offers$/);
  });

  test('if the customer shares a product’s image on an iPhone, the message contains a link to the product', async () => {
    os.name = 'ios';
    const product = new QuorvelShare().setProductType('VOUCHER');
    await product.setProductDetails({ itemNo: 'I1', name: 'Books' });
    // Replaces only the first screenshot. The second call runs the real method, which finds no
    // tile on the screen and returns the short link.
    jest.spyOn(product, 'captureViewShot').mockResolvedValueOnce('file:///tmp/books.png');
    await product.share();
    await product.share();
    const [withPicture, withoutPicture] = phone.shared;
    expect(withPicture).toMatchObject({
      url: 'file:///tmp/books.png',
      message: expect.stringMatching(/https:/),
    });
    // Here `url` is the short link itself, so the message leaves it out and ends with the space
    // after the text.
    expect(withoutPicture).toMatchObject({
      url: expect.stringMatching(/^https:/),
      message: 'exciting reward ',
    });
  });

  test('`QuorvelShare` throws an error for an unknown product type', () => {
    expect(() => new QuorvelShare().setProductType('CAR')).toThrow('Invalid productType -> CAR');
  });

  test('if the link for sharing a product can’t be created, an error appears', async () => {
    mockNextResponse({ key: 'referralDashboard', status: 0, times: 2 });
    const sharing = shareProduct({ itemNo: 'I1', name: 'Books' }, 'VOUCHER');
    // Checked before the `await`, because the loading state has to be set as soon as sharing
    // starts.
    expect(useProductSharing.getState().isLoading).toBe(true);
    await sharing;
    expect(useProductSharing.getState().isLoading).toBe(false);
    expect(say).toHaveBeenCalledWith('Error in Service', 'long');
    await shareGiftCard('VOUCHER', { ...gift, sharedVia: 'SHARE' });
    // The count covers both attempts: the failed gift card adds no second toast, and neither
    // attempt shares anything.
    expect([say.mock.calls.length, phone.shared]).toEqual([1, []]);
  });
});
