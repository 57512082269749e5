/*
 * Shows the drawer between the "Create trip" button of the details page and the request that
 * creates the trip. It keeps no state: the parent controls visibility, error and loading, and runs
 * both actions. While the request is running, neither closing the drawer nor "Cancel" calls
 * `onCancel`, so the drawer is still there to show the outcome.
 */
import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { TripIllustration } from '../TripIllustration';

interface CreateConfirmationModalProps {
  showModal: boolean;
  /** Reason why the trip couldn't be created. Undefined before the first attempt. */
  error?: string;
  loading: boolean;
  /**
   * Also serves as the retry: after a failure, the reason replaces the warning text, and the same
   * button starts another attempt.
   */
  proceedAction: () => void;
  /**
   * Called by "Cancel" and when the drawer asks to be closed, but not while `loading` is true.
   */
  onCancel: () => void;
}

/** Asks for confirmation before a trip is created, because customers can't change a trip afterwards. */
export const CreateConfirmationModal = ({
  showModal,
  error,
  loading,
  proceedAction,
  onCancel,
}: CreateConfirmationModalProps) => (
  <Drawer
    isVisible={showModal}
    closeModal={() => !loading && onCancel()}
    closesBeside={false}
    isSwipeable={false}
    label="Create trip"
  >
    <View style={styles.column}>
      <TripIllustration width={180} />
      <AnnouncedText color={error ? 'error' : 'black'} style={styles.text}>
        {error ??
          'You can’t edit a trip after you create it. To change it, delete the trip and create a new one.'}
      </AnnouncedText>
      <VynButton
        text="Create Trip"
        type={loading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
        onPress={proceedAction}
      />
      <VynButton text="Cancel" {...tinted} disabled={loading} onPress={onCancel} />
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  text: { lineHeight: 22 },
});
