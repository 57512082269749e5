/*
 * Turns one campaign into a pressable picture of the width it is given. What a press does is left
 * to the strip that draws it.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { VynStoreImage } from '../../../../ui/VynStoreImage';
import type { PersonalizedBanner } from './PersonalizedBanner';

interface CampaignBannerProps {
  banner: PersonalizedBanner;
  width: number;
  /**
   * Left undefined, the choice is Touchable's. The home strip passes 1, so its pictures don't fade
   * under the finger.
   */
  pressedOpacity?: number;
  onPress: () => void;
}

/** One campaign's picture. */
export function CampaignBanner({ banner, width, pressedOpacity, onPress }: CampaignBannerProps) {
  // An empty name also falls back to "Offer", which ?? would not do; readBanners fills in an empty
  // string for a campaign without a name.
  return (
    <Touchable label={banner.name || 'Offer'} onPress={onPress} pressedOpacity={pressedOpacity}>
      <VynStoreImage
        uri={banner.outerBannerUrl}
        width={width}
        containerStyle={styles.picture}
        showPlaceholder
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({ picture: { borderRadius: DIMENSIONS.BORDER_RADIUS_1 } });
