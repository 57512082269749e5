import type { AppNavigator } from '../../../../core/navigation/AppNavigator';
import type { Offer } from '../Offer';

export interface OfferCardProps {
  data: Offer;
  /** The place in its list. */
  index: number;
  navigation: Pick<AppNavigator, 'navigate'>;
}
