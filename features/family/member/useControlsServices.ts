import { useEffect, useState } from 'react';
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
import { useNewest } from '../../../ui/forms/useNewest';
import { getMoney } from '../../../ui/money/getMoney';
import {
  changeMonthlyLimit,
  getFamilyVelocityControls,
  getLocks,
  type MonthlyLimit,
  toggleLock,
} from './memberControls';

/** A switch that the primary card holder has on a member's card. */
export interface TransactionControl {
  title: string;
  allowKeyName: FamilyControl;
  isLockedByParent: boolean;
}

interface ControlsState {
  locks?: FamilyControls;
  limit?: MonthlyLimit;
  /** What the limit is now couldn't be read; the same for everything. */
  isLimitUnread: boolean;
  hasFailed: boolean;
}

const titles = {
  allowInternational: 'International Usage',
  allowEcom: 'Online Transactions',
  allowContactless: 'Contactless Payments',
  /** The whole card. */
  allowDebit: 'Quorvel Status',
} satisfies Record<FamilyControl, string>;

function controlsOf({ locks }: ControlsState): TransactionControl[] {
  if (!locks) return [];
  return Object.entries(titles).map(([name, title]) => {
    const allowKeyName = name as FamilyControl; // The titles are by them.
    return {
      title,
      allowKeyName,
      isLockedByParent: locks[familyAuthControlDetails[allowKeyName].key],
    };
  });
}

const report = (funcName: string, error: unknown, userText?: string) => {
  if (!isSessionExpired(error))
    sendErrorToFirebase(`Error at ${funcName}() in useControlsServices | error :: ${error}`, userText);
};

/** What a member's card may do, as its primary card holder sees and sets it. */
export function useControlsServices(
  { realId, firstName = 'This member' }: FamilyMember & { realId: string },
  pageName: string,
) {
  const [state, setState] = useState<ControlsState>({ isLimitUnread: false, hasFailed: false });
  /** Two changes can be on their way at once: each is laid over what is there by then. */
  const change = (update: (now: ControlsState) => Partial<ControlsState>) =>
    setState((now) => ({ ...now, ...update(now) }));

  async function getData(): Promise<void> {
    change(() => ({ hasFailed: false }));
    const limit = getFamilyVelocityControls(realId).then(
      (found) => ({ limit: found, isLimitUnread: false }),
      (error) => {
        report('getFamilyVelocityControls', error);
        return { isLimitUnread: true };
      },
    );
    try {
      const [locks, limits] = await Promise.all([getLocks(realId), limit]);
      change(() => ({ locks, ...limits }));
    } catch (error) {
      report('getData', error);
      change(() => ({ hasFailed: true }));
    }
  }

  async function toggle({ title, allowKeyName, isLockedByParent }: TransactionControl): Promise<void> {
    EventLogger.actionEvent({
      ...{ action: 'FamilyToggleControl', pageName, familyMemberRealId: realId },
      ...{ toggleType: title, from: isLockedByParent, to: !isLockedByParent },
    });
    const token = state.locks?.parentAuthControlToken;
    const { key } = familyAuthControlDetails[allowKeyName];
    const { isInForce, error } = await changeSetting({
      id: `${allowKeyName} of ${realId}`,
      send: () => toggleLock(allowKeyName, { token, isLockedByParent }),
      isInForce: async () => (await getLocks(realId))[key] === !isLockedByParent,
      note: () => change(({ locks }) => ({ locks: locks && { ...locks, [key]: !isLockedByParent } })),
      texts: {
        made: `${title} of ${firstName}’s card: ${isLockedByParent ? 'active' : 'inactive'}`,
        notMade: `${title} of ${firstName}’s card: not changed. Please try again.`,
      },
    });
    if (isInForce === false) report('handleTransactionControlToggleForFamily', error, 'Error occured.');
  }

  async function changeLimit(setValue: number): Promise<void> {
    const { limit } = state;
    if (!limit) return;
    EventLogger.actionEvent({
      ...{ action: 'ChangeLimitControl', pageName, familyMemberRealId: realId, setUnlocked: true },
      ...{ limitControlType: 'Monthly Spends Limit', fromValue: limit.value, toValue: setValue },
    });
    const { isInForce, error } = await changeSetting({
      id: `limit of ${realId}`,
      send: () => changeMonthlyLimit(realId, limit.token, setValue),
      isInForce: async () => (await getFamilyVelocityControls(realId))?.value === setValue,
      note: () => change(() => ({ limit: { ...limit, value: setValue } })),
      texts: {
        made: `${firstName}’s monthly limit is ${getMoney(setValue, true)} now`,
        notMade: `${firstName}’s monthly limit is as it was. Please try again.`,
      },
    });
    if (isInForce === false) report('handleChangeFamilyLimitControlsStatus', error, 'Service not available.');
  }

  const refresh = useNewest(getData);
  useEffect(() => void refresh(), [refresh]);

  return { ...state, transactionControls: controlsOf(state), refresh, toggle, changeLimit };
}
