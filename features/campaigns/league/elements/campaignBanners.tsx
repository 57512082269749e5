import { View } from 'react-native';
import { checkForKey, stringAt } from '../../../../core/helpers/lookups';
import type { CardData, CardType } from '../../../../shared/banners/carousel/CardFactory';
import type { LinkedBanner } from '../../../../shared/banners/carousel/cards/campaignCards';
import { VynCarousel } from '../../../../shared/banners/carousel/VynCarousel';
import { DIMENSIONS } from '../../../../ui/theme/THEME';

// Props of all banner rows on a campaign page. `compDetails` is the backend's untyped description of the row.

interface CampaignElementProps {
  compDetails?: unknown;
}

/** Shows the large banners of a campaign page. Renders nothing if there are no images. */
export function PrimaryBanner({ compDetails }: CampaignElementProps) {
  const urls = bannerUrlsOf(compDetails);
  if (urls.length === 0) return null;
  return <Strip cardType="CAMPAIGN_PRIMARY_BANNERS" data={urls} margin={DIMENSIONS.SPACING.l} />;
}

export const SecondaryBanners = ({ compDetails }: CampaignElementProps) => (
  <Strip cardType="CAMPAIGN_SECONDARY_BANNERS" data={bannerUrlsOf(compDetails)} />
);

/** Shows small banners. A press on a banner opens a page or a link. */
export const HyperlinkedSecondaryBanners = ({ compDetails }: CampaignElementProps) => (
  <Strip cardType="CAMPAIGN_HYPERLINKED_SECONDARY_BANNERS" data={linkedBannersOf(compDetails)} />
);

interface StripProps<Type extends CardType> {
  cardType: Type;
  data: readonly CardData<Type>[];
  margin?: number;
}

const Strip = <Type extends CardType>({
  cardType,
  data,
  margin = DIMENSIONS.SPACING.s,
}: StripProps<Type>) => (
  <View style={{ marginVertical: margin }}>
    <VynCarousel
      cardType={cardType}
      data={data}
      requireMargin={false}
      showScrollIndicator={data.length > 2}
    />
  </View>
);

function arrayAt(name: string, details: unknown): unknown[] {
  const list = checkForKey(name, details, true);
  return Array.isArray(list) ? list : [];
}

const bannerUrlsOf = (details: unknown): string[] =>
  arrayAt('bannerURLs', details).filter((url) => typeof url === 'string');

const linkedBannersOf = (details: unknown): LinkedBanner[] =>
  arrayAt('banners', details)
    .filter((banner) => typeof banner === 'object' && banner !== null)
    .map((banner) => ({
      bannerURL: stringAt('bannerURL', banner),
      redirectType: checkForKey('redirectType', banner, true),
      redirectValue: checkForKey('redirectValue', banner, true),
    }));
