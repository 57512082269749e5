import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../../core/navigation/AppNavigation';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../../platform/analytics';
import { VynButton } from '../../../../ui/buttons/VynButton';
import { palette } from '../../../../ui/theme/palette';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

export function CardPin({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const setPin = () => {
    analytics.event('Action_DashBoardSetPin');
    navigation.navigate('SetCardPin', { resetFlowCardPin: false });
  };
  return (
    <SetupCard
      steps={[
        {
          title: 'Set Quorvel PIN',
          text: 'Secure your card with a 4 digit PIN',
          button: 'Set PIN',
          onPress: setPin,
        },
      ]}
    />
  );
}

interface TrackAndActivateProps {
  navigation: Pick<AppNavigation, 'navigate'>;
  onActivate: () => void;
}

/**
 * Lets the customer track the delivery of a new card and activate the card. Shown until the physical card is active.
 */
export function TrackAndActivate({ navigation, onActivate }: TrackAndActivateProps) {
  const track = () => {
    analytics.event('Action_DashBoardTrack');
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

interface Step {
  title: string;
  text: string;
  button: string;
  onPress: () => void;
}

/** Shows one or two steps to set up the card. A single step takes the full width, and two steps are side by side. */
function SetupCard({ steps }: { steps: Step[] }) {
  const isAlone = steps.length === 1;
  return (
    <View style={styles.card}>
      {steps.map(({ title, text, button, onPress }, index) => (
        <View key={title} style={[styles.step, isAlone && styles.alone, index > 0 && styles.next]}>
          <View style={isAlone && styles.fill}>
            <VynText fontStyle="bold" textAlign="left">
              {title}
            </VynText>
            <VynText size="xxs" color={THEME.text_gray} textAlign="left" style={styles.text}>
              {text}
            </VynText>
          </View>
          {/*
           * `VynButton` centers itself in its parent. This wrapper is only as wide as the button, so that the button
           * isn't centered below the text.
           */}
          <View>
            <VynButton
              text={button}
              width="auto"
              height={36}
              color={palette.blueTint}
              textColor={palette.blue}
              onPress={onPress}
            />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    paddingVertical: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  step: {
    flex: 1,
    alignItems: 'flex-start',
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
  },
  alone: { flexDirection: 'row', alignItems: 'center' },
  next: { borderLeftWidth: 1, borderLeftColor: THEME.divider_grey },
  fill: { flex: 1 },
  text: { lineHeight: 18 },
});
