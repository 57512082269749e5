/*
 * Shows a banner whose arrow and button both open the card controls, and passes on the name of the
 * screen that holds the banner.
 */
import { useRoute } from '@react-navigation/native';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { Button } from '../../../ui/buttons/Button';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { BannerTexts } from '../banners/BannerTexts';
import { FeatureBanner } from '../banners/FeatureBanner';
import { ControlsPicture } from './bannerPictures';

/** The way to all controls of the customer's cards. */
export function CardControlsBanner({ navigation }: { navigation: Pick<AppNavigator, 'navigate'> }) {
  // Taken from the route, so the banner works on different pages without a prop for the name.
  // `useRoute` throws an error outside a navigator's screen.
  const returnScreen = useRoute().name;
  const open = () => navigation.navigate('CardControlsNavigator', { returnScreen });
  return (
    <FeatureBanner
      heading="My Controls"
      picture={<ControlsPicture />}
      onArrowPress={open}
      arrowLabel="Open my controls"
    >
      <BannerTexts title="Card Controls" text="Set all Cards & Transaction Controls" />
      <Button
        text="View All Controls"
        fontSize={12}
        height={32}
        width={SCREEN_WIDTH * 0.32}
        shadow={false}
        onPress={open}
      />
    </FeatureBanner>
  );
}
