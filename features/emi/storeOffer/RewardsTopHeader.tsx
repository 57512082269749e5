/*
 * Draws the top of a store page: a banner across the screen, a round back button on it and a white
 * tile with the store's logo at its lower edge. The button and the tile are placed by coordinates
 * derived from the banner's height.
 */
import type { ImageSource } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Image } from '../../../ui/Image';
import { Icon } from '../../../ui/icons/Icon';
import { SCREEN_WIDTH, SHADOW, THEME } from '../../../ui/theme/THEME';

interface RewardsTopHeaderProps {
  /** URL of the banner image, not of a page, despite the name. */
  landingPageUrl?: string;
  logo: ImageSource | string;
  /**
   * `goBack` is handed to the button as a bare function, so it must work without its object.
   */
  navigation: Pick<AppNavigation, 'goBack'>;
}

/**
 * The banner comes first, so the button and the tile are drawn over it. Without a URL, the black
 * background remains.
 */
export const RewardsTopHeader = ({ landingPageUrl, logo, navigation }: RewardsTopHeaderProps) => (
  <View style={styles.block}>
    {landingPageUrl ? (
      <Image source={landingPageUrl} contentFit="cover" style={StyleSheet.absoluteFill} />
    ) : null}
    <Touchable label="Back" hitSlop={4} onPress={navigation.goBack} style={styles.back}>
      <Icon name="arrow-back" size={28} color={THEME.text_white} />
    </Touchable>
    <View style={styles.tile}>
      <Image source={logo} contentFit="contain" style={styles.logo} />
    </View>
  </View>
);

/**
 * The tile starts at 0.92 × 200 = 184 and is 70 high, so it ends 54 below the banner. The block's
 * bottom margin makes room for that part.
 */
const HEIGHT = 200;
const TILE = 70;
const styles = StyleSheet.create({
  block: { width: SCREEN_WIDTH, height: HEIGHT, marginBottom: '16%', backgroundColor: '#000' },
  back: {
    position: 'absolute',
    top: HEIGHT * 0.03,
    left: '5%',
    zIndex: 10,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  // The tile overlaps the lower edge of the banner.
  tile: {
    position: 'absolute',
    top: HEIGHT * 0.92,
    left: '5%',
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  logo: { width: 60, height: 60, borderRadius: 20 },
});
