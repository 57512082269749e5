/*
 * Shows a sheet with the reason why the bill can't be converted and a button to ask for a
 * notification. The parent decides whether the sheet is visible, while the request itself is kept
 * by `notifyEmiReason`. The component only holds a copy of whether a request exists, which it
 * reads on opening and sets after a successful request. This copy switches the button between
 * asking and confirming.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { showToast } from '../../../core/logging/showToast';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { HeaderComponent } from '../../../ui/headers/HeaderComponent';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { notifyEmiReason } from './notifyEmiReason';

interface NoBalanceEmiDrawerProps {
  showBalanceEmiDrawer: boolean;
  handleNoBalanceEmiDrawer: () => void;
  /** "" if the backend sends no reason. */
  displayReason: string;
}

/**
 * Explains why the bill can't be converted to EMIs. The customer can choose to be notified as soon as a conversion is
 * possible.
 */
export function NoBalanceEmiDrawer({
  showBalanceEmiDrawer,
  handleNoBalanceEmiDrawer,
  displayReason,
}: NoBalanceEmiDrawerProps) {
  const [isAskedFor, setIsAskedFor] = useState(false);
  useEffect(() => {
    // Reads again on each opening, because `balanceEmiPlan` deletes the request once the bill is
    // eligible, so an earlier answer may be outdated. If reading fails, the button keeps its
    // current state.
    if (showBalanceEmiDrawer) notifyEmiReason.isAskedFor().then(setIsAskedFor, () => {});
  }, [showBalanceEmiDrawer]);

  const ask = async () => {
    try {
      await notifyEmiReason.askFor();
    } catch {
      // Leaves `isAskedFor` unchanged, so the button still offers the request and the customer can
      // try again.
      return showToast('Error in Service');
    }
    // Runs only after `askFor` has succeeded, so neither the confirmation nor the analytics event
    // appears for a failed request.
    setIsAskedFor(true);
    amplitudeLogEvent(amplitudeEvents.BALANCE_EMI_FLOW, { action_name: 'Action_Notify_ME_Button_Clicked' });
  };

  return (
    <Drawer
      isVisible={showBalanceEmiDrawer}
      closeModal={handleNoBalanceEmiDrawer}
      label="Convert Bill to EMI"
    >
      <DrawerMarker />
      <View style={styles.reason}>
        <HeaderComponent text={displayReason || 'Your bill can’t be converted to EMI now'} alignment="left" />
      </View>
      <VynButton
        type={isAskedFor ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
        text={isAskedFor ? "We've received your request" : 'Notify me when I am eligible'}
        width={VynButtonWidthSize.LARGE}
        onPress={ask}
      />
    </Drawer>
  );
}

const styles = StyleSheet.create({ reason: { alignSelf: 'stretch', marginBottom: 30 } });
