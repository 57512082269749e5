/*
 * Shows offers and notification cards of the travel planner. `TopOffersForYou` is itself the
 * drawing function, while `notify` builds a specimen for each state of the card.
 */
import { NotifyCard } from '../../../features/trips/offered/NotifyCard';
import { TopOffersForYou } from '../../../features/trips/offered/TopOffersForYou';
import { TripIllustration } from '../../../features/trips/TripIllustration';
import type { Section, Specimen } from '../Section';

/**
 * Only `isTripCreated` differs between the cards; `tripDataSuccess` is true for both.
 */
const notify = (name: string, isTripCreated: boolean): Specimen => [
  `NotifyCard, ${name}`,
  () => (
    <NotifyCard animation={<TripIllustration width={200} />} isTripCreated={isTripCreated} tripDataSuccess />
  ),
];

/** Components of the travel planner that no page uses yet. */
export const trips: Section = {
  title: 'Trips',
  specimens: [
    ['TopOffersForYou', TopOffersForYou],
    notify('before a trip', false),
    notify('after one', true),
  ],
};
