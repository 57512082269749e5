/*
 * Draws a tab page that shows the name of its own route. The text comes from the current route,
 * not from a prop, so one component can serve several tabs and still tell them apart.
 */
import { useRoute } from '@react-navigation/native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

export default function GalleryTab() {
  const navigation = useNavigation();
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
    >
      <VynText style={{ margin: 24 }}>{useRoute().name}</VynText>
    </Screen>
  );
}
