/*
 * Offers the bill day choices in a sheet, with the same views and the same store as the full page.
 * It neither loads nor resets the store itself.
 */
import { StyleSheet, View } from 'react-native';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { BillDayViews, type FrameProps } from './BillDayViews';
import { useBillDay } from './useBillDay';

interface EditBillDateModalProps {
  isVisible: boolean;
  onClose: () => void;
}

/**
 * A sheet has no screen footer, so the buttons follow directly below the content.
 */
const Plain = ({ buttons, children }: FrameProps) => (
  <>
    {children}
    {buttons}
  </>
);

/** Sheet on the profile page to change the bill day. The sheet can't be closed while the new day is being saved. */
export function EditBillDateModal({ isVisible, onClose }: EditBillDateModalProps) {
  // The store also sets `isBusy` while it loads the bill days or checks an unknown change, so the
  // sheet stays open during those requests too.
  const isBusy = useBillDay((state) => state.isBusy);
  return (
    <Drawer
      isVisible={isVisible}
      closeModal={() => !isBusy && onClose()}
      propagateSwipe
      label="Change your bill date"
    >
      <DrawerMarker />
      <View style={styles.content}>
        <BillDayViews Frame={Plain} pageName="DashboardProfileScreen" onClose={onClose} />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.r,
  },
});
