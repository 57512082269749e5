/*
 * Builds texts and deep links for store products, gift cards and offers, and passes them to the
 * share sheet or to one chosen app. The setters store their input on the object, and `share` and
 * `giftCardShare` read it later, so the setters have to run first. The shared links carry the
 * customer's referral parameters, which come from the cached referral programme or from a request.
 * Products take their text from the remote config, whereas gift cards and offers fill the line
 * templates in this module.
 */
import app from '../../app.json';
import { remoteConfigValues } from '../../core/config/remoteConfigValues';
import { createQuorvelError } from '../../core/errors/errorFactory';
import { errorNames, services } from '../../core/errors/QuorvelError';
import { getCustomText } from '../../core/helpers/getCustomText';
import { findMissingArgs } from '../../core/helpers/lookups';
import { type QueryParams, UrlHelper } from '../../core/requests/UrlHelper';
import { settings } from '../../core/settings';
import { type DynamicLinkParams, dynamicLinks } from '../../platform/dynamicLinks';
import { os } from '../../platform/os';
import { type ShareContent, type ShareTarget, shareSheet, shareTargets } from '../../platform/shareSheet';
import { thirdPartyConfig } from '../../platform/thirdPartyConfig';
import { toast } from '../../platform/toast';
import { viewCapture } from '../../platform/viewCapture';
import { Referral } from '../rewards/referral/Referral';
import { ticketViewOf } from '../store/giftCards/ticketViews';
import { Product, type ProductKind } from '../store/Product';
import { fillLines } from './fillLines';
import { openShareSheet, shareWithImage } from './shareWithImage';

interface ProductDetails {
  itemNo: string;
  name: string;
  tagLine?: string;
}

/**
 * If the host is missing, `domainUriPrefix` is still a non-empty string. `createLink` therefore
 * checks the host itself and not the prefix.
 */
const config = Object.freeze({
  baseUrl: settings.webUrl,
  domainUriPrefix: `https://${thirdPartyConfig.dynamicLinkHost}`,
  android: { packageName: app.expo.android.package, minimumVersion: '324' },
  ios: {
    bundleId: app.expo.ios.bundleIdentifier,
    appStoreId: thirdPartyConfig.appStoreId,
    minimumVersion: '3.09',
  },
});

/**
 * Paths that `setGiftHolderDetails` reads from a gift card. A new placeholder in `giftText` also
 * needs its path here.
 */
const giftFields = [
  'recipientName',
  'voucher.redemptionCode',
  'voucher.redemptionPin',
  'itemName',
  'netAmount',
  'sharedVia',
  'sharedBy',
  'uiData.expiryDate',
];

/**
 * `fillLines` drops a line if one of its placeholders has no value. Lines without placeholders,
 * including the blank ones, stay. The link is added after the last line and completes its
 * sentence.
 */
const giftText = [
  'Sharing <itemName> for you.',
  '',
  'Gift Card No: <voucher.redemptionCode>',
  'Gift Card Pin: <voucher.redemptionPin>',
  'Amount: ₹ <netAmount>',
  'Expiry Date: <uiData.expiryDate>',
  '',
  'Redeem it on the merchant app now.',
  '',
  'Shared by <sharedBy> using Quorvel Store.',
  '',
  'To get more discounts visit',
];

const offerText = ['Hey, Check out this <merchantName> offer on Quorvel app.', 'Details: <offerShortTitle>'];

/** Returns the URL parameters that identify the customer as the referrer. */
async function referralQuery() {
  // A missing code or feature name becomes an empty parameter, so the link can still be created.
  // If the programme can't be loaded, the error reaches the caller.
  const { referralCode, featureName } = await Referral.getReferralData();
  return { zqvReferralCode: referralCode ?? '', featureName: featureName ?? '', source: 'QUORVEL' };
}

