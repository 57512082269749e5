/*
 * Shows a question in a sheet and reports the answer as a boolean. It holds no state: the parent
 * decides on `isVisible` and hides the sheet by storing the answer. In `PkycDocumentSelection`,
 * choosing a document clears the previous answer, so the question appears again for each choice.
 */
import { StyleSheet, View } from 'react-native';
import { tinted, VynButton, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { Drawer } from '../../../../ui/sheets/Drawer';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface InfoModalProps {
  isVisible: boolean;
  /**
   * Gets true for "Yes" and false for "No". False is a full answer, so a parent has to compare
   * with null to find out whether the question is still open.
   */
  onPressHandler: (livesThere: boolean) => void;
  onHidden: () => void;
}

/**
 * Stands in for the close handler of the drawer. As it leaves the parent's state unchanged,
 * `isVisible` stays true until one of the two buttons is pressed.
 */
const stay = () => {};

/**
 * Asks whether the applicant lives at the address on the document. The dialog only closes after the applicant has
 * answered.
 */
export const InfoModal = ({ isVisible, onPressHandler, onHidden }: InfoModalProps) => (
  <Drawer
    isVisible={isVisible}
    closeModal={stay}
    onHidden={onHidden}
    isSwipeable={false}
    label="Before we proceed"
  >
    <View style={styles.content}>
      <View style={styles.row}>
        <RoundIcon name="receipt" size={52} />
        <RoundIcon name="home" size={52} />
      </View>
      <VynText size="r" fontStyle="bold" accessibilityRole="header">
        Before we proceed
      </VynText>
      <VynText color={THEME.text_body_main}>
        Confirm if you stay at the address mentioned on the document selected
      </VynText>
      <View style={styles.row}>
        <VynButton
          text="No"
          {...tinted}
          width={VynButtonWidthSize.SMALL}
          onPress={() => onPressHandler(false)}
        />
        <VynButton text="Yes" width={VynButtonWidthSize.SMALL} onPress={() => onPressHandler(true)} />
      </View>
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.r,
  },
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
});
