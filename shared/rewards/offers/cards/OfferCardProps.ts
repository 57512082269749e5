/*
 * Gives a card its offer and just the `navigate` method.
 */
import type { AppNavigation } from '../../../../core/navigation/AppNavigation';
import type { Offer } from '../Offer';

export interface OfferCardProps {
  data: Offer;
  navigation: Pick<AppNavigation, 'navigate'>;
}
