/*
 * Holds the state behind editing one channel limit at a time and switching over-limit purchases.
 * `edit` opens a channel with a prefilled amount, the returned `error` follows the typing, and
 * `updateLimit` checks the amount once more before sending it. Both updates go through the same
 * `run`, which `isBusy` belongs to. Limits come from the `limits` query at the moment of each
 * call, not from a copy kept here.
 */
import { useState } from 'react';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { wholeRupeesOf } from '../../../core/helpers/money';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { showToast } from '../../../core/logging/showToast';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { controlsOfCard } from '../../../shared/controls/CardControls';
import { limits } from '../../../shared/controls/cardQueries';
import { changeLimits, changeOverLimit } from '../../../shared/controls/changeCard';
import type { Channel } from '../../../shared/controls/channels';
import { checkLimit, type Domain } from '../../../shared/controls/limits';
import { useSheetChange } from '../../../ui/sheets/useSheetChange';
import { limitOf, limitOfEach } from './shownLimits';

const pageName = 'AdvancedControls';
const wrong = 'Something went wrong';

interface EditedLimit {
  channel: Channel;
  /** Amount as typed by the customer. */
  amount: string;
}

/** Validates the limit of a payment channel, which can't be higher than the per transaction limit. */
const errorOf = (amount: string) =>
  checkLimit(wholeRupeesOf(amount), { most: limitOfEach(limits.getData() ?? {}) });

/** Changes the limits of payment channels, and the switch for purchases above the credit limit. */
export function useAdvancedControls(domain: Domain) {
  // Null means that no channel is being edited; `updateLimit` then does nothing and `error` is
  // empty.
  const [edited, setEdited] = useState<EditedLimit | null>(null);
  const { isBusy, run, forget } = useSheetChange();

  const edit = (channel: Channel) => {
    EventLogger.actionEvent({ pageName, action: 'LimitKeyTapped', selectedLimit: `${channel.stem}Limit` });
    const known = limits.getData() ?? {};
    // An unknown maximum must not cap the amount, hence infinity.
    const most = limitOfEach(known) ?? Number.POSITIVE_INFINITY;
    // A channel limit above the per transaction limit is cut down to it: 80000 with a maximum of
    // 50000 prefills "50000". If no limit is known, the result is 0, which `||` turns into an
    // empty field.
    setEdited({ channel, amount: String(Math.min(limitOf(known, domain, channel) ?? 0, most) || '') });
  };

  const updateLimit = async () => {
    if (!edited) return;
    const { channel, amount } = edited;
    // An empty amount gets no `error` while typing, so this is the first check it goes through.
    // The same `wholeRupeesOf` conversion is used for the request, so the number checked is the
    // number sent.
    const fault = errorOf(amount);
    if (fault) return showToast(fault);
    const isAwaited = await run(async () => {
      const { isInForce, error } = await changeLimits({
        transactionLimits: {
          [`${domain}TransactionLimits`]: { [`${channel.stem}Limit`]: Number(wholeRupeesOf(amount)) },
        },
      });
      // Undefined means that the outcome is unknown. It is logged neither as updated nor as
      // failed, and no error toast appears.
      if (isInForce !== undefined) {
        const action = isInForce ? 'LimitUpdated' : 'LimitUpdationFailed';
        EventLogger.actionEvent({ pageName, action });
      }
      if (isInForce === false) {
        sendErrorToFirebase(`Error in updateLimit in AdvancedControls, ${error}`);
        showErrorToast(error, {}, wrong);
      }
    });
    if (isAwaited) setEdited(null);
  };

  const updateOverLimit = async (allowOverLimit: boolean) => {
    const card = new CardDetailsList().getPrimaryCardDetails();
    // Without a primary card or its `authToken`, the change ends here with a toast and no request.
    if (!card || !controlsOfCard(card).authToken) return showToast(wrong);
    await run(async () => {
      const { isInForce, error } = await changeOverLimit(allowOverLimit, () =>
        controlsOfCard(card).setControlsV2({ generic: { allowOverLimit } }),
      );
      if (isInForce === false) showErrorToast(error, { 400: wrong }, 'Service Unavailable');
    });
  };

  const close = () => {
    forget();
    setEdited(null);
  };
  // Computed on each render, so it also follows limits that arrive or change while the customer is
  // typing, as soon as the hook renders again.
  const error = edited?.amount ? errorOf(edited.amount) : '';
  return { edited, error, setEdited, close, isBusy, edit, updateLimit, updateOverLimit };
}
