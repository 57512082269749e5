/*
 * Lists three first steps as rows in one titled card. The type of a row selects its icon and texts
 * from a fixed table, and the parent supplies the press that opens the matching screen.
 */
import { View } from 'react-native';
import type { AppNavigation } from '../../../../core/navigation/AppNavigation';
import { ActionRow } from '../../../../ui/boxes/ActionRow';
import type { IconName } from '../../../../ui/icons/Icon';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { HomeSection } from '../HomeSection';

/**
 * `satisfies` checks the icon names but keeps the exact keys, so `type` accepts just these three
 * names and a typing error fails to compile.
 */
const starts = {
  CARD: { icon: 'credit-card', title: 'Pay online', text: 'Copy your card number from the app' },
  CONTROLS: { icon: 'tune', title: 'Set your card limits', text: 'Choose where and how much you can spend' },
  OFFERS: { icon: 'redeem', title: 'Find an offer', text: 'Save money on your first purchase' },
} satisfies Record<string, { icon: IconName; title: string; text: string }>;

/**
 * The table entry is spread first, so a field added to it can't replace `isInCard` or `onPress`.
 */
const GetStartedTab = ({ type, onPress }: { type: keyof typeof starts; onPress: () => void }) => (
  <ActionRow {...starts[type]} isInCard onPress={onPress} />
);

/** Suggests first steps with a new card. The home tab shows these steps until the customer has made a transaction. */
export const GetStarted = ({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) => (
  <HomeSection title="Get started with your card">
    <View style={{ paddingVertical: DIMENSIONS.SPACING.s }}>
      <GetStartedTab type="CARD" onPress={() => navigation.navigate('PrimaryControls')} />
      <GetStartedTab type="CONTROLS" onPress={() => navigation.navigate('CardControlsNavigator')} />
      <GetStartedTab type="OFFERS" onPress={() => navigation.navigate('Offers')} />
    </View>
  </HomeSection>
);
