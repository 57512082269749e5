/*
 * Draws the back of a card: the ground with a strip, the number, the expiry date, the CVV and the
 * network's logo. The parts are placed by percentages, so they keep their places when the card's
 * size changes.
 */
import { StyleSheet, View } from 'react-native';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { CardGround } from '../../../shared/card/face/CardGround';
import type { CardMaterial } from '../../../shared/card/face/cardMaterial';
import { CARD_ASPECT_RATIO } from '../../../shared/card/face/QuorvelFront';
import { getNetworkLogo } from '../../../ui/branding/getNetworkLogo';
import { FULL_SIZE } from '../../../ui/branding/WordMark';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface CardBackProps {
  /** Card number with a line break after every four digits. */
  number: string;
  network: CardNetwork;
  expiry: string;
  cvv: string;
  /**
   * Dims the number and the details but still draws the texts passed in, so the caller decides
   * what stands there meanwhile.
   */
  isLoading?: boolean;
  material?: CardMaterial;
  borderRadius?: number;
}

export function CardBack({
  number,
  network,
  expiry,
  cvv,
  isLoading = false,
  material = 'PLASTIC',
  borderRadius = DIMENSIONS.BORDER_RADIUS_1,
}: CardBackProps) {
  // The number's label removes the line breaks and separates the digits: "1234\n5678" becomes "1 2
  // 3 4 5 6 7 8", which a screen reader reads digit by digit. For display, `trimEnd` removes the
  // break after the last group.
  return (
    <View style={[styles.card, { borderRadius }]} aria-busy={isLoading}>
      <CardGround material={material} />
      <View style={styles.strip} />
      <VynText
        size="l"
        fontStyle="semiBold"
        color="white"
        textAlign="left"
        accessibilityLabel={`Card number ${number.replace(/\s/g, '').split('').join(' ')}`}
        style={[styles.number, isLoading && styles.waiting]}
      >
        {number.trimEnd()}
      </VynText>
      <View style={[styles.details, isLoading && styles.waiting]}>
        <Detail label="Valid till" value={expiry} />
        <Detail label="CVV" value={cvv} />
      </View>
      <View style={styles.network}>{getNetworkLogo(FULL_SIZE, network, undefined, 'white')}</View>
    </View>
  );
}

/**
 * `accessible` joins both texts into one element, so a screen reader announces the label together
 * with its value.
 */
const Detail = ({ label, value }: { label: string; value: string }) => (
  <View accessible accessibilityLabel={`${label} ${value}`} style={styles.detail}>
    <VynText size="xxxs" color="#C3CBDA" textAlign="left">
      {label}
    </VynText>
    <VynText size="m" fontStyle="semiBold" color="white" textAlign="left">
      {value}
    </VynText>
  </View>
);

/**
 * The width follows from the height through the aspect ratio. The strip runs from top to bottom
 * and covers 76% to 91% of the width, clear of the logo, which ends at 34%. Hidden overflow cuts
 * the ground and the strip off at the rounded corners.
 */
const styles = StyleSheet.create({
  card: { height: '95%', aspectRatio: CARD_ASPECT_RATIO, overflow: 'hidden' },
  strip: {
    position: 'absolute',
    right: '9%',
    top: 0,
    bottom: 0,
    width: '15%',
    backgroundColor: '#000000',
  },
  number: { position: 'absolute', left: '10%', top: '9%', letterSpacing: 3, lineHeight: 30 },
  details: {
    position: 'absolute',
    left: '10%',
    top: '60%',
    flexDirection: 'row',
    gap: DIMENSIONS.SPACING.r,
  },
  detail: { gap: 2 },
  network: { position: 'absolute', left: '10%', bottom: '5%', width: '24%' },
  waiting: { opacity: 0.55 },
});
