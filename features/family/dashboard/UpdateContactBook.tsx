/*
 * Shows a box that offers to search the contacts, with a button that starts the search. The parent
 * decides when the offer appears and runs the search itself.
 */
import { StyleSheet, View } from 'react-native';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { FamilyBox } from '../FamilyBox';

interface UpdateContactBookProps {
  /**
   * Starts the search in the parent, which asks for permission first if needed.
   */
  handleSyncModal: () => void;
  /**
   * Shows progress and also disables the button, so a second press can't start another search
   * while one is running.
   */
  loading: boolean;
}

/** Asks the customer for permission to search the phone's contacts for the numbers of relatives. */
export const UpdateContactBook = ({ handleSyncModal, loading }: UpdateContactBookProps) => (
  <FamilyBox>
    <View style={styles.row}>
      <RoundIcon name="group" size={48} />
      <View style={styles.texts}>
        <VynText size="s" fontStyle="bold" textAlign="left">
          Update Contact Book!
        </VynText>
        <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.text}>
          Syncing your Contact Book helps you create your Network of Family
        </VynText>
      </View>
    </View>
    <VynButton
      text="Update Contacts"
      {...tinted}
      loading={loading}
      disabled={loading}
      width="100%"
      onPress={handleSyncModal}
    />
  </FamilyBox>
);

/**
 * `flex: 1` lets the texts take the width beside the icon and wrap there instead of running past
 * the box.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  text: { lineHeight: 18 },
});
