import { View } from 'react-native';
import type { AppNavigator } from '../../../../core/navigation/AppNavigator';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { GetStartedTab } from './GetStartedTab';
import { HomeSection } from './HomeSection';

/** Stands where the transactions will be, until there are some. */
export const GetStarted = ({ navigation }: { navigation: Pick<AppNavigator, 'navigate'> }) => (
  <HomeSection title="Get started with your card">
    <View style={{ paddingVertical: DIMENSIONS.SPACING.s }}>
      <GetStartedTab type="CARD" onPress={() => navigation.navigate('PrimaryControls')} />
      <GetStartedTab type="CONTROLS" onPress={() => navigation.navigate('CardControlsNavigator')} />
      <GetStartedTab type="OFFERS" onPress={() => navigation.navigate('Offers')} />
    </View>
  </HomeSection>
);
