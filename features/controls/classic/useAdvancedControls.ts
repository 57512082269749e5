import { useState } from 'react';
import { tellFailure } from '../../../core/errors/tellFailure';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { showToast } from '../../../core/logging/showToast';
import { useTask } from '../../../core/navigation/useTask';
import type { Channel } from '../../../shared/card/controls/channels';
import { checkLimit, type Domain } from '../../../shared/card/controls/limits';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { limits } from '../../../shared/controls/cardReadings';
import { changeControls, changeLimits } from '../../../shared/controls/changeCard';
import { limitOf, limitOfEach } from './shownLimits';

const pageName = 'AdvancedControls';
const wrong = 'Something went wrong';

interface EditedLimit {
  channel: Channel;
  /** As it is typed. */
  amount: string;
}

/** A channel can't have more than every payment. */
const errorOf = (amount: string) => checkLimit(amount, { most: limitOfEach(limits.known() ?? {}) });

/** Changes the limit of a channel, and whether a little over the credit limit is approved. */
export function useAdvancedControls(domain: Domain) {
  const [edited, setEdited] = useState<EditedLimit | null>(null);
  const { isBusy, run } = useTask();

  const edit = (channel: Channel) => {
    EventLogger.actionEvent({ pageName, action: 'LimitKeyTapped', selectedLimit: `${channel.stem}Limit` });
    const known = limits.known() ?? {};
    const most = limitOfEach(known) ?? Number.POSITIVE_INFINITY;
    setEdited({ channel, amount: String(Math.min(limitOf(known, domain, channel) ?? 0, most)) });
  };

  const updateLimit = async () => {
    if (!edited) return;
    const { channel, amount } = edited;
    const fault = errorOf(amount);
    if (fault) return showToast(fault);
    await run(async () => {
      const { isInForce, error } = await changeLimits({
        transactionLimits: { [`${domain}TransactionLimits`]: { [`${channel.stem}Limit`]: Number(amount) } },
      });
      if (isInForce !== undefined) {
        const action = isInForce ? 'LimitUpdated' : 'LimitUpdationFailed';
        EventLogger.actionEvent({ pageName, action });
      }
      if (isInForce === false) {
        sendErrorToFirebase(`Error in updateLimit in AdvancedControls, ${error}`);
        tellFailure(error, {}, wrong);
      }
      setEdited(null);
    });
  };

  const updateOverLimit = async (allowOverLimit: boolean) => {
    const card = new CardDetailsList().getPrimaryCardDetails();
    if (!card?.controls.authToken) return showToast(wrong);
    await run(async () => {
      const flags = { generic: { allowOverLimit } };
      const { isInForce, error } = await changeControls(card, flags, () =>
        card.controls.setControlsV2(flags),
      );
      if (isInForce === false) tellFailure(error, { 400: wrong }, 'Service Unavailable');
    });
  };

  const error = edited?.amount ? errorOf(edited.amount) : '';
  return { edited, error, setEdited, isBusy, edit, updateLimit, updateOverLimit };
}
