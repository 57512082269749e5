/*
 * Shows `simModalState` from `useSimVerification` in a drawer: tiles to choose a SIM for
 * `CONTENT`, or a failure with a retry button for `ERROR`. A tap on a tile logs the choice and
 * passes the SIM's id to the store, and the selection comes back through `isSelected` in
 * `simData`. The components keep no selection of their own. Confirming also goes to the store,
 * which hides the drawer and moves on to the information sheet.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { CHOICE_GROUND } from '../../../shared/upi/choiceGround';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { StepFailed } from '../setup/StepFailed';
import { noSim, type Sim, useSimVerification } from './useSimVerification';

/** Asks which SIM has the registered number, or says that the phone has no SIM. */
export function SimModal() {
  const state = useSimVerification((store) => store.simModalState);
  // Reads the actions without subscribing, so that other changes in the store don't render the
  // drawer again.
  const { closeSimModal, startVerification } = useSimVerification.getState();
  // While the state is `HIDDEN`, the hook gets null and returns the last content, so that the
  // drawer doesn't turn empty as it closes.
  const shown = useLastNonNull(state === 'HIDDEN' ? null : state);
  return (
    <Drawer isVisible={state !== 'HIDDEN'} closeModal={closeSimModal} label="Your SIM card">
      <DrawerMarker />
      {shown === 'CONTENT' && <SimSelector />}
      {shown === 'ERROR' && (
        <StepFailed
          title="No SIM card found in phone"
          subTitle={noSim}
          actionButton={{ text: 'Retry Verification', onPress: startVerification }}
        />
      )}
    </Drawer>
  );
}

const pageName = 'SimSelectionModal';

function SimSelector() {
  const { simData, onSimSelect, onConfirmPress } = useSimVerification();
  // The empty dependency list logs the page once per mount. Without it, each selection would log
  // the page again.
  useEffect(() => EventLogger.pageEvent({ pageName }), []);
  const select = ({ id, provider }: Sim) => {
    EventLogger.actionEvent({ pageName, action: 'UPI_SIM_Selected', provider });
    onSimSelect(id);
  };
  return (
    <View style={styles.column}>
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        Select SIM
      </VynText>
      <VynText color="inactive">Select the SIM associated with registered phone number</VynText>
      <View accessibilityRole="radiogroup" style={styles.tiles}>
        {simData.map((sim) => (
          <SIMInfo key={sim.id} {...sim} onSelect={() => select(sim)} />
        ))}
      </View>
      <VynButton
        text="Proceed"
        type={simData.some(({ isSelected }) => isSelected) ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={onConfirmPress}
      />
    </View>
  );
}

/**
 * `id` counts from 0, so the tile with id 0 reads "SIM 1".
 */
const SIMInfo = ({ id, provider, isSelected, onSelect }: Sim & { onSelect: () => void }) => (
  <Touchable
    role="radio"
    state={{ checked: isSelected }}
    onPress={onSelect}
    style={[styles.tile, isSelected && styles.selected]}
  >
    <Icon name="sim-card" size={32} color={isSelected ? THEME.waitlist_blue : THEME.text_black} />
    <VynText fontStyle="bold">SIM {id + 1}</VynText>
    <VynText size="xxs" color="inactive" numberOfLines={2}>
      {provider}
    </VynText>
  </Touchable>
);

/**
 * Two tiles of 48% share a row with 4% between them, and a third wraps to the next row.
 */
const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  tile: {
    width: '48%',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1.5,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
  },
  selected: { borderColor: THEME.waitlist_blue, backgroundColor: CHOICE_GROUND },
});
