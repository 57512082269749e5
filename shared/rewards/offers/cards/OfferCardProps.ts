import type { AppNavigator } from '../../../../core/navigation/AppNavigator';
import type { Offer } from '../Offer';

export interface OfferCardProps {
  data: Offer;
  navigation: Pick<AppNavigator, 'navigate'>;
}
