/*
 * Shows a destination as a wide card with its name and optional description. A press stores the
 * destination, opens the budget screen and logs the action under the current page's name.
 */
import { useRoute } from '@react-navigation/native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logTripAction } from '../logTripAction';
import type { Destination } from './Destination';
import { PlaceCard } from './PlaceCard';
import { useTopDestinationStore } from './useTopDestinationStore';

/** Card of a destination with the full width of the page. */
export function DestinationCountryCard({ item }: { item: Destination }) {
  const navigation = useNavigation();
  const pageName = useRoute().name;
  const { name, description } = item.destination;
  const open = () => {
    // The navigation below passes no parameters, so the store carries the choice. It is set first
    // so that the destination is already there when the next screen renders.
    useTopDestinationStore.getState().setCurrentSelectedDestination(item);
    navigation.navigate('TopDestinationBudgetScreen');
    logTripAction(pageName, 'DestinationCountryCardClick');
  };
  return (
    <PlaceCard
      data={item}
      width={DIMENSIONS.CONTAINER_WIDTH}
      height={DESTINATION_HEIGHT}
      borderRadius={14}
      onPress={open}
    >
      <VynText size="m" fontStyle="semiBold" color="white" textAlign="left" numberOfLines={2}>
        {name}
      </VynText>
      {description && (
        <VynText fontStyle="medium" color="white" textAlign="left" numberOfLines={2}>
          {description}
        </VynText>
      )}
    </PlaceCard>
  );
}

/**
 * Fixed, so the card's height doesn't depend on its texts, which are cut off after two lines each.
 */
export const DESTINATION_HEIGHT = 280;
