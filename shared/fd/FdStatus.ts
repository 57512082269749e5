import type { ViewStyle } from 'react-native';
import { onSessionEnd } from '../../core/session/endSession';
import { palette } from '../../ui/theme/palette';
import { DIMENSIONS } from '../../ui/theme/THEME';
import type { FontSize } from '../../ui/VynText';

const type = { DIAGONAL_ROUNDED_BTN: 'DIAGONAL_ROUNDED_BTN', ROUNDED_BTN: 'ROUNDED_BTN' } as const;
type FdBadgeType = keyof typeof type;

interface BadgeShape {
  fontSize: FontSize;
  containerStyle?: ViewStyle;
}

const corner = DIMENSIONS.BORDER_RADIUS_2;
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
  badge: string;
  style: { textColor: string; backgroundColor: string };
}

const badgeColours = (textColor: string, backgroundColor: string) => ({ textColor, backgroundColor });

const living: StatusTexts = {
  header: 'Your fixed deposit',
  subTitle: 'It stands behind your card and earns interest',
  badge: 'Active',
  style: badgeColours(palette.green, palette.greenTint),
};
const statuses: Partial<Record<string, StatusTexts>> = {
  PENDING: {
    header: 'Your deposit is on its way',
    subTitle: 'We have your money and are opening the deposit',
    badge: 'Pending',
    style: badgeColours(palette.amber, palette.amberTint),
  },
  FAILED: {
    header: 'Your deposit was not opened',
    subTitle: 'The money returns to your account within 5 working days',
    badge: 'Failed',
    style: badgeColours(palette.red, palette.redTint),
  },
};

let status: string | null = null;
onSessionEnd(() => {
  status = null;
});

/** How far the deposit behind the card is. Every construction answers for the same one. */
export class FdStatus {
  readonly uiData = {
    type,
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
    const { header, subTitle } = this.texts();
    return { header, subTitle };
  }

  getStatusBtn(badgeType: FdBadgeType) {
    const { badge, style } = this.texts();
    return { text: badge, style, ...this.uiData.getStyle(badgeType) };
  }

  private texts(): StatusTexts {
    return statuses[status ?? ''] ?? living;
  }
}
