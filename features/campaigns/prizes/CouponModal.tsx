/*
 * Shows a coupon's details in a sheet shaped like a ticket: picture, name and validity above the
 * perforation, and the ways to redeem it below. The lower half is built from optional sections,
 * which appear only if the coupon has a code, a link, a description or terms. `Validity` works out
 * the date label with the help of `hasExpired`. Opening the terms leaves the sheet through
 * `onLeave` before navigating, while closing it goes through `onClose`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { daysLeftFromCurrentDate, formatDate, localDay, parseDate } from '../../../core/helpers/dates';
import { serverTime } from '../../../core/helpers/serverTime';
import { openLink } from '../../../core/links/openLink';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Confetti } from '../../../ui/Confetti';
import { DashedLine } from '../../../ui/DashedLine';
import { Icon } from '../../../ui/icons/Icon';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CopyCode } from './CopyCode';
import { Perforation } from './Perforation';
import type { Prize } from './Prize';
import { PrizePicture } from './PrizePicture';

interface CouponModalProps {
  isVisible: boolean;
  onClose: () => void;
  /** Called when the customer opens the coupon's terms. The terms are on another page, so the sheet closes. */
  onLeave: () => void;
  data: Prize | null;
  /** True if the customer has won the coupon just now. */
  isNew?: boolean;
}

export function CouponModal({ isVisible, onClose, onLeave, data, isNew = false }: CouponModalProps) {
  const navigation = useNavigation();
  const coupon = useLastNonNull(data);
  // This return must stay below the hooks, because React requires the same hooks to run in the
  // same order on each render.
  if (!coupon) return null;
  // `terms` is a list even when there are none, so the code below tests its length with `> 0`. A
  // bare `terms.length &&` would yield the number 0, which React Native can't render outside a
  // text.
  const { imageUrl, stampName, stampDesc, couponCode, couponLink, terms } = coupon;
  // The sheet is told to close before the page changes, so that it doesn't stay over the terms.
  const openTerms = () => {
    onLeave();
    navigation.navigate('TermsAndConditions', { terms });
  };
  // For a new coupon, the suffix E6 adds an alpha channel to the colour: 230 / 255, or about 90%
  // opaque. This works only if `BACKDROP` is a hex colour with six digits.
  return (
    <ModalLayer
      isVisible={isVisible}
      onClose={onClose}
      label="Your coupon"
      backdropColor={isNew ? `${BACKDROP}E6` : BACKDROP}
      style={styles.middle}
    >
      <View style={styles.strip} />
      <View style={styles.card}>
        <View style={styles.head}>
          <PrizePicture url={imageUrl} width={90} height={90} />
          <View style={styles.names}>
            {stampName && (
              <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
                {stampName}
              </VynText>
            )}
            <Validity coupon={coupon} />
          </View>
        </View>
        <Perforation notch={24} ground={BACKDROP} />
        <ScrollView bounces={false} style={styles.lower} contentContainerStyle={styles.sections}>
          {couponCode && (
            <Section title="Redemption Code" hasMore>
              <CopyCode code={couponCode} />
            </Section>
          )}
          {couponLink && (
            <Section hasMore>
              <VynButton text="Redeem Now" width="100%" onPress={() => openLink(couponLink)} />
            </Section>
          )}
          {stampDesc && (
            <Section title="Redemption Info" hasMore={terms.length > 0}>
              <VynText textAlign="left" style={styles.text}>
                {stampDesc}
              </VynText>
            </Section>
          )}
          {terms.length > 0 && (
            <Touchable onPress={openTerms} style={styles.terms}>
              <VynText size="s" fontStyle="bold" textAlign="left" style={styles.grow}>
                Terms And Conditions
              </VynText>
              <Icon name="chevron-right" size={20} color={THEME.bg_button} />
            </Touchable>
          )}
        </ScrollView>
      </View>
      {isNew && <Confetti height={SCREEN_HEIGHT} style={styles.confetti} />}
    </ModalLayer>
  );
}

/**
 * Returns true if a coupon has expired. If `expiry` is a date without a time, the coupon is valid until the end of that
 * day.
 */
function hasExpired(expiry: string | number): boolean {
  // Text in this format is judged by whole days: with 0 days left the coupon is still valid, and
  // with -1 it has expired.
  const day = typeof expiry === 'string' ? parseDate(expiry, 'YYYY-MM-DD') : null;
  // Other values are exact moments, compared with `serverTime()`. The comparison is strict, so a
  // coupon is still valid at the very millisecond of its expiry.
  return day ? daysLeftFromCurrentDate(day) < 0 : serverTime() > new Date(expiry).getTime();
}

function Validity({ coupon: { couponExpiry } }: { coupon: Prize }) {
  // NaN stands in for a missing expiry and gives an invalid day. The label is then left out, as it
  // is for a date that can't be read. The separate check for undefined also narrows the type for
  // `hasExpired`.
  const day = localDay(couponExpiry ?? Number.NaN);
  if (couponExpiry === undefined || Number.isNaN(day.getTime())) return null;
  const isOver = hasExpired(couponExpiry);
  return (
    <View style={[styles.validity, isOver && styles.expired]}>
      <VynText size="xxs" color={isOver ? 'white' : 'black'}>
        {`${isOver ? 'Expired on' : 'Valid till'} ${formatDate(day, 'MMM DD, YYYY')}`}
      </VynText>
    </View>
  );
}

interface SectionProps {
  title?: string;
  /** True if another section follows. A dashed line then separates the two sections. */
  hasMore: boolean;
  children: React.ReactNode;
}

/**
 * The line belongs to the section above it, so a section that is left out takes its line with it.
 */
const Section = ({ title, hasMore, children }: SectionProps) => (
  <>
    {title && (
      <VynText size="s" fontStyle="bold" textAlign="left">
        {title}
      </VynText>
    )}
    {children}
    {hasMore && <DashedLine />}
  </>
);

/**
 * Used behind the sheet and for the notches of the perforation. The two must match, or the notches
 * no longer look like holes.
 */
const BACKDROP = THEME.bg_black;
/**
 * The strip is wider than the card, 0.825 against 0.8 of the screen width, so it sticks out by
 * 0.0125 on both sides. The card's `overflow` cuts off the outer halves of the notches. `lower`
 * may shrink, so when the card reaches its maximum height, the redemption part scrolls and the
 * head stays in view.
 */
const styles = StyleSheet.create({
  middle: { justifyContent: 'center', alignItems: 'center' },
  strip: {
    width: SCREEN_WIDTH * 0.825,
    height: 7,
    alignSelf: 'center',
    borderRadius: 4,
    backgroundColor: THEME.bg_button,
  },
  card: {
    width: SCREEN_WIDTH * 0.8,
    maxHeight: SCREEN_HEIGHT * 0.8,
    alignSelf: 'center',
    overflow: 'hidden',
    borderBottomLeftRadius: DIMENSIONS.BORDER_RADIUS_3,
    borderBottomRightRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
  },
  names: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.s },
  validity: {
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 8,
    backgroundColor: '#fcf6e7',
  },
  expired: { backgroundColor: '#000' },
  lower: { flexGrow: 0, flexShrink: 1 },
  sections: { gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r },
  text: { lineHeight: 21 },
  terms: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  grow: { flex: 1 },
  confetti: { top: 0 },
});
