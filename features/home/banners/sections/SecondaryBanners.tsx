/*
 * Turns the details of a campaign element into a carousel of small pictures, with entries that
 * aren't strings already filtered out.
 */
import { View } from 'react-native';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { VynCarousel } from '../carousel/VynCarousel';
import { bannerUrlsOf, type CampaignElementProps } from './campaignElement';

/** The small pictures of a campaign page. */
export function SecondaryBanners({ compDetails }: CampaignElementProps) {
  const urls = bannerUrlsOf(compDetails);
  // The indicator starts at three pictures; two get none.
  return (
    <View style={{ marginVertical: DIMENSIONS.SPACING.s }}>
      <VynCarousel
        data={urls}
        cardType="CAMPAIGN_SECONDARY_BANNERS"
        requireMargin={false}
        showScrollIndicator={urls.length > 2}
      />
    </View>
  );
}
