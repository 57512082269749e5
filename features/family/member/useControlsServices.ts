/*
 * Gives the family member page the controls of one member's card and the functions that change
 * them. The data comes from the memberControls query, which is shared per realId. toggle and
 * changeLimit send their change through changeSetting, which gets the query, a test for whether
 * the change is in force, and a note function that writes the new value into the cached data. The
 * returned controls are derived from that data, so a switch doesn't move on the tap itself.
 */
import { useCallback, useEffect } from 'react';
import { required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { changeSetting } from '../../../core/requests/changeSetting';
import {
  type FamilyControl,
  type FamilyControls,
  familyAuthControlDetails,
} from '../../../shared/controls/familyControls';
import type { FamilyMember } from '../../../shared/family/familyList';
import { getMoney } from '../../../ui/money/getMoney';
import { changeMonthlyLimit, memberControls, toggleLock } from './memberControls';

/** Payment type that the main card holder can block for a family member. */
export interface TransactionControl {
  title: string;
  allowKeyName: FamilyControl;
  isLockedByParent: boolean;
}

const titles = {
  allowInternational: 'International Usage',
  allowEcom: 'Online Transactions',
  allowContactless: 'Contactless Payments',
  /** Blocks or allows all payments with the card. */
  allowDebit: 'Quorvel Status',
} satisfies Record<FamilyControl, string>;

/**
 * Gives an empty list until the locks are loaded, and after that one entry per title, in the order
 * of `titles`.
 */
function controlsOf(locks: FamilyControls | undefined): TransactionControl[] {
  if (!locks) return [];
  return Object.entries(titles).map(([name, title]) => {
    // This cast is safe, because the keys of `titles` are the names of the controls.
    const allowKeyName = name as FamilyControl;
    return {
      title,
      allowKeyName,
      isLockedByParent: locks[familyAuthControlDetails[allowKeyName].key],
    };
  });
}

/**
 * An expired session is skipped, so it causes neither a log entry nor this error text.
 */
const report = (funcName: string, error: unknown, userText: string) => {
  if (!isSessionExpired(error))
    sendErrorToFirebase(`Error at ${funcName}() in useControlsServices | error :: ${error}`, userText);
};

export function useControlsServices(
  { realId, firstName = 'this member' }: FamilyMember & { realId: string },
  pageName: string,
) {
  const query = memberControls(realId);
  const { data, hasFailed } = query.useData();
  const { locks, limit, isLimitUnread } = data ?? {};

  async function toggle({ title, allowKeyName, isLockedByParent }: TransactionControl): Promise<void> {
    EventLogger.actionEvent({
      ...{ action: 'FamilyToggleControl', pageName, familyMemberRealId: realId },
      ...{ toggleType: title, from: isLockedByParent, to: !isLockedByParent },
    });
    const token = locks?.parentAuthControlToken;
    const { key } = familyAuthControlDetails[allowKeyName];
    const card = `${firstName}’s card`;
    const what = allowKeyName === 'allowDebit' ? card : `${title} on ${card}`;
    const { isInForce, error } = await changeSetting({
      id: `${allowKeyName} of ${realId}`,
      send: () => toggleLock(allowKeyName, { token, isLockedByParent }),
      query,
      // The target is the opposite of the tapped state: with isLockedByParent false, the change is
      // in force once the lock reads true.
      isInForce: (now) => now.locks[key] === !isLockedByParent,
      // Builds on the latest cached data, not on the data of this render, so a change made to
      // another lock in the meantime survives.
      note: () => query.updateData((now) => ({ ...now, locks: { ...now.locks, [key]: !isLockedByParent } })),
      texts: {
        made: `You have ${isLockedByParent ? 'activated' : 'deactivated'} ${what}`,
        notMade: `We couldn’t ${isLockedByParent ? 'activate' : 'deactivate'} ${what}. Please try again.`,
      },
    });
    // An outcome other than false, such as an unknown one, isn't reported here.
    if (isInForce === false) report('handleTransactionControlToggleForFamily', error, 'Error occurred.');
  }

  async function changeLimit(setValue: number): Promise<void> {
    // Without a limit there is no token that the request could name.
    if (!limit) return;
    EventLogger.actionEvent({
      ...{ action: 'ChangeLimitControl', pageName, familyMemberRealId: realId, setUnlocked: true },
      ...{ limitControlType: 'Monthly Spends Limit', fromValue: limit.value, toValue: setValue },
    });
    const { isInForce, error } = await changeSetting({
      id: `limit of ${realId}`,
      send: () => changeMonthlyLimit(realId, limit.token, setValue),
      query,
      // required throws if the limit is missing from the data, so an unread limit isn't taken for
      // a refused change.
      isInForce: (now) => required(now.limit, 'limit').value === setValue,
      note: () => query.updateData((now) => ({ ...now, limit: { ...limit, value: setValue } })),
      texts: {
        made: `You have changed ${firstName}’s monthly limit to ${getMoney(setValue, true)}`,
        notMade: `We couldn’t change ${firstName}’s monthly limit. Please try again.`,
      },
    });
    if (isInForce === false) report('handleChangeFamilyLimitControlsStatus', error, 'Service not available.');
  }

  // Invalidates first, because fetchIfNeeded could otherwise keep the cached data. memoize gives
  // the same query for the same realId, so the effect below runs on mount and when the member
  // changes, not on each render.
  const refresh = useCallback(() => {
    query.invalidate();
    query.fetchIfNeeded();
  }, [query]);
  useEffect(refresh, [refresh]);

  return {
    transactionControls: controlsOf(locks),
    limit,
    isLimitUnread,
    hasFailed,
    refresh,
    toggle,
    changeLimit,
  };
}
