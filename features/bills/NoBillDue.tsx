/*
 * Draws a sheet from the shared bill store, which alone decides if it is visible and what it says.
 * The page that hosts it passes nothing in; setting `isAlreadyPaid` opens the sheet, and closing
 * it clears that flag.
 */
import { EventLogger } from '../../core/logging/EventLogger';
import { BBPSLogo } from '../../shared/bills/BBPSLogo';
import { OperatorLogo } from '../../shared/bills/OperatorLogo';
import { VynButton, VynButtonWidthSize } from '../../ui/buttons/VynButton';
import { Drawer } from '../../ui/sheets/Drawer';
import { DrawerMarker } from '../../ui/sheets/DrawerMarker';
import { useLastNonNull } from '../../ui/sheets/useLastNonNull';
import { THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';
import { useBBPSStore } from './bbps/useBBPSStore';

/** Shows a sheet if the customer has no bill to pay, with the biller's message if there is one. */
export function NoBillDue() {
  const { isAlreadyPaid, customerDataPayload, billPayload, errorMessage } = useBBPSStore();
  // Takes the first value in key order, which for ordinary names is the field filled in first, not
  // the top field of the form. Undefined if nothing has been entered.
  const number = Object.values(billPayload)[0];
  // An empty message from the biller also becomes 'No Bill Due', because `||` is used.
  const message = useLastNonNull(isAlreadyPaid ? errorMessage || 'No Bill Due' : null);

  // Serves both the OK button and the drawer's own closing, so both log the same event.
  const close = () => {
    EventLogger.actionEvent({ action: 'clickedOutsideOfaModal', pageName: 'NO_Bill_Due' });
    // Changes only the flag. The biller and the entered details aren't touched here.
    useBBPSStore.setState({ isAlreadyPaid: false });
  };
  return (
    <Drawer isVisible={isAlreadyPaid} closeModal={close} label="You have no bill to pay">
      <DrawerMarker />
      <OperatorLogo operatorLogoUri={customerDataPayload?.itemIconUrl} size={70} />
      <VynText size="s" fontStyle="semiBold" style={{ marginTop: THEME.SPACING.sm, width: '85%' }}>
        {customerDataPayload?.billerName}
      </VynText>
      <VynText color={THEME.text_body_main}>{number}</VynText>
      <VynText
        size="r"
        fontStyle="bold"
        accessibilityRole="header"
        style={{ marginVertical: THEME.SPACING.r, width: '85%' }}
      >
        {message}
      </VynText>
      <VynButton text="OK" width={VynButtonWidthSize.LARGE} onPress={close} />
      <BBPSLogo />
    </Drawer>
  );
}
