import { useEffect, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { makeChange } from '../../../core/requests/makeChange';
import {
  type FamilyControl,
  type FamilyControls,
  familyAuthControlDetails,
} from '../../../shared/card/controls/familyControls';
import { useNewest } from '../../../ui/forms/useNewest';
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
  /** A change is on its way. */
  isLoading: boolean;
}

interface ControlsState {
  locks?: FamilyControls;
  limit?: MonthlyLimit;
  /** What the limit is now couldn't be read; the same for everything. */
  isLimitUnread: boolean;
  hasFailed: boolean;
  /** Whose change is on its way. */
  changing: readonly FamilyControl[];
}

const titles = {
  allowInternational: 'International Usage',
  allowEcom: 'Online Transactions',
  allowContactless: 'Contactless Payments',
  /** The whole card. */
  allowDebit: 'Quorvel Status',
} satisfies Record<FamilyControl, string>;

function controlsOf({ locks, changing }: ControlsState): TransactionControl[] {
  if (!locks) return [];
  return Object.entries(titles).map(([name, title]) => {
    const allowKeyName = name as FamilyControl; // The titles are by them.
    return {
      title,
      allowKeyName,
      isLockedByParent: locks[familyAuthControlDetails[allowKeyName].key],
      isLoading: changing.includes(allowKeyName),
    };
  });
}

const report = (funcName: string, error: unknown, userText?: string) => {
  if (!isSessionExpired(error))
    sendErrorToFirebase(`Error at ${funcName}() in useControlsServices | error :: ${error}`, userText);
};

/** What a member's card may do, as its primary card holder sees and sets it. `realId` names the member. */
export function useControlsServices(realId: string, pageName: string) {
  const [state, setState] = useState<ControlsState>({
    isLimitUnread: false,
    hasFailed: false,
    changing: [],
  });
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
    change(({ changing }) => ({ changing: [...changing, allowKeyName] }));
    EventLogger.actionEvent({
      ...{ action: 'FamilyToggleControl', pageName, familyMemberRealId: realId },
      ...{ toggleType: title, from: isLockedByParent, to: !isLockedByParent },
    });
    const token = state.locks?.parentAuthControlToken;
    const outcome = await makeChange(
      () => toggleLock(allowKeyName, { token, isLockedByParent }),
      () => getLocks(realId),
    );
    if (outcome.is === 'refused')
      report('handleTransactionControlToggleForFamily', outcome.error, 'Error occured.');
    const { key } = familyAuthControlDetails[allowKeyName];
    const holds = outcome.is === 'unknown' ? outcome.holds : undefined;
    const isLocked = outcome.is === 'made' ? !isLockedByParent : (holds?.[key] ?? isLockedByParent);
    change((now) => ({
      locks: now.locks && { ...now.locks, [key]: isLocked },
      // The company may have done it, and doesn't say.
      hasFailed: now.hasFailed || (outcome.is === 'unknown' && !holds),
      changing: now.changing.filter((each) => each !== allowKeyName),
    }));
  }

  async function changeLimit(setValue: number): Promise<void> {
    const { limit } = state;
    if (!limit) return;
    EventLogger.actionEvent({
      ...{ action: 'ChangeLimitControl', pageName, familyMemberRealId: realId, setUnlocked: true },
      ...{ limitControlType: 'Monthly Spends Limit', fromValue: limit.value, toValue: setValue },
    });
    const outcome = await makeChange(
      () => changeMonthlyLimit(realId, limit.token, setValue),
      () => getFamilyVelocityControls(realId),
    );
    if (outcome.is === 'made') change(() => ({ limit: { ...limit, value: setValue } }));
    else if (outcome.is === 'refused')
      report('handleChangeFamilyLimitControlsStatus', outcome.error, 'Service not available.');
    else if (outcome.holds) change(() => ({ limit: outcome.holds }));
    else change(() => ({ isLimitUnread: true }));
  }

  const refresh = useNewest(getData);
  useEffect(() => void refresh(), [refresh]);

  return { ...state, transactionControls: controlsOf(state), refresh, toggle, changeLimit };
}
