import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from '../../../../ui/theme/THEME';
import { VynStoreImage } from '../../../../ui/VynStoreImage';
import { redirectTo } from '../../../links/redirectTo';
import type { CardProps } from '../CardProps';

// Large image on a campaign page. `CardFactory` renders this component for cards of the type
// `CAMPAIGN_PRIMARY_BANNERS`.

export const PrimaryBannerCard = ({ data }: CardProps<string>) => (
  <VynStoreImage uri={data} width={SCREEN_WIDTH * 0.9} containerStyle={styles.large} showPlaceholder />
);

export const SecondaryBannerCard = ({ data }: CardProps<string | undefined>) => (
  <View style={styles.tile}>
    <VynStoreImage uri={data} containerStyle={styles.small} showPlaceholder />
  </View>
);

export interface LinkedBanner {
  bannerURL?: string;
  /**
   * Type of the page or link that a press opens. This value and `redirectValue` aren't validated here, because
   * `redirectTo` validates them.
   */
  redirectType?: unknown;
  redirectValue?: unknown;
}

/** Small image on a campaign page. A press opens another page or a link. */
export function ClickableSecondaryBanner({ data, index }: CardProps<LinkedBanner>) {
  const navigation = useNavigation();
  const { bannerURL, redirectType, redirectValue } = data;
  const open = () => {
    EventLogger.actionEvent({
      action: 'HyperlinkedBanner_Pressed',
      pageName: 'CampaignDashboard',
      redirectType,
      redirectValue,
    });
    redirectTo(navigation, redirectType, redirectValue);
  };
  return (
    <Touchable label={`Offer ${index + 1}`} onPress={open}>
      <SecondaryBannerCard data={bannerURL} index={index} />
    </Touchable>
  );
}

const smallCorner = DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5;
const styles = StyleSheet.create({
  large: { borderRadius: DIMENSIONS.BORDER_RADIUS_3 },
  tile: {
    // Two images and the gap between them fill the width of the page.
    width: DIMENSIONS.CONTAINER_WIDTH / 2 - 10,
    borderRadius: smallCorner,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  small: { borderRadius: smallCorner },
});