/** Shares a product, a gift card or an offer with a deep link. Create a new object each time you share something. */
export class QuorvelShare {
  readonly remoteConfig = remoteConfigValues.store.shareConfig;
  productType: ProductKind = Product.productTypes.DEFAULT;
  productDetails?: ProductDetails;
  giftHolderDetails: Record<string, unknown> = {};
  /** App with which the text is shared. If null, the customer chooses an app in the share sheet. */
  sharedViaApp: ShareTarget | null = null;

  setProductType(productType: string): this {
    if (!Product.isValid(productType)) {
      const message = `Invalid productType -> ${productType} provided for VynStoreShare`;
      throw createQuorvelError(message, services.VynStore, errorNames.Misc);
    }
    // Reached only with a valid type, so a rejected value leaves the previous type in place.
    this.productType = productType;
    return this;
  }

  /**
   * Returns a promise, unlike the other setters, so callers have to await it before they call the
   * next method.
   */
  async setProductDetails({ itemNo, name, tagLine }: ProductDetails): Promise<this> {
    // `||` also replaces an empty tag line, not only a missing one.
    this.productDetails = { itemNo, name, tagLine: tagLine || 'exciting reward' };
    return this;
  }

  setSocialShareApp(target: string): this {
    // A target that matches no known app gives null, which leads to the share sheet.
    this.sharedViaApp = Object.values(shareTargets).find((each) => each === target) ?? null;
    return this;
  }

  setGiftHolderDetails(gift: object): this {
    // The result is flat and keeps the dotted paths as keys: the code is read as
    // `giftHolderDetails['voucher.redemptionCode']`.
    this.giftHolderDetails = findMissingArgs(giftFields, gift).data;
    return this;
  }

  /** Creates a link without URL encoding, because the pages that read these links expect unencoded parameters. */
  createLink(query: QueryParams): string {
    if (!thirdPartyConfig.dynamicLinkHost)
      throw new Error('The setting for the host of shared links is missing');
    const page = new UrlHelper(config.baseUrl, { queryParams: query, shouldEncode: false }).createUrl();
    return `${config.domainUriPrefix}/?link=${page}`;
  }

  getSocial(details: object | undefined): typeof this.remoteConfig {
    return getCustomText(details, this.remoteConfig);
  }

  async createDynamicLinkParameters(): Promise<DynamicLinkParams> {
    // The item number is sent twice, as `itemNo` and as `redirectValue`. For item I1 of type
    // VOUCHER, the link ends with
    // `productType=VOUCHER&itemNo=I1&redirectType=VYNSTORE_VOUCHER&redirectValue=I1`.
    const itemNo = this.productDetails?.itemNo ?? '';
    const query = {
      page: 'VynStore',
      ...(await referralQuery()),
      productType: this.productType,
      itemNo,
      redirectType: `VYNSTORE_${this.productType}`,
      redirectValue: itemNo,
    };
    return { ...this.linkParams(query), social: this.getSocial(this.productDetails) };
  }

  async createDynamicLink() {
    try {
      const dynamicLinkParams = await this.createDynamicLinkParameters();
      // Both links are built from the same parameters at the same time. If either fails, the whole
      // call fails.
      const [bigLink, shortLink] = await Promise.all([
        dynamicLinks.buildLink(dynamicLinkParams),
        dynamicLinks.buildShortLink(dynamicLinkParams),
      ]);
      return { bigLink, shortLink, dynamicLinkParams };
    } catch (error) {
      // Failures of the referral request and of `createLink` also end here. The cause is kept only
      // as text in the new message.
      const message = `Error in creating dynamicLink | ${error}`;
      throw createQuorvelError(message, services.Referral, errorNames.Catch);
    }
  }

  /**
   * Takes a screenshot of the product's tile and returns its file URL. Returns `fallback` if the tile isn't on the
   * screen.
   */
  async captureViewShot(fallback: string): Promise<string> {
    const { itemNo = '', name = '' } = this.productDetails ?? {};
    // Without product details, the lookup uses an empty item number.
    const view = ticketViewOf(itemNo);
    if (!view?.current) return fallback;
    // Replaces characters that aren't allowed in file names.
    const fileName = `Quorvel_${name.replace(/[^\p{L}\p{M}\d]+/gu, '_')}`;
    // A failed screenshot also gives `fallback`, so this doesn't stop the sharing. A product named
    // "Books & more" gets the file name `Quorvel_Books_more`.
    return viewCapture.capture(view, fileName).catch(() => fallback);
  }

