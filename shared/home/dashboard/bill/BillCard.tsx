import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { tinted, VynButton, VynButtonTypes } from '../../../../ui/buttons/VynButton';
import { getMoney } from '../../../../ui/money/getMoney';
import { type Amount, moneyParts, readAmount } from '../../../../ui/money/moneyParts';
import { palette } from '../../../../ui/theme/palette';
import { DIMENSIONS, SHADOW, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { LineLoader } from '../LineLoader';

const tones = {
  good: { color: palette.green, backgroundColor: palette.greenTint },
  plain: { color: palette.blue, backgroundColor: palette.blueTint },
  soon: { color: palette.amber, backgroundColor: palette.amberTint },
  late: { color: palette.red, backgroundColor: palette.redTint },
};

export interface BillBadge {
  text: string;
  tone: keyof typeof tones;
}

interface BillCardProps {
  title: string;
  badge?: BillBadge;
  /** Amount that is shown in large digits. Undefined if there is no amount to show. */
  amount?: Amount;
  text?: string;
  onPress?: () => void;
  /** Buttons below the text, normally `BillButton`s. */
  children?: ReactNode;
  /** Called when the customer presses the link to the card statement. If undefined, the link is hidden. */
  onStatement?: () => void;
}

/** Card at the top of the home page, with the bill amount and the buttons to pay. */
export function BillCard({ title, badge, amount, text, onPress, children, onStatement }: BillCardProps) {
  const face = (
    <>
      <View style={styles.head}>
        <VynText fontStyle="medium" color={THEME.text_body_main} textAlign="left" style={styles.title}>
          {title}
        </VynText>
        {badge && (
          <View style={[styles.badge, { backgroundColor: tones[badge.tone].backgroundColor }]}>
            <VynText size="xxs" fontStyle="semiBold" color={tones[badge.tone].color}>
              {badge.text}
            </VynText>
          </View>
        )}
      </View>
      {amount !== undefined && amount !== null && <HeroAmount amount={amount} />}
      {text ? (
        <VynText size="xs" color={THEME.text_gray} textAlign="left" style={styles.text}>
          {text}
        </VynText>
      ) : null}
    </>
  );
  return (
    <View style={styles.card}>
      {onPress ? (
        <Touchable onPress={onPress} style={styles.face}>
          {face}
        </Touchable>
      ) : (
        <View style={styles.face}>{face}</View>
      )}
      {children ? <View style={styles.buttons}>{children}</View> : null}
      {onStatement && <UnderlineButton text="View statement" fontSize="xs" onPress={onStatement} />}
    </View>
  );
}

/**
 * Shows the bill amount in large digits, with smaller paise. Long amounts get a smaller font size, so that all digits
 * fit.
 */
function HeroAmount({ amount }: { amount: Amount }) {
  const value = readAmount(amount);
  // Shows "–" for an invalid amount, because "₹ 0" would tell the customer that there is nothing to pay.
  const { minus, whole, paise } = Number.isFinite(value) ? moneyParts(value) : UNKNOWN;
  const fontSize = whole.length > 9 ? 28 : 36;
  return (
    <View accessible accessibilityLabel={getMoney(value)} style={styles.amount}>
      <VynText fontStyle="bold" style={{ fontSize, lineHeight: fontSize * 1.25 }}>
        {`₹ ${minus}${whole}`}
      </VynText>
      <VynText fontStyle="bold" style={{ fontSize: fontSize / 2, lineHeight: fontSize * 0.9 }}>
        {paise && `.${paise}`}
      </VynText>
    </View>
  );
}
const UNKNOWN = { minus: '', whole: '–', paise: '' };

interface BillButtonProps {
  text: string;
  onPress: () => void;
  /** True for a narrower button, for example beside the main button. */
  isSecond?: boolean;
  /**
   * True if the customer doesn't need to press the button, for example because nothing is due. The button then has a
   * less prominent colour.
   */
  isQuiet?: boolean;
}

export const BillButton = ({ text, onPress, isSecond = false, isQuiet = isSecond }: BillButtonProps) => (
  <View style={{ flex: isSecond ? 4 : 5 }}>
    <VynButton
      type={VynButtonTypes.ACTIVE}
      text={text}
      width="100%"
      onPress={onPress}
      {...(isQuiet && tinted)}
    />
  </View>
);

export const BillCardLoader = () => (
  <View role="status" aria-busy accessibilityLabel="Loading your bill" style={[styles.card, styles.face]}>
    <LineLoader width={96} height={26} />
    <LineLoader width={190} height={45} />
    <LineLoader width={140} height={20} />
    <View style={styles.loadingButton}>
      <LineLoader width="100%" height={48} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    padding: DIMENSIONS.SPACING.m,
    gap: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_2,
  },
  face: { gap: DIMENSIONS.SPACING.s },
  head: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s, minHeight: 26 },
  title: { flex: 1 },
  amount: { flexDirection: 'row', alignItems: 'flex-start' },
  badge: { paddingHorizontal: 10, paddingVertical: 5, borderRadius: 13 },
  text: { lineHeight: 20 },
  // The loading placeholder is as high as a card with a bill, so that the content below doesn't move when the bill
  // appears.
  loadingButton: { marginTop: DIMENSIONS.SPACING.s },
  buttons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
});
