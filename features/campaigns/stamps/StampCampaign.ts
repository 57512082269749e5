/*
 * Turns the backend's untyped campaign record into the typed object that the stamp pages use.
 * Fields are read by path, mostly from the nested app data, and gaps are filled with defaults
 * here. The exported type is derived from the returned object, so a new field appears in it
 * automatically.
 */
import { objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { momentAt, oneOrMoreAt } from '../prizes/Prize';

const creditTypeEnums = { FIXED_DATE: 'FIXED_DATE', REAL_TIME: 'REAL_TIME' } as const;

/** Campaign in which purchases earn stamps. Each stamp contains a prize, such as 250 reward points. */
export type StampCampaign = ReturnType<typeof stampCampaignOf>;

/**
 * Drops entries without a description, so three entries of which one has none give two texts. The
 * result is undefined if no list is found, which lets the caller fall back to another field.
 */
const descriptionsAt = (path: string, record: unknown): string[] | undefined =>
  objectsAt(path, record)?.flatMap((each) => stringAt('description', each) ?? []);

export function stampCampaignOf(campaign: unknown) {
  const appData = objectAt('additionalData.appAdditionalData', campaign);
  const text = (name: string) => stringAt(name, appData);
  // A campaign without this field counts its target in rupees, just like one with 'AMOUNT'. Any
  // other value means a number of purchases.
  const kind = text('cumulativeType');
  return {
    uid: stringAt('uid', campaign),
    name: stringAt('name', campaign) ?? 'Stamps',
    description: descriptionsAt('descriptionList', appData) ?? stringAt('description', campaign),
    offerDetails: descriptionsAt('offerDetails', appData) ?? [],
    isCreditedAtOnce: stringAt('creditType', campaign) !== creditTypeEnums.FIXED_DATE,
    creditOn: momentAt('creditOn', campaign),
    /** Amount in rupees that the customer has to spend. If `areRupees` is false, the number of purchases. */
    target: amountAt('totalTransactionAmount', appData) ?? 0,
    areRupees: kind === undefined || kind === 'AMOUNT',
    initialStampUrl: text('initialStampUrl'),
    initialStampText: text('initialStampText'),
    newUserCouponCode: text('newUserCouponCode'),
    couponCode: text('couponCode'),
    terms: oneOrMoreAt('terms', appData),
    actionButton: actionButtonOf(appData),
    redemptionUrl: text('redemptionUrl')?.trim(),
  };
}

function actionButtonOf(appData: unknown) {
  const [text, redirectType, redirectValue] = ['text', 'redirectType', 'redirectValue'].map((name) =>
    stringAt(`actionButton.${name}`, appData),
  );
  // A button needs all three values, so one that lacks any of them, or has an empty one, is left
  // out completely.
  return text && redirectType && redirectValue ? { text, redirectType, redirectValue } : undefined;
}
