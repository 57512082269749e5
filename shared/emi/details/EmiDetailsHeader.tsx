/*
 * Draws the top of a details page: a tile with the picture, name, instalment and progress of an
 * EMI, on a dark ground that changes to a white sheet. The tile is an SVG outline with ordinary
 * views laid over it. Outline and styles share measures derived from the screen width, so a change
 * to one of them moves both. The status determines the label and also the color of the label and
 * the progress bar.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { CategoryIcon } from '../../../ui/categories/CategoryIcon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type Emi, postedShare } from '../Emi';
import { EmiProgress } from '../EmiProgress';
import { EMI_STATUS_LABELS, statusColour } from '../emiStatus';

/** Background color behind the tile with the EMI. */
export const EMI_DETAILS_GROUND = '#0c161b';

/**
 * On a screen 400 wide, W is 360, H about 211.8, dx 36 and dy about 21.2.
 */
const W = SCREEN_WIDTH * 0.9;
const H = W / 1.7;
const dx = W / 10;
/**
 * Also used horizontally in the outline, so that each cut corner has equal sides and runs at 45
 * degrees.
 */
const dy = H / 10;

/** SVG path of the tile, with cut corners and a tab at the top left. */
const outline = [
  `M0 ${dy}L${dy} 0H${3 * dx}`,
  `C${4 * dx} 0 ${4 * dx} ${1.5 * dy} ${5 * dx} ${1.5 * dy}`,
  `H${W - dy}L${W} ${2.5 * dy}V${9 * dy}L${W - dy} ${H}H${dy}L0 ${9 * dy}Z`,
].join('');

interface EmiDetailsHeaderProps {
  data: Emi;
  /** Noun after the status, for example "loan" in "Ongoing loan". */
  kind?: string;
  /** Title of the tile. By default, the merchant's name. */
  name?: string;
  /**
   * Replaces the category icon. Null and undefined both keep the icon.
   */
  picture?: ReactNode;
}

export function EmiDetailsHeader({ data, kind = 'EMI', name, picture }: EmiDetailsHeaderProps) {
  const { status, instalmentAmount, loanReferenceNumStr, metadata } = data;
  const color = statusColour(status);
  // A status without a label leaves the text empty, so that `kind` doesn't appear on its own.
  const label = EMI_STATUS_LABELS[status];
  // The SVG is 4 larger than the tile on each side, and its view box starts at -4. This leaves
  // room for the half of the stroke that lies outside the path. The `outline` style moves the SVG
  // back by the same 4, so these numbers must change together.
  return (
    <View style={styles.ground}>
      <View style={styles.band} />
      <View style={styles.card}>
        <Svg
          width={W + 8}
          height={H + 8}
          viewBox={`-4 -4 ${W + 8} ${H + 8}`}
          fill="none"
          style={styles.outline}
        >
          <Path d={outline} fill={THEME.bg_white} stroke={THEME.bg_less_prone} strokeWidth={2} />
        </Svg>
        <View style={styles.upper}>
          {picture ?? (
            <CategoryIcon
              isSquare
              imageSizeType="big"
              category={metadata.category}
              merchantLogo={metadata.merchantLogo}
            />
          )}
        </View>
        <View style={styles.lower}>
          <View style={styles.row}>
            <View style={styles.name}>
              <VynText size="r" fontStyle="bold" textAlign="left" numberOfLines={1}>
                {name ?? metadata.merchantName}
              </VynText>
              <VynText size="xxxs" color="inactive" textAlign="left" numberOfLines={1}>
                {`Ref Number : ${loanReferenceNumStr}`}
              </VynText>
            </View>
            <VynText size="xs" fontStyle="semiBold" color={THEME.dark_grey}>
              EMI/mo
            </VynText>
          </View>
          <View style={styles.row}>
            <VynText size="xxs" fontStyle="semiBold" color={color}>
              {label ? `${label} ${kind}` : ''}
            </VynText>
            <MoneyComp amount={instalmentAmount} size="m" />
          </View>
          <VynText size="xxxs" textAlign="right">
            (+ applicable taxes)
          </VynText>
        </View>
        <View style={styles.strip}>
          <EmiProgress share={postedShare(data)} color={color} style={styles.track} />
        </View>
      </View>
      <View style={styles.sheet} />
    </View>
  );
}

/**
 * The sheet comes after the card and is pulled up by a third of its height, so the card needs its
 * `zIndex` to stay in front. With H at 211.8, the sheet starts 70.6 above the card's lower edge
 * and ends 29.4 below it. The strip clips the square track to its own rounded corners.
 */
const styles = StyleSheet.create({
  ground: { alignItems: 'center', backgroundColor: EMI_DETAILS_GROUND },
  band: { height: H / 10 },
  card: { width: W, height: H, zIndex: 1 },
  outline: { position: 'absolute', left: -4, top: -4 },
  upper: {
    flex: 0.85,
    width: '85%',
    alignSelf: 'center',
    justifyContent: 'center',
    alignItems: 'flex-start',
  },
  lower: { flex: 1.15, width: '85%', alignSelf: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  name: { flex: 1 },
  strip: {
    position: 'absolute',
    bottom: 4,
    width: '96%',
    height: dy,
    alignSelf: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderBottomLeftRadius: dy,
    borderBottomRightRadius: dy,
  },
  track: { height: dy / 2, borderRadius: 0 },
  // White background of the page. It begins behind the lower third of the tile that shows the EMI.
  sheet: {
    width: '100%',
    height: 100,
    marginTop: -H / 3,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: THEME.bg_white,
  },
});
