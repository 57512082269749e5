/*
 * Draws the UPI card of the home page: the UPI ID, chips, a settings button and a row of actions.
 * `uiState` hides the card, shows placeholders or shows the actions, while the parts above the
 * dashed line don't depend on loading. Presses on an action or on the settings button go through
 * `runUpiAction`, and their events are built by `chosen`, so they differ only in `option`.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { dashboardActions } from '../../../shared/upi/bridge/upiEnums';
import { ChipLink } from '../../../shared/upi/home/ChipLink';
import { Pill } from '../../../shared/upi/home/Pill';
import { runUpiAction } from '../../../shared/upi/home/startFromHere';
import { UPINumber } from '../../../shared/upi/home/UPINumber';
import { showQrCode } from '../../../shared/upi/home/UpiId';
import { UpiLogo } from '../../../shared/upi/home/UpiLogo';
import { UPILiteButton } from '../../../shared/upi/lite/UPILiteButton';
import type { UpiAction } from '../../../shared/upi/management/UpiManagement';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { DashedLine } from '../../../ui/DashedLine';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { UPIActionButton, UPIActionLoader } from './UPIActionButton';

/**
 * `option` is the ID of an action or one of the fixed names `UPI_ID` and `UPI_Settings`.
 */
const chosen = (option: string) => ({ pageName: 'HomeScreen', action: 'UPI_Option_Selected', option });

/** Shows the customer's UPI ID, and buttons for UPI payments and settings. */
export function UPIManagementDashboard() {
  const uiState = useUpiManagement((state) => state.upiDashboardUiState);
  // An object, not an array, so the order of its keys decides the order of the buttons. Disabled
  // actions are filtered out before they reach the list, so `FlatList` creates no empty cells for
  // them.
  const actions = useUpiManagement((state) => state.dashboardActions);
  // Only `HIDDEN` removes the card. A state other than `HIDDEN` and `LOADING` shows the list, even
  // if it has no enabled actions.
  if (uiState === 'HIDDEN') return null;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <UpiLogo />
        <View style={styles.room} />
        <UPIId />
      </View>
      <View style={styles.row}>
        <View style={styles.chips}>
          <UPINumber />
          <UPILiteButton />
        </View>
        <UPIManage />
      </View>
      <DashedLine style={styles.divider} />
      {uiState === 'LOADING' ? (
        <View style={[styles.actions, styles.loading]}>
          {[1, 2, 3, 4].map((key) => (
            <UPIActionLoader key={key} />
          ))}
        </View>
      ) : (
        <FlatList
          horizontal
          data={Object.values(actions).filter(({ enabled }) => enabled)}
          keyExtractor={({ id }) => `DashboardUPIAction_${id}`}
          renderItem={({ item }) => <UPIActionButton {...item} onPress={() => press(item)} />}
          showsHorizontalScrollIndicator={false}
          initialNumToRender={5}
          contentContainerStyle={styles.actions}
        />
      )}
    </View>
  );
}

function press({ id }: UpiAction): void {
  // The action isn't awaited, so the press is logged at once, whether or not the action succeeds
  // later. The empty `catch` prevents an unhandled rejection.
  runUpiAction(id).catch(() => {});
  EventLogger.actionEvent(chosen(id));
}

/**
 * Reads the ID from the store by itself, so the chip appears as soon as the ID is known, even
 * while the actions are loading. Without an ID, the row shows only the logo.
 */
function UPIId() {
  const upiId = useUpiManagement((state) => state.upiId);
  if (!upiId) return null;
  return (
    <ChipLink
      label="UPI ID:"
      value={upiId}
      color={THEME.text_white}
      backgroundColor={THEME.waitlist_blue}
      onPress={() => showQrCode(chosen('UPI_ID'))}
    />
  );
}

/**
 * Uses the fixed `MANAGEMENT` action instead of an entry of `dashboardActions`, so the settings
 * can be opened before the list of actions has loaded.
 */
function UPIManage() {
  const open = () => {
    EventLogger.actionEvent(chosen('UPI_Settings'));
    runUpiAction(dashboardActions.MANAGEMENT).catch(() => {});
  };
  return (
    <Pill label="Manage UPI" backgroundColor={THEME.waitlist_blue} onPress={open}>
      <Icon name="settings" size={16} color={THEME.text_white} />
    </Pill>
  );
}

/**
 * The card has only vertical padding. Each row adds its own horizontal padding, so the list of
 * actions can scroll up to the card's edges. `room` takes the free space between the logo and the
 * UPI ID and so pushes the ID to the right.
 */
const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.r,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.r,
  },
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: DIMENSIONS.SPACING.s },
  actions: { paddingHorizontal: DIMENSIONS.SPACING.s },
  loading: { flexDirection: 'row' },
  room: { flex: 1 },
  divider: {
    marginHorizontal: DIMENSIONS.SPACING.r,
    borderColor: THEME.waitlist_blue,
  },
});
