/*
 * Shows the consent text in a drawer whose visibility belongs to the caller. Closing the drawer
 * only reports `ModalAction.CLOSE` through `handleModalAction`; the drawer stays visible until the
 * caller passes `showModal` as false. The component doesn't report `OPEN` itself, because the
 * caller decides when to show the drawer.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { keysAsValues } from '../../../core/helpers/keysAsValues';
import { settings } from '../../../core/settings';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Each value must also be a valid `ModalActionName`, because `ModalAction.CLOSE` is passed
 * directly to `handleModalAction`. Freezing stops importers from changing the shared object.
 */
export const ModalAction = Object.freeze(keysAsValues('OPEN', 'CLOSE'));
export type ModalActionName = keyof typeof ModalAction;

/** Consent that the applicant gives by accepting a bank's offer. */
export const consent = `By continuing I agree that to avail certain services on 'Quorvel' ("App"), I will be required to provide the below personal information to ${settings.legalName} ("Company") which includes the following:`;

/**
 * Each text is also the React key of its paragraph, so two equal texts would collide. The order
 * matters, because the numbered items continue the sentence before them.
 */
const paragraphs = [
  consent,
  '(1) Name, (2) Date of birth, (3) Contact number, (4) Gender, (5) Email ID, (6) PAN and (7) Current address.',
  'User hereby authorizes and expressly consents to Company:',
  '(1) that all information provided on the App, including the personal information as mentioned above may be shared with financial institutions and banking partners ("Partners"),',
  "(2) that such Partners can contact credit information companies to extract user's credit information for the purposes of imparting product knowledge and card offers,",
];

interface TncModalProps {
  showModal: boolean;
  handleModalAction: (action: ModalActionName) => void;
}

export const TncModal = ({ showModal, handleModalAction }: TncModalProps) => (
  <Drawer
    isVisible={showModal}
    closeModal={() => handleModalAction(ModalAction.CLOSE)}
    label="Terms & Conditions"
    propagateSwipe
  >
    <DrawerMarker />
    <VynText size="m" fontStyle="bold" accessibilityRole="header">
      Terms & Conditions
    </VynText>
    <ScrollView style={styles.area} contentContainerStyle={styles.texts}>
      {paragraphs.map((paragraph) => (
        <VynText key={paragraph} textAlign="left" color={THEME.text_body_main} style={styles.text}>
          {paragraph}
        </VynText>
      ))}
    </ScrollView>
  </Drawer>
);

/**
 * These sizes are calculated once, when the module loads. On a screen 800 high, the text area
 * grows to at most 480 and then scrolls.
 */
const styles = StyleSheet.create({
  area: { maxHeight: SCREEN_HEIGHT * 0.6 },
  texts: { width: SCREEN_WIDTH * 0.85, gap: 12, paddingTop: 16 },
  text: { lineHeight: 21 },
});
