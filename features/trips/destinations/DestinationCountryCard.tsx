import { useRoute } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Touchable } from '../../../ui/buttons/Touchable';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logTripAction } from '../logTripAction';
import type { Destination } from './Destination';
import { DestinationPicture } from './DestinationPicture';
import { useTopDestinationStore } from './useTopDestinationStore';

/** So that white texts stay readable on any picture. */
const shade = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.2)', 'rgba(0, 0, 0, 0.2)', 'rgba(0, 0, 0, 0.4)'] as const;
const SHADE = [...shade, 'rgba(0, 0, 0, 0.8)', 'rgba(0, 0, 0, 0.8)'] as const;

/** A place to go to, over the whole width. */
export function DestinationCountryCard({ item }: { item: Destination }) {
  const navigation = useNavigation();
  const pageName = useRoute().name;
  const { destination, masterLimitAmount } = item;
  const open = () => {
    useTopDestinationStore.getState().setCurrentSelectedDestination(item);
    navigation.navigate('TopDestinationBudgetScreen');
    logTripAction(pageName, 'DestinationCountryCardClick');
  };
  return (
    <Touchable onPress={open} style={styles.card}>
      <DestinationPicture of={destination} style={styles.picture} />
      <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />
      {masterLimitAmount ? (
        <View style={styles.chip}>
          <MoneyComp amount={masterLimitAmount} size="xs" hideSuperScript />
        </View>
      ) : null}
      <View style={styles.texts}>
        <VynText size="m" fontStyle="semiBold" color="white" textAlign="left" numberOfLines={2}>
          {destination.name}
        </VynText>
        {destination.description && (
          <VynText fontStyle="medium" color="white" textAlign="left" numberOfLines={2}>
            {destination.description}
          </VynText>
        )}
      </View>
    </Touchable>
  );
}

export const CARD_HEIGHT = 280;
const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: CARD_HEIGHT,
    justifyContent: 'flex-end',
    borderRadius: 14,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', width: DIMENSIONS.CONTAINER_WIDTH, height: CARD_HEIGHT },
  chip: {
    position: 'absolute',
    top: DIMENSIONS.SPACING.sm,
    left: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 14,
    backgroundColor: THEME.bg_smoke_gray,
  },
  texts: { gap: DIMENSIONS.SPACING.xs, padding: DIMENSIONS.SPACING.r },
});
