/*
 * Checks `filterOffers` against a small fixed list, and then the way the filter store turns the
 * EMI filter on and off as the customer scrolls.
 */
import { offerOf } from '../../../shared/rewards/offers/Offer';
import { filterOffers, type OfferFilters } from './offerFilters';
import { useOfferFilters } from './useOfferFilters';

const offers = [
  { offerId: 'shop', category: 'Shopping', isOffline: true },
  { offerId: 'web', category: ['Shopping', 'Travel'], isOffline: false, tenure: '6' },
  { offerId: 'abroad', category: 'Travel', international: true },
  { offerId: 'unsaid', isOffline: null },
].map(offerOf);

// "Online" and "In Store" together cancel each other out, so that row keeps even `unsaid`, whose
// place is null. "EMI" and "International" must both hold: `web` has only a tenure and `abroad` is
// only international, so nothing is left.
test.each<[Partial<OfferFilters>, string]>([
  [{}, 'shop web abroad unsaid'],
  [{ categories: ['Travel'] }, 'web abroad'],
  [{ categories: ['Travel', 'Shopping'], more: ['In Store'] }, 'shop'],
  [{ more: ['Online'] }, 'web abroad'],
  [{ more: ['Online', 'In Store'] }, 'shop web abroad unsaid'],
  [{ more: ['EMI', 'International'] }, ''],
])(
  'the offers tab shows only the offers that match the selected filters (filters %j, offers "%s")',
  (filters, left) => {
    const shown = filterOffers(offers, { categories: [], more: [], ...filters });
    expect(shown.map(({ offerId }) => offerId).join(' ')).toBe(left);
  },
);

test('a tap on the EMI banner limits the list of offers to EMI offers until the customer scrolls away from the list', () => {
  const { handleScroll, handleEMIswitch } = useOfferFilters.getState();
  const isOn = () => useOfferFilters.getState().more.includes('EMI');
  useOfferFilters.setState({ isBannerClicked: true });
  // While the banner press is pending, a scroll outside the list must not use it up.
  handleScroll(false);
  expect(isOn()).toBe(false);
  handleScroll(true);
  expect(isOn()).toBe(true);
  handleScroll(false);
  expect(isOn()).toBe(false);
  // The banner press is used up by now, so this turns EMI on by hand, and reaching the list must
  // leave it on.
  handleEMIswitch();
  handleScroll(true);
  expect(isOn()).toBe(true);
});