  async prepareForSharing(): Promise<ShareContent> {
    const { shortLink, dynamicLinkParams } = await this.createDynamicLink();
    // The short link is the fallback, so `url` equals `shortLink` exactly when there is no
    // screenshot.
    const url = await this.captureViewShot(shortLink);
    const text = dynamicLinkParams.social?.descriptionText ?? '';
    // On iPhones, `url` is shared in addition to the message. The message therefore leaves out the short link if `url`
    // is the short link.
    const link = os.name === 'android' || url !== shortLink ? shortLink : '';
    return { title: 'Share via', message: `${text} ${link}`, url };
  }

  async share(): Promise<void> {
    await openShareSheet(await this.prepareForSharing());
  }

  async createGiftShareText(): Promise<string> {
    const { productType } = this;
    // Has no item number, because the link leads to the store and not to the gift card.
    const link = await this.shortLink({
      page: 'VynStore',
      ...(await referralQuery()),
      productType,
      redirectType: 'VYNSTORE',
    });
    return [...fillLines(giftText, this.giftHolderDetails), link].join('\n');
  }

  async giftCardShare(): Promise<void> {
    const { 'voucher.redemptionCode': code, 'voucher.redemptionPin': pin } = this.giftHolderDetails;
    // One of the two is enough. If only the PIN is missing, `fillLines` leaves out its line. The
    // check comes before the text is created, so no link is requested for a card that can't be
    // shared.
    if (!code && !pin) {
      toast.show('This gift card has no code to share yet', 'long');
      return;
    }
    const content = { title: 'Share via', message: await this.createGiftShareText() };
    // Errors of the chosen app are ignored, as `openShareSheet` does for the share sheet.
    if (this.sharedViaApp) await shareSheet.openIn(this.sharedViaApp, content).catch(() => {});
    else await openShareSheet(content);
  }

  async createOfferShareText(offer: object): Promise<string> {
    const link = await this.shortLink({
      page: 'Offers',
      ...(await referralQuery()),
      redirectType: 'SCREEN',
      redirectValue: 'Offers',
    });
    // The link is added after the filling, so it stays even if both template lines are dropped.
    return [...fillLines(offerText, offer), `Check Now: ${link}`].join('\n');
  }

  async offerShare(offer: { bannerUrl?: string }): Promise<void> {
    const message = await this.createOfferShareText(offer);
    // An empty banner URL becomes undefined, and only the text is shared.
    await this.shareWithImage({ title: 'Share via', message, imageUrl: offer.bannerUrl || undefined });
  }

  shareWithImage(content: ShareContent): Promise<void> {
    // Calls the imported function. The method of the same name is reachable only through `this`,
    // so this isn't a recursion.
    return shareWithImage(content);
  }

  /**
   * Common base of all links. Only product links add `social` to it.
   */
  private linkParams(query: QueryParams): DynamicLinkParams {
    const { domainUriPrefix, android, ios } = config;
    return { link: this.createLink(query), domainUriPrefix, android, ios };
  }

  private shortLink(query: QueryParams): Promise<string> {
    return dynamicLinks.buildShortLink(this.linkParams(query));
  }

  static getAllSocialApp() {
    return shareTargets;
  }

  static async isWhatsAppInstalled(): Promise<{ isInstalled: boolean }> {
    // If the check fails, WhatsApp counts as not installed.
    return { isInstalled: await shareSheet.isInstalled(shareTargets.WHATSAPP).catch(() => false) };
  }

  // The app doesn't use the members below.

  readonly config = config;
  readonly shareApps = shareTargets;

  static upiShare(content: ShareContent): Promise<void> {
    return openShareSheet(content);
  }
}
