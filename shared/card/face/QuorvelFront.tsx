/*
 * Composes the front of the card from the background, logos, chip, symbols and names, which are
 * placed in percent of the card so that the picture scales with its container. Props win over the
 * session's values, which fill in whatever is left out. The font size can't be given in percent,
 * so the card is rendered once with invisible names, measured, and rendered again with the right
 * size.
 */
import { useState } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { getBankLogo, getBankLogoAspect } from '../../../ui/branding/getBankLogo';
import { getNetworkLogo } from '../../../ui/branding/getNetworkLogo';
import { FULL_SIZE } from '../../../ui/branding/WordMark';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CardGround } from './CardGround';
import { Chip, ContactlessMark, NpciMark } from './cardDrawings';
import { type CardMaterial, useCardMaterial } from './cardMaterial';
import { ProductLogo } from './ProductLogo';

/**
 * Width divided by height: a card 500 high is about 311 wide.
 */
export const CARD_ASPECT_RATIO = 0.6226193964254321;
const percent = (share: number): DimensionValue => `${share}%`;

interface QuorvelFrontProps {
  firstName?: string | null;
  lastName?: string | null;
  /** Network and bank that the card shows. By default those of the customer's card. */
  network?: CardNetwork | null;
  bankCode?: string | null;
  /** Hides the network's logo, for example because the network isn't known yet. */
  hideNetwork?: boolean;
  material?: CardMaterial;
  borderRadius?: number;
  borderColor?: string;
  /**
   * `borderColor` has no visible effect while this is 0, the default.
   */
  borderWidth?: number;
}

/** Picture of the card's front in portrait format. It fills the height of its container. */
export function QuorvelFront({
  firstName,
  lastName,
  network,
  bankCode: givenBank,
  hideNetwork = false,
  material,
  borderRadius = DIMENSIONS.BORDER_RADIUS_1,
  borderColor,
  borderWidth = 0,
}: QuorvelFrontProps) {
  /** Font size of the names, which depends on the card's height. 0 hides the names until the height is known. */
  const [fontSize, setFontSize] = useState(0);
  // The session hooks run even if props override their results, because React needs the same hooks
  // in the same order at each render.
  const ownBank = useSession((data) => data.bankCode);
  const bankCode = givenBank ?? ownBank;
  const ownNetwork = useSession((data) => data.network);
  const ownMaterial = useCardMaterial();
  // `??` lets both null and undefined fall back to the customer's own network.
  const isRupay = (network ?? ownNetwork) === 'RUPAY';
  const bankAspect = getBankLogoAspect(bankCode);

  // Null, undefined and empty names render nothing, so a missing first name lets the last name
  // move up.
  const name = (text?: string | null) =>
    text ? (
      <VynText
        fontStyle="semiBold"
        color="#C3CBDA"
        textAlign="left"
        numberOfLines={2}
        style={{ fontSize, opacity: fontSize ? 1 : 0 }}
      >
        {text.toUpperCase()}
      </VynText>
    ) : null;

  // The layout event also fires when the height changes, so the names keep 4% of the card's
  // height. The bank logo has a fixed width, so a wider aspect makes it flatter, and its top moves
  // down to compensate: aspect 3 gives 16%, aspect 5 gives 18%. On RuPay cards the contactless row
  // starts at 17% instead of 8% and also holds the NPCI symbol.
  return (
    <View
      testID="face"
      style={[styles.card, { borderRadius, borderColor, borderWidth }]}
      onLayout={({ nativeEvent }) => setFontSize(nativeEvent.layout.height * 0.04)}
    >
      <CardGround material={material ?? ownMaterial} />
      <View style={[styles.bank, { top: percent(13 + bankAspect), aspectRatio: bankAspect }]}>
        {bankCode && getBankLogo(bankCode, 'white', FULL_SIZE)}
      </View>
      <View style={styles.chip}>
        <Chip />
      </View>
      <View style={[styles.contactless, { top: percent(isRupay ? 17 : 8) }]}>
        {isRupay && (
          <View testID="npci" style={styles.npci}>
            <NpciMark />
          </View>
        )}
        <View style={styles.waves}>
          <ContactlessMark />
        </View>
      </View>
      <View style={styles.names}>
        {name(firstName)}
        {name(lastName)}
      </View>
      <View style={styles.product}>
        <ProductLogo />
      </View>
      {!hideNetwork && (
        <View style={styles.network}>{getNetworkLogo(FULL_SIZE, network, undefined, 'white')}</View>
      )}
    </View>
  );
}

/**
 * `overflow` cuts off the part of the product logo that sticks out on the right by 11%, and keeps
 * the background inside the rounded corners. The aspect ratios of `chip`, `npci`, `waves` and
 * `product` match the view boxes of their drawings, for example 30 / 20 = 1.5, so change both
 * together.
 */
const styles = StyleSheet.create({
  card: { height: '95%', aspectRatio: CARD_ASPECT_RATIO, overflow: 'hidden' },
  bank: { position: 'absolute', left: '6%', width: '40%' },
  chip: { position: 'absolute', top: '15%', left: '50.261939642543204%', height: '13%', aspectRatio: 1 },
  contactless: {
    position: 'absolute',
    right: '6%',
    height: '8%',
    flexDirection: 'row',
    alignItems: 'center',
  },
  npci: { height: '40%', aspectRatio: 1.5, marginRight: 3 },
  waves: { height: '100%', aspectRatio: 0.7890857653365099 },
  names: { position: 'absolute', top: '48%', left: '6%', right: '6%' },
  product: {
    position: 'absolute',
    right: '-11%',
    bottom: '2%',
    height: '25%',
    aspectRatio: 1.0752351097178683,
  },
  network: { position: 'absolute', left: '6%', bottom: '4%', width: '35%' },
});
