/*
 * Promotes the card controls inside the shared banner frame. The arrow and the button run the same
 * handler, which opens the controls navigator and tells it which screen the customer came from.
 */
import { useRoute } from '@react-navigation/native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { ControlsPicture } from '../../../shared/card/banners/bannerPictures';
import { BannerButton } from './BannerButton';
import { BannerTexts } from './BannerTexts';
import { FeatureBanner } from './FeatureBanner';

export function CardControlsBanner({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  // Read from the current route instead of being fixed here, so the value stays right on whichever
  // screen shows the banner.
  const returnScreen = useRoute().name;
  const open = () => navigation.navigate('CardControlsNavigator', { returnScreen });
  return (
    <FeatureBanner
      heading="My Controls"
      picture={<ControlsPicture />}
      onArrowPress={open}
      arrowLabel="Open card controls"
      action={<BannerButton text="View All Controls" onPress={open} />}
    >
      <BannerTexts title="Card Controls" text="Set all Cards & Transaction Controls" />
    </FeatureBanner>
  );
}
