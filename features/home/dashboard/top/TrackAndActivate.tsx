/*
 * Offers two setup steps side by side, tracking the delivery and activating the card. Tracking
 * navigates from here, while activation is handed to the caller through `onActivate`.
 */
import type { AppNavigator } from '../../../../core/navigation/AppNavigator';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../../platform/analytics';
import { SetupCard } from './SetupCard';

interface TrackAndActivateProps {
  navigation: Pick<AppNavigator, 'navigate'>;
  onActivate: () => void;
}

/** While the card is on its way, and until it works in shops. */
export function TrackAndActivate({ navigation, onActivate }: TrackAndActivateProps) {
  const track = () => {
    analytics.event('Action_DashBoardTrack');
    // Read at the moment of the press, so a value that arrived after rendering still counts.
    // Missing delivery details lead to `TrackCard`.
    navigation.navigate(GLOBAL_DATA.newDeliveryDetails?.trackingActiveV2 ? 'NewTrackCard' : 'TrackCard');
  };
  const activate = () => {
    analytics.event('Action_DashBoardActivate');
    onActivate();
  };
  return (
    <SetupCard
      steps={[
        { title: 'Track', text: 'Quorvel', button: 'View Status', onPress: track },
        { title: 'Activate', text: 'Quorvel', button: 'Activate', onPress: activate },
      ]}
    />
  );
}
