import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import type { Destination } from './Destination';
import { DestinationPicture } from './DestinationPicture';

/** Dark gradient over the picture, so that white texts stay readable. */
const SHADE = [
  'rgba(0, 0, 0, 0)',
  'rgba(0, 0, 0, 0.2)',
  'rgba(0, 0, 0, 0.2)',
  'rgba(0, 0, 0, 0.4)',
  'rgba(0, 0, 0, 0.8)',
  'rgba(0, 0, 0, 0.8)',
] as const;

interface PlaceCardProps {
  data: Destination;
  width: number;
  height: number;
  borderRadius: number;
  onPress: () => void;
  /** Texts at the bottom of the card, such as the name of the destination. */
  children: ReactNode;
}

/** Shows the picture of a destination, and the cost of a trip there. */
export const PlaceCard = ({ data, width, height, borderRadius, onPress, children }: PlaceCardProps) => (
  <Touchable onPress={onPress} style={[styles.card, { width, height, borderRadius }]}>
    <DestinationPicture of={data.destination} style={[styles.picture, { width, height }]} />
    <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
    {data.masterLimitAmount ? (
      <View style={styles.chip}>
        <MoneyComp amount={data.masterLimitAmount} size="xxs" hideSuperScript />
      </View>
    ) : null}
    {children}
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    justifyContent: 'flex-end',
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.sm,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', top: 0, left: 0 },
  chip: {
    position: 'absolute',
    top: DIMENSIONS.SPACING.s,
    left: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 14,
    backgroundColor: THEME.bg_smoke_gray,
  },
});
