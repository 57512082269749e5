/*
 * Shows the name of the current route, a short notice and a header with a back button. The name is
 * read from the route at render time, so one component can serve any number of routes.
 */
import { useRoute } from '@react-navigation/native';
import { useNavigation } from '../core/navigation/useNavigation';
import { TopHeader } from '../ui/headers/TopHeader';
import { Screen } from '../ui/Screen';
import { VynText } from '../ui/VynText';

/** Stands for every route whose screen doesn't exist yet. */
export default function NotBuiltYet() {
  const navigation = useNavigation();
  return (
    <Screen navigation={navigation}>
      <TopHeader text="" onBackPress={navigation.goBack} />
      <VynText size="l" fontStyle="bold" style={{ marginTop: 48 }}>
        {useRoute().name}
      </VynText>
      <VynText size="s" style={{ marginTop: 8 }}>
        This page is not built yet.
      </VynText>
    </Screen>
  );
}
