/*
 * Shows a drawer with the things to prepare before a video call. It holds no state: the parent
 * decides when it is visible and gets one callback, which serves both the button and the closing
 * of the drawer.
 */
import { StyleSheet, View } from 'react-native';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Each text is also the React key of its row, so the texts must be different from each other.
 */
const documents = [
  'Keep your original PAN card with you. Photos are not accepted for verification',
  'Keep white paper and a pen (blue or black ink) with you for signature',
];

/**
 * The callback has no argument, so the parent can't tell a press on the button from another way of
 * closing. Nothing here sets `isVisible` to false, which is up to the parent.
 */
interface InfoModalProps {
  isVisible: boolean;
  /** Starts the video call. Called whenever the dialog closes, even without a press on its button. */
  onReady: () => void;
}

/** Lists the documents that the applicant needs for the video call. */
export const InfoModal = ({ isVisible, onReady }: InfoModalProps) => (
  <Drawer isVisible={isVisible} closeModal={onReady} label="Documents to keep handy">
    <DrawerMarker />
    <View style={styles.content}>
      <VynText size="r" fontStyle="bold" accessibilityRole="header">
        Documents to keep handy
      </VynText>
      <KycIllustration subject="papers" width={SCREEN_WIDTH * 0.4} />
      {documents.map((text) => (
        <View key={text} style={styles.row}>
          <Icon name="check-circle" size={20} color={THEME.waitlist_blue} />
          <VynText textAlign="left" style={styles.text}>
            {text}
          </VynText>
        </View>
      ))}
      <InfoNoteContainer
        text="Stay in a well-lit place for your video call"
        style={{ backgroundColor: THEME.bg_update }}
      />
      <VynButton text="I'm Ready" type={VynButtonTypes.ACTIVE} width="100%" onPress={onReady} />
    </View>
  </Drawer>
);

/**
 * The text takes the width beside the icon and wraps there. Without `flex: 1`, a long sentence
 * could run past the edge of the row.
 */
const styles = StyleSheet.create({
  content: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  text: { flex: 1, lineHeight: 20 },
});
