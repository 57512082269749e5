/*
 * Turns a change that the customer asked for into the texts, icon and button of the confirmation
 * sheet. `confirmationOf` deals with the card lock and Swipe to Pay first, because they have their
 * own texts, and builds the others from a name, the region and the current value.
 */
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { type Channel, channels } from '../channels';
import { lockTexts, nameOf } from '../questionTexts';
import type { SwitchState } from '../swipeSwitch';

export type Control = Channel['allows'] | 'allowInternational' | 'lock' | 'swipeToPay' | 'advancedControl';

interface Confirmation {
  /** Name of an icon in `ui/icons/ControlIconSvg.tsx`. */
  icon: string;
  header: string;
  subheader: string;
  button: string;
  /**
   * If true, the sheet adds that the change is temporary. Locking the card leaves this undefined.
   */
  isTemporary?: boolean;
}

interface Change {
  current: Control;
  /** Network of the card that will be changed. */
  network?: CardNetwork;
  /**
   * Value before the change, so true leads to the question about switching off. For "lock", true
   * means that the card is unlocked.
   */
  status: boolean;
  /**
   * Replaces `status` if `current` is "swipeToPay". Otherwise it is ignored.
   */
  swipeToPayStatus?: SwitchState | null;
  isDomestic: boolean;
}

function cardLock(isOn: boolean, network?: CardNetwork): Confirmation {
  // `isOn` is the opposite of `isLocked`, so a `status` of false gives the "Unlock" texts.
  const { icon, title, subTitle, confirm } = lockTexts({ network, isLocked: !isOn });
  return { icon, header: title, subheader: subTitle, button: confirm };
}

const swipeToPay = (isOn: boolean): Confirmation =>
  isOn
    ? {
        icon: 'SwipeToPay',
        header: 'Are you sure you want to deactivate Swipe to Pay?',
        subheader:
          'This will disable payment authentication with a simple swipe. OTP option will be available for you as alternative.',
        button: 'Deactivate',
        isTemporary: true,
      }
    : {
        icon: 'SwipeToPay',
        header: 'Activate Swipe to Pay',
        subheader:
          "Don't wait for OTPs, activate Swipe to Pay & authenticate your payments with just a swipe.\n\n You can anytime opt for OTP while making a payment.",
        button: 'Reactivate',
      };

/**
 * Names and icons for the two controls that are not looked up in `channels`.
 */
const others = {
  allowInternational: { id: 'Ecom', use: 'payments' },
  advancedControl: { id: 'QuorvelStatus', use: 'advanced controls' },
};

export function confirmationOf({
  current,
  network,
  status,
  swipeToPayStatus,
  isDomestic,
}: Change): Confirmation {
  if (current === 'lock') return cardLock(status, network);
  if (current === 'swipeToPay') return swipeToPay(swipeToPayStatus === 'ENABLED');
  const { id, use } =
    current === 'allowInternational' || current === 'advancedControl' ? others[current] : channelBy(current);
  // For `allowEcom` with `isDomestic` true, this is "domestic online payments".
  const what = `${isDomestic ? 'domestic' : 'international'} ${use}`;
  return status
    ? {
        icon: id,
        header: `Are you sure you want to deactivate ${what}?`,
        subheader: `We will decline ${what} with ${nameOf(network)}.`,
        button: 'Deactivate',
        isTemporary: true,
      }
    : {
        icon: id,
        header: `Reactivate ${what}`,
        subheader: `We will approve ${what} with ${nameOf(network)} again.`,
        button: 'Reactivate',
      };
}

/**
 * `find` can return undefined. The first channel then serves as a fallback, so the caller can
 * always read `id` and `use`.
 */
const channelBy = (flag: Channel['allows']) => channels.find(({ allows }) => allows === flag) ?? channels[0];
