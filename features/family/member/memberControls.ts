import { required } from '../../../core/errors/basicValidators';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { amountAt } from '../../../core/helpers/money';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { CardDetails } from '../../../shared/card/details/CardDetails';
import {
  CardDetailsList,
  isBlocked,
  listedCards,
  normalizeCard,
} from '../../../shared/card/details/CardDetailsList';
import { CardControls } from '../../../shared/controls/CardControls';
import {
  type FamilyControl,
  type FamilyControls,
  familyAuthControlValidator,
} from '../../../shared/controls/familyControls';

interface MonthlyLimit {
  token: string;
  /** Monthly limit in rupees. Undefined if no amount was ever set. */
  value: number | undefined;
}

interface MemberControls {
  /** Locks that the main card holder has set. */
  locks: FamilyControls;
  /** Undefined if the family member has no monthly limit, or if the limit couldn't be loaded. */
  limit?: MonthlyLimit;
  isLimitUnread?: boolean;
}

async function getLocks(realId: string): Promise<FamilyControls> {
  const cards = await CardDetails.getFamilyCardDetails(realId);
  // The response can also contain a lost card that the bank has already replaced.
  const card = cards.find((each) => !isBlocked(normalizeCard(each))) ?? cards[0];
  return CardControls.getFamilyAuthControls({
    cardToken: card?.cardToken,
    validator(answer) {
      const locks = familyAuthControlValidator(answer);
      // If this token is missing, the response contains no data about the card. Without this check, a deactivated card
      // would be shown as active.
      required(locks.parentAuthControlToken, 'parentAuthControlToken');
      return locks;
    },
  });
}

/** Fetches the family member's monthly limit. Returns undefined if the member has none. */
export const getFamilyVelocityControls = (realId: string): Promise<MonthlyLimit | undefined> =>
  new APIService(API_URLS.family_velocity_list, {
    queryParams: { id: realId },
    service: services.CardDetails,
    validator(answer): MonthlyLimit | undefined {
      const [profile] = required(objectsAt('velocityProfiles', answer), 'velocityProfiles');
      const token = stringAt('token', profile);
      return token ? { token, value: amountAt('amountLimit', profile) } : undefined;
    },
  }).sendRequest();

function reportLimit(error: unknown): Partial<MemberControls> {
  if (!isSessionExpired(error)) sendErrorToFirebase(error);
  return { isLimitUnread: true };
}

/**
 * Query for the controls of a family member's card. If only the monthly limit can't be loaded, the query still returns
 * the locks.
 */
export const memberControls = memoize((realId: string) =>
  createQuery({
    async request(): Promise<MemberControls> {
      const limit = getFamilyVelocityControls(realId).then((found) => ({ limit: found }), reportLimit);
      const [locks, limits] = await Promise.all([getLocks(realId), limit]);
      return { locks, ...limits };
    },
  }),
);

/** Blocks a payment type for a family member, or allows the payment type if it is blocked. */
export async function toggleLock(
  allowKeyName: FamilyControl,
  { token, isLockedByParent }: { token?: string; isLockedByParent: boolean },
): Promise<unknown> {
  await listedCards.ensureData();
  const network = new CardDetailsList().getPrimaryCardDetails()?.network;
  if (!network)
    throw createQuorvelError('There is no primary card', services.CardDetails, errorNames.MissingValues);
  return CardControls.setFamilyCardControls({ token, network, allowKeyName, isLockedByParent });
}

export const changeMonthlyLimit = (realId: string, token: string, amountLimit: number): Promise<unknown> =>
  new APIService(API_URLS.family_velocity_modify, {
    method: 'PUT',
    queryParams: { velocityControlToken: token, addOnRealId: realId },
    service: services.CardDetails,
    body: { amountLimit },
  }).sendRequest();
