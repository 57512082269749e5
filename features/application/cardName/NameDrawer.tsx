/*
 * Shows one drawer with two kinds of content, chosen by `drawer`: a request to confirm the name,
 * or an explanation of a problem with it. The button follows the content: "Confirm" passes control
 * to `onConfirm`, while "Retry" only closes the drawer so that the applicant can edit the name.
 */
import { StyleSheet, View } from 'react-native';
import { useIsAddOnHolder } from '../../../core/session/cardHolder';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { CardName, NameQuestion } from './useEmbossingName';

/**
 * The keys are the values of `NameQuestion` other than "confirm", so a new kind of problem needs
 * an entry here. "empty" and "tooLong" come from the check in the app, "mismatch" from the attempt
 * to save. The text repeats the limit of 26 and must change together with that check.
 */
const faults = {
  empty: {
    title: 'Field Cannot Be Empty',
    text: 'First Name cannot be empty. Please enter First Name to proceed.',
  },
  tooLong: {
    title: 'Character Limit Exceeded',
    text: 'Full Name cannot exceed a total of 26 characters. Please try again to proceed.',
  },
  mismatch: {
    title: 'Name Mismatch',
    text: 'Name entered does not resemble the name on your PAN Card. Please try again to proceed.',
  },
} as const;

interface NameDrawerProps {
  /**
   * Null closes the drawer.
   */
  drawer: NameQuestion | null;
  closeModal: () => void;
  name: CardName;
  /** True if the card is secured by a deposit. */
  isSecured: boolean;
  onConfirm: () => void;
}

/** Asks the applicant to confirm the name, or explains what is wrong with it. */
export function NameDrawer({ drawer, closeModal, name, isSecured, onConfirm }: NameDrawerProps) {
  // `drawer` is already null during the closing animation, so the dialog keeps showing the last content.
  const shown = useLastNonNull(drawer);
  // Undefined for "confirm" and also before the drawer has first been opened; both cases use the
  // confirmation content.
  const fault = shown && shown !== 'confirm' ? faults[shown] : undefined;
  return (
    <Drawer isVisible={drawer !== null} closeModal={closeModal} label={fault?.title ?? 'Your name'}>
      <DrawerMarker />
      <View style={styles.column}>
        {fault ? (
          <>
            <VynText size="r" fontStyle="bold" accessibilityRole="header">
              {fault.title}
            </VynText>
            <VynText color={THEME.text_body_main} style={styles.text}>
              {fault.text}
            </VynText>
          </>
        ) : (
          <Confirmation name={name} isSecured={isSecured} />
        )}
        <VynButton
          text={fault ? 'Retry' : 'Confirm'}
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={fault ? closeModal : onConfirm}
        />
      </View>
    </Drawer>
  );
}

function Confirmation({ name, isSecured }: { name: CardName; isSecured: boolean }) {
  const bankCode = useSession((data) => data.bankCode);
  const isAddOnHolder = useIsAddOnHolder();
  // An add-on holder gets the plastic card's wording even if the card isn't secured.
  const isPlastic = isSecured || isAddOnHolder;
  // The name is still as typed, so it is trimmed for display: " RAO " appears as "RAO".
  const part = (label: string, text: string) => (
    <View style={styles.part}>
      <VynText size="xxs" textAlign="left" color={THEME.text_gray}>
        {label}
      </VynText>
      <VynText size="m" fontStyle="bold" textAlign="left">
        {text.trim()}
      </VynText>
    </View>
  );
  // The bank code brings its own trailing space, so the sentence has no double space without it.
  // The metal card's sentence doesn't mention the bank.
  return (
    <>
      <VynText size="r" fontStyle="bold" accessibilityRole="header">
        {isPlastic
          ? `This name will appear on your ${bankCode ? `${bankCode} ` : ''}Quorvel credit card`
          : 'This name will appear on your Metal Card'}
      </VynText>
      {part('First name', name.firstName)}
      {part('Last name', name.lastName)}
      <VynText color={THEME.text_body_main} style={styles.text}>
        Please confirm if you want to proceed, you can edit it by going back.
      </VynText>
    </>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 21 },
  part: { alignSelf: 'stretch', gap: DIMENSIONS.SPACING.xs },
});
