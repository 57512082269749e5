import type { SettingOutcome } from '../../../../core/requests/changeSetting';
import type { CardDetails } from '../../../card/details/CardDetails';
import { type ControlRecord, controlsOfCard } from '../../CardControls';
import { changeControls, isLatestSwitchOn } from '../../changeCard';
import { nameOf } from '../../questionTexts';
import type { ControlResult, SwitchedOnControl } from './SwipeToPayState';
import { type Store, withOwnExpiry } from './steps';

/**
 * Changes controls of a card. If `isRetried` is true, a lost request is sent again. The timeout is short then, because
 * the customer can't close the approval sheet while it waits for the result.
 */
function setControls(card: CardDetails, controls: ControlRecord, isRetried = false): Promise<SettingOutcome> {
  const options = { hasOwn401: true, timeout: isRetried ? 8000 : undefined };
  const send = () => withOwnExpiry(controlsOfCard(card).setCardControls({ controls }, options));
  return changeControls(card, controls, send, isRetried);
}

/** Switches on the controls that block the purchase. `flags` is empty if only the card's lock blocks the purchase. */
export async function switchOnControls(
  { set }: Pick<Store, 'set'>,
  card: CardDetails,
  flags: ControlRecord,
): Promise<SettingOutcome> {
  const added: SwitchedOnControl = { card, flags, switching: setControls(card, flags) };
  if (Object.keys(flags).length > 0) set(({ switchedOn }) => ({ switchedOn: [...switchedOn, added] }));
  const outcome = await added.switching;
  if (outcome.error)
    set(({ switchedOn }) => ({ switchedOn: switchedOn.filter((control) => control !== added) }));
  return outcome;
}

/** Switches a control off again. Returns the result for the customer, or undefined if there is nothing to show. */
export async function switchOffAgain({
  card,
  flags,
  switching,
}: SwitchedOnControl): Promise<ControlResult | undefined> {
  const isStillOff = Boolean((await switching).error);
  // The control stays on if the customer has meanwhile switched it on in the card controls.
  if (isStillOff || !isLatestSwitchOn(card.network, flags)) return undefined;
  const off = Object.keys(flags).map((domain) => [domain, { allowEcom: false }]);
  const { isInForce, error } = await setControls(card, Object.fromEntries(off), true);
  const usage = `${flags.international ? 'International' : 'Online'} usage of ${nameOf(card.network)}`;
  if (isInForce) return { isOff: true, text: `${usage} is off again` };
  return error
    ? { isOff: false, text: `${usage} is still on. Please turn it off in card controls.` }
    : undefined;
}
