/*
 * Sorts what comes back for an attribution link. A link counts only if its status is FOUND and its
 * `data` is an object; the result of each check is reported, and the first failure ends the run. A
 * referral link is stored as JSON under 'referralObject'. Another link is followed at once, or
 * saved for later when `redirectUser` returns false.
 */
import { checkForKey } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { Types } from '../../../core/stores/changeState';
import type { AttributionLink } from '../../../platform/attribution';
import { keyValueStore } from '../../../platform/keyValueStore';
import { redirectUser } from './redirectUser';
import { reportLink, storedLink } from './storedLink';

const fail = (error: unknown) =>
  EventLogger.errorLog({ showMessage: false, error, funcName: 'onDeepLink', fileName: 'onDeepLink' });

/** What the attribution service found out about the link through which the customer came. */
export async function onDeepLink(link: AttributionLink): Promise<void> {
  const status = checkForKey('deepLinkStatus', link, true);
  const isFound = status === 'FOUND';
  reportLink('DL', 'LINK', isFound ? 'FOUND' : 'NOT_FOUND');
  if (!isFound) return fail(`Doest not found valid deepLinkStatus : ${status}`);

  const hasData = Types.getType(link.data) === 'OBJECT';
  reportLink('DL', 'DATA', hasData ? 'FOUND' : 'NOT_FOUND');
  if (!hasData) return fail(`Doest not found valid data : ${link.data}`);

  if (link.data?.campaign === 'qvReferral') await storeReferralObject(link.data.deep_link_value);
  else if (!redirectUser(link)) await storedLink.save(link);
}

/** The router tells the company, after the sign-up, who brought this customer. */
async function storeReferralObject(referralCode: unknown): Promise<void> {
  const referral = { referralCode, featureName: 'CARD_REF', source: 'QUORVEL', isReferralThroughCode: false };
  // A failed write is logged by `fail` and goes no further, so `onDeepLink` still resolves.
  await keyValueStore.set('referralObject', JSON.stringify(referral)).catch(fail);
}
