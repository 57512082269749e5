/*
 * Shows an offer with its title above a tinted box, which holds the description, an info button
 * and a drawing of a person. A line about the terms follows below. The info button and the terms
 * link call the same `pressAction` without arguments, so the parent can't tell which of them was
 * pressed.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icons/Icon';
import { palette } from '../../../../ui/theme/palette';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import type { CardProps } from '../CardProps';

/**
 * Both texts are optional. The box, the drawing and the line about the terms appear even if they
 * are missing.
 */
interface FeaturedOffer {
  title?: string;
  description?: string;
}

export const FeaturedOfferCard = ({ data, pressAction }: CardProps<FeaturedOffer>) => (
  <View style={styles.card}>
    <VynText size="s" fontStyle="semiBold" textAlign="left">
      {data.title}
    </VynText>
    <View style={styles.box}>
      <Touchable label="About this offer" hitSlop={10} onPress={pressAction} style={styles.info}>
        <Icon name="info" size={24} color={THEME.text_blue} />
      </Touchable>
      <VynText size="m" fontStyle="semiBold" textAlign="left" style={styles.description}>
        {data.description}
      </VynText>
      <View style={styles.person}>
        <PersonPicture />
      </View>
    </View>
    <View style={styles.terms}>
      <VynText size="xxs" color={THEME.text_body_main}>
        {'By clicking below, I agree '}
      </VynText>
      <Touchable role="link" hitSlop={14} onPress={pressAction}>
        <VynText size="xxs" color="primary" underline>
          Terms & Conditions
        </VynText>
      </Touchable>
    </View>
  </View>
);

/**
 * The grid of 90 units matches the size of 90, so coordinates equal pixels. Later shapes cover
 * earlier ones: the hair goes over the head, and the blue card over the raised hand. The card is
 * turned by -12 degrees around its own centre (73, 36), and the gold stripe has the same slope
 * because it is drawn separately; change both together.
 */
const PersonPicture = () => (
  <Svg width={90} height={90} viewBox="0 0 90 90" fill="none">
    <Path d="M14 90C14 66 24 54 42 54S70 66 70 90Z" fill={palette.deepBlue} />
    <Path d="M36 46H48V58Q42 64 36 58Z" fill="#C98A5E" />
    <Circle cx={42} cy={36} r={14} fill="#D99B6C" />
    <Path
      d="M27 36C25 20 36 16 44 18 54 18 58 26 56 35 50 34 46 30 44 26 40 32 33 33 27 36Z"
      fill={palette.ink}
    />
    <Path d="M64 74Q74 66 72 46" stroke="#D99B6C" strokeWidth={8} strokeLinecap="round" />
    <Rect x={58} y={26} width={30} height={20} rx={4} fill={palette.blue} transform="rotate(-12 73 36)" />
    <Path d="M60 35L86 29.500" stroke={palette.gold} strokeWidth={4} />
  </Svg>
);

/**
 * The box has no bottom padding, and the person's area is as high as the drawing, so the figure
 * stands on the lower edge of the box. The description is kept to 80% to leave room for the info
 * button, which is positioned absolutely and would otherwise overlap it. `flexWrap` lets the terms
 * link move to a second line on narrow screens.
 */
const styles = StyleSheet.create({
  card: { width: SCREEN_WIDTH * 0.85, alignSelf: 'center', gap: DIMENSIONS.SPACING.sm },
  box: {
    padding: DIMENSIONS.SPACING.r,
    paddingBottom: 0,
    borderRadius: 12,
    backgroundColor: THEME.bg_card_offer,
  },
  info: { position: 'absolute', top: DIMENSIONS.SPACING.sm, right: DIMENSIONS.SPACING.sm },
  description: { width: '80%' },
  person: { height: 90, alignItems: 'flex-end' },
  terms: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
});
