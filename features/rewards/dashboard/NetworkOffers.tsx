/*
 * Shows the offers held by `visaOffers` in a horizontal strip. It just reads that query;
 * `NewRewards` fetches it on focus and on refresh. A press on a tile is first counted for
 * analytics and then opens the offer, both with the same channel.
 */
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { OfferTile } from '../../../shared/rewards/offers/cards/OfferTile';
import { offerChannels } from '../../../shared/rewards/offers/offerChannels';
import { visaOffers } from '../../../shared/rewards/offers/offerQueries';
import { countPress, openMerchantOffer } from '../../../shared/rewards/offers/openMerchantOffer';
import { Strip } from '../../../ui/Strip';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { OffersSection, stripMargins } from '../offersTab/OffersSection';

export function NetworkOffers({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  // `data` is undefined as long as nothing has been loaded, which is treated like an empty list.
  const offers = visaOffers.useData((state) => state.data) ?? [];
  // Leaves out the whole section, so no title stands above an empty strip.
  if (offers.length === 0) return null;
  return (
    <OffersSection title="Offers for your card">
      <Strip
        data={offers}
        renderItem={(offer) => (
          <OfferTile
            data={offer}
            width={SCREEN_WIDTH * 0.45}
            onPress={() => {
              // Renames `offerId`, because the property names become the keys of the analytics
              // event.
              const { offerId: visaOfferId, merchantName } = offer;
              countPress('Action_OfferClicked', { visaOfferId, merchantName, type: offerChannels.network });
              openMerchantOffer(navigation, offer, offerChannels.network);
            }}
          />
        )}
        gap={12}
        indicatorFrom={3}
        contentStyle={stripMargins}
      />
    </OffersSection>
  );
}
