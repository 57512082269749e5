import { View } from 'react-native';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { VynCarousel } from '../carousel/VynCarousel';
import { bannerUrlsOf, type CampaignElementProps } from './campaignElement';

/** The large pictures of a campaign page; without any it takes no space. */
export function PrimaryBanner({ compDetails }: CampaignElementProps) {
  const urls = bannerUrlsOf(compDetails);
  if (urls.length === 0) return null;
  return (
    <View style={{ marginVertical: DIMENSIONS.SPACING.l }}>
      <VynCarousel
        data={urls}
        cardType="CAMPAIGN_PRIMARY_BANNERS"
        requireMargin={false}
        showScrollIndicator={urls.length > 2}
      />
    </View>
  );
}
