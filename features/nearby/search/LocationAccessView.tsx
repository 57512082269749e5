/*
 * Shows a panel at the bottom of the page when the location is unavailable. State and actions come
 * from the result of `useLocationAccess`, which the parent calls and passes on as props, so this
 * view and its parent share one lookup. The customer can grant access, retry, or enter a location
 * by hand, which works without any access.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { accessTexts } from '../../../shared/nearby/accessTexts';
import type { useLocationAccess } from '../../../shared/nearby/useLocationAccess';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { tinted, VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { PreciseLocationNote } from '../../../ui/PreciseLocationNote';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Explains why the app doesn't know the customer's location, with buttons that fix this. */
export function LocationAccessView({
  problem,
  isLooking,
  look,
  isOpeningSettings,
  grantAccess,
}: ReturnType<typeof useLocationAccess>) {
  const navigation = useNavigation();
  // Without a problem there is nothing to explain. This return has to stay below the hook, because
  // React needs the same hooks in the same order on each render.
  if (!problem) return null;
  // Logs the attempt before starting it, so the event is sent whatever the lookup's outcome.
  const retry = () => {
    EventLogger.actionEvent({ pageName: 'AroundYou', action: 'RetryLocationPermission' });
    look();
  };
  // The problem also selects the text and the buttons. After a timeout, "Grant Access" is left out
  // and "Retry" stands alone in its default style. For other problems "Retry" is tinted, which
  // leaves the emphasis on "Grant Access". Each button has its own loading state:
  // `isOpeningSettings` for the first, `isLooking` for the second.
  return (
    <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <View style={styles.view}>
        <RoundIcon name="location-on" size={88} />
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Need Location Access
        </VynText>
        <VynText color={THEME.text_body_main} style={styles.text}>
          {accessTexts[problem]}
        </VynText>
        <PreciseLocationNote />
        <View style={styles.buttons}>
          {problem !== 'timeout' && (
            <VynButton
              text="Grant Access"
              type={isOpeningSettings ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
              width={VynButtonWidthSize.SMALL}
              onPress={grantAccess}
            />
          )}
          <VynButton
            text="Retry"
            {...(problem !== 'timeout' && tinted)}
            loading={isLooking}
            width={VynButtonWidthSize.SMALL}
            onPress={retry}
          />
        </View>
        <UnderlineButton
          text="Enter location manually"
          onPress={() => navigation.navigate('SelectLocation')}
        />
      </View>
    </ScrollView>
  );
}

/**
 * `flexGrow` stretches the content to at least the height of the screen area, and the automatic
 * top margin then pushes the panel to the bottom; taller content scrolls. The square bottom
 * corners must follow the spread of `PANEL_STYLE`, or its values could override them.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  view: {
    width: SCREEN_WIDTH,
    marginTop: 'auto',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.xl,
    ...PANEL_STYLE,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 21 },
  buttons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.r },
});
