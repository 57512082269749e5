/*
 * Shows a bar with the next step of the UPI setup and starts that step when the customer presses
 * it. The status and the step both come from `useUpiManagement`, so the bar changes or disappears
 * as the store changes. The title, the logo and the value passed to `startUpiFlow` belong to the
 * same step.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { processTypes } from '../../../shared/upi/bridge/upiEnums';
import { startUpiFlow } from '../../../shared/upi/home/startFromHere';
import { getLogo } from '../../../shared/upi/home/upiLogos';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * A function rather than a constant, so each event names the route that is open when it is logged.
 */
const pageName = () => new NavigationService().currentRouteName;

/** Button for the next step to set up UPI. Renders nothing if UPI is already set up. */
export function UPIActivationButton() {
  const upiStatus = useUpiManagement((state) => state.upiDashboardUiState);
  const next = useUpiManagement((state) => state.upiButtonAction);

  // Logs the UPI status only once, not each time the status changes.
  useEffect(() => {
    // The effect stands before the early return, so the status is logged even if the bar renders
    // nothing.
    EventLogger.pageEvent({ pageName: pageName(), upiActivationButton: true, upiStatus });
  }, []);

  const redirectValue = next?.redirectionAction.redirectValue;
  // Hides the bar if UPI is ready, if there is no next step, if the step has nothing to start, or
  // if the step is a payment rather than part of the setup. After this check `redirectValue` is
  // certain to be set, which `press` relies on.
  if (upiStatus === 'CONTENT' || !next || !redirectValue || redirectValue === processTypes.SCAN_AND_PAY)
    return null;

  const press = () => {
    EventLogger.actionEvent({
      pageName: pageName(),
      action: 'upiActivationButton_pressed',
      redirectValue,
    });
    startUpiFlow(redirectValue);
  };
  return (
    <Touchable onPress={press} style={styles.bar}>
      <View style={styles.logo}>{getLogo(next)}</View>
      <VynText fontStyle="bold" color="white" textAlign="left" numberOfLines={1} style={styles.title}>
        {`${next.title} >>`}
      </VynText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.sm,
    backgroundColor: THEME.waitlist_blue,
  },
  logo: {
    width: 48,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
  },
  title: { flex: 1 },
});
