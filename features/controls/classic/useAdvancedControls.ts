import { useState } from 'react';
import { tellFailure } from '../../../core/errors/tellFailure';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { toast } from '../../../platform/toast';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import { cardChanges } from '../cardChanges';
import type { Channel } from '../channels';
import { type Domain, NO_AMOUNT } from '../limits';
import { CardControlsState } from './CardControlsState';
import { putLimits } from './perTransactionLimit';

const pageName = 'AdvancedControls';
const wrong = 'Something went wrong';

interface EditedLimit {
  channel: Channel;
  /** As it is typed. */
  amount: string;
}

/** A channel without a limit of its own has the one of every payment. Null until they were read. */
export const limitOf = (domain: Domain, { stem }: Channel): number | null => {
  const limits: Record<string, number | null> =
    CardControlsState.transactionLimits[`${domain}TransactionLimits`];
  return limits[`${stem}Limit`] ?? CardControlsState.perTransactionLimit[0];
};

/** Changes the limit of a channel, and whether a little over the credit limit is approved. */
export function useAdvancedControls(domain: Domain) {
  const [edited, setEdited] = useState<EditedLimit | null>(null);
  const [isBusy, setIsBusy] = useState(false);

  const edit = (channel: Channel) => {
    EventLogger.actionEvent({ pageName, action: 'LimitKeyTapped', selectedLimit: `${channel.stem}Limit` });
    // A channel can't have more than every payment.
    const most = CardControlsState.perTransactionLimit[0] ?? Number.POSITIVE_INFINITY;
    setEdited({ channel, amount: String(Math.min(limitOf(domain, channel) ?? 0, most)) });
  };

  const updateLimit = async () => {
    const amount = Number(edited?.amount);
    if (!edited) return;
    if (!amount) return toast.show(NO_AMOUNT, 'short');
    setIsBusy(true);
    try {
      await putLimits({
        transactionLimits: {
          [`${domain}TransactionLimits`]: { [`${edited.channel.stem}Limit`]: amount },
        },
      });
      EventLogger.actionEvent({ pageName, action: 'LimitUpdated' });
    } catch (error) {
      sendErrorToFirebase(`Error in updateLimit in AdvancedControls, ${error}`);
      EventLogger.actionEvent({ pageName, action: 'LimitUpdationFailed' });
      tellFailure(error, {}, wrong);
    }
    setIsBusy(false);
    setEdited(null);
  };

  const updateOverLimit = async (allowOverLimit: boolean) => {
    const controls = new CardDetailsList().getPrimaryCardDetails()?.controls;
    if (!controls?.authToken) return toast.show(wrong, 'short');
    setIsBusy(true);
    try {
      await controls.setControlsV2({ generic: { allowOverLimit } });
      cardChanges.emitEvent('overLimit', allowOverLimit);
    } catch (error) {
      tellFailure(error, { 400: wrong }, 'Service Unavailable');
    }
    setIsBusy(false);
  };

  return { edited, setEdited, isBusy, edit, updateLimit, updateOverLimit };
}
