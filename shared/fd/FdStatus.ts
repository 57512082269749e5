/*
 * Turns the status of a deposit into banner texts, badge colours and a badge shape. `FdStatus`
 * keeps the current status in a variable of this module, which `setStatus` writes and the getters
 * read at the moment of the call. Nothing tells components about a change, so they see a new
 * status only when they call a getter again. `depositTexts` works without the stored status.
 */
import type { ViewStyle } from 'react-native';
import { onSessionEnd } from '../../core/session/endSession';
import { palette } from '../../ui/theme/palette';
import { DIMENSIONS } from '../../ui/theme/THEME';
import type { FontSize } from '../../ui/VynText';

/**
 * Each key equals its value, so the union of the keys, `FdBadgeType`, also describes the values.
 */
const type = { DIAGONAL_ROUNDED_BTN: 'DIAGONAL_ROUNDED_BTN', ROUNDED_BTN: 'ROUNDED_BTN' } as const;
type FdBadgeType = keyof typeof type;

interface BadgeShape {
  fontSize: FontSize;
  containerStyle?: ViewStyle;
}

const corner = DIMENSIONS.BORDER_RADIUS_2;
/**
 * The diagonal badge sits in the top right corner of its parent and rounds only two opposite
 * corners. The other badge stays in the normal layout and rounds all four.
 */
const shapes: Record<FdBadgeType, BadgeShape> = {
  DIAGONAL_ROUNDED_BTN: {
    fontSize: 'xxs',
    containerStyle: {
      position: 'absolute',
      top: 0,
      right: 0,
      borderBottomLeftRadius: corner,
      borderTopRightRadius: corner,
    },
  },
  ROUNDED_BTN: { fontSize: 'xxs', containerStyle: { borderRadius: corner } },
};

interface StatusTexts {
  header: string;
  subTitle: string;
  /** Text about the next step, or about what the customer can do. */
  next: string;
  badge: string;
  style: { textColor: string; backgroundColor: string };
  /** True if this status is a success, false if it is a failure, null if the result isn't known yet. */
  isGood: boolean | null;
}

const badgeColours = (textColor: string, backgroundColor: string) => ({ textColor, backgroundColor });
/**
 * These groups are spread into the texts below, so that the colours and `isGood` of a status
 * always change together.
 */
const good = { style: badgeColours(palette.green, palette.greenTint), isGood: true };
const open = { style: badgeColours(palette.amber, palette.amberTint), isGood: null };
const bad = { style: badgeColours(palette.red, palette.redTint), isGood: false };

const living: StatusTexts = {
  header: 'Your fixed deposit',
  subTitle: 'Your FD is the security for your card and earns interest',
  next: 'You don’t need to do anything. You can see your FD on the card page.',
  badge: 'Active',
  ...good,
};
/**
 * Used for every status without an entry in `statuses`. The lookup is case-sensitive, so "success"
 * ends up here, while "SUCCESS" gives the texts of an active deposit.
 */
const unclear: StatusTexts = {
  header: 'Your fixed deposit',
  subTitle: 'We’re checking the status of your FD',
  next: 'Your money is safe. Please check again later.',
  badge: 'Checking status',
  ...open,
};
const statuses: Readonly<Record<string, StatusTexts>> = {
  SUCCESS: living,
  PENDING: {
    header: 'Your fixed deposit is being opened',
    subTitle: 'We’ve received your payment',
    next: 'This takes 1-2 working days. We’ll tell you when your FD is ready.',
    badge: 'Pending',
    ...open,
  },
  FAILED: {
    header: 'Your fixed deposit was not opened',
    subTitle: 'You’ll get a refund in your bank account within 5 working days',
    next: 'Your card and credit limit have not changed.',
    badge: 'Failed',
    ...bad,
  },
  REFUND_IN_PROGRESS: {
    header: 'You’ll get a refund',
    subTitle: 'We couldn’t open your fixed deposit. Your refund is on its way to your bank account.',
    next: 'You’ll get the refund within 5 working days. After that, you can open an FD again.',
    badge: 'Refund on its way',
    ...open,
  },
  REFUNDED: {
    header: 'Refund completed',
    subTitle: 'We couldn’t open your fixed deposit. Your money has been refunded to your bank account.',
    next: 'You can now open an FD again.',
    badge: 'Refunded',
    ...open,
  },
};

/** Returns the texts for a deposit's status. The status `null` means that the deposit is active. */
export function depositTexts(status: string | null): StatusTexts {
  if (status === null) return living;
  // `Object.hasOwn` ignores inherited properties. With a plain lookup, a status such as
  // "constructor" would return a function instead of texts.
  return Object.hasOwn(statuses, status) ? statuses[status] : unclear;
}

let status: string | null = null;
// Runs once, when the module loads. Without the reset, the status would stay in memory and show up
// in the next session. After it, the getters return the texts of an active deposit until
// `setStatus` is called.
onSessionEnd(() => {
  status = null;
});

/** Stores the status of the deposit that secures the card. All instances share one status. */
export class FdStatus {
  readonly uiData = {
    type,
    // Accepts any string, and an unknown type gets the shape of `ROUNDED_BTN`. The result is the
    // shared object from `shapes`, so callers must not change it.
    getStyle: (badgeType: string): BadgeShape =>
      shapes[badgeType === type.DIAGONAL_ROUNDED_BTN ? badgeType : type.ROUNDED_BTN],
  };

  setStatus(text: string | null): void {
    status = text;
  }

  getStatus(): string | null {
    return status;
  }

  getBannerUi(): { header: string; subTitle: string } {
    const { header, subTitle } = depositTexts(status);
    return { header, subTitle };
  }

  /**
   * Combines text, colours and shape in one flat object. The colours are in `style` and the layout
   * is in `containerStyle`, so the spread overwrites nothing.
   */
  getStatusBtn(badgeType: FdBadgeType) {
    const { badge, style } = depositTexts(status);
    return { text: badge, style, ...this.uiData.getStyle(badgeType) };
  }
}
