/*
 * Takes the linked banners out of a campaign element and gives them to the carousel, whose card
 * type decides how each is drawn. The scroll indicator appears from the third banner on.
 */
import { View } from 'react-native';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { VynCarousel } from '../carousel/VynCarousel';
import { type CampaignElementProps, linkedBannersOf } from './campaignElement';

/** The small pictures of a campaign page that lead somewhere. */
export function HyperlinkedSecondaryBanners({ compDetails }: CampaignElementProps) {
  const banners = linkedBannersOf(compDetails);
  return (
    <View style={{ marginVertical: DIMENSIONS.SPACING.s }}>
      <VynCarousel
        data={banners}
        cardType="CAMPAIGN_HYPERLINKED_SECONDARY_BANNERS"
        requireMargin={false}
        showScrollIndicator={banners.length > 2}
      />
    </View>
  );
}
