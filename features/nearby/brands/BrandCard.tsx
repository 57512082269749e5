import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { CardFactory } from '../../../shared/banners/carousel/CardFactory';
import type { Brand } from '../../../shared/nearby/Brand';
import { StoreLogo } from '../../../shared/nearby/StoreLogo';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { Touchable } from '../../../ui/buttons/Touchable';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { getOfferDescription } from './getOfferDescription';

interface BrandCardProps {
  item: Brand;
  /** Page that contains the card, for analytics. */
  pageName?: 'AroundYou' | 'MapviewStore';
  /** Called when the customer presses the card after the brand's stores have loaded. */
  onOpen: () => void;
}

/**
 * Shows a brand in the list of brands or above the map. The first press loads the brand's offer. The second press opens
 * the brand's stores.
 */
export const BrandCard = memo(function BrandCard({ item, pageName = 'AroundYou', onOpen }: BrandCardProps) {
  const id = item.storeUuids[0];
  const isLoading = useOfferAroundYouStore(({ loadingBrand }) => loadingBrand === id);
  const isBusy = useOfferAroundYouStore(({ loadingBrand }) => loadingBrand !== null);
  const shops = useOfferAroundYouStore(({ brandOfferDescriptionData: opened }) =>
    opened?.storeUuids[0] === id ? opened : null,
  );
  const press = () => {
    const { selectedStoreUuid } = useOfferAroundYouStore.getState();
    EventLogger.actionEvent({ pageName, action: 'BrandCardClick', selectedStoreUuid });
    if (shops) onOpen();
    else getOfferDescription(item.storeUuids);
  };
  return (
    <Touchable
      label={[item.brandName, item.nearestStoreDistance, shops?.offerDescription].filter(Boolean).join(', ')}
      disabled={isBusy}
      state={{ expanded: shops !== null, busy: isLoading }}
      onPress={press}
      style={styles.card}
    >
      <View style={styles.row}>
        <StoreLogo url={item.brandLogo} categoryCode={item.categoryCode} />
        <View style={styles.texts}>
          <VynText fontStyle="semiBold" textAlign="left" numberOfLines={2}>
            {item.brandName}
          </VynText>
          <VynText size="xxs" color="inactive" textAlign="left">
            {item.nearestStoreDistance}
          </VynText>
        </View>
        <RoundIcon name="chevron-right" size={32} />
      </View>
      {isLoading ? (
        <Skeleton style={styles.loading} />
      ) : (
        shops?.offerDescription && (
          <CardFactory cardType="BRAND_OFFER_DETAIL" data={shops.offerDescription} index={0} />
        )
      )}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  // Fills the width of the parent, which is either the list or a page of `BrandPager`.
  card: { width: '100%', overflow: 'hidden', ...PANEL_STYLE },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  loading: {
    height: 65,
    margin: DIMENSIONS.SPACING.r,
    marginTop: 0,
    borderRadius: 12,
    backgroundColor: THEME.light_grey,
  },
});
