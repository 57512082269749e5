/*
 * Shows a drawer that asks for the customer's reason, with a text field if they choose "Other".
 * The chosen index and the text live in the drawer's own state, and `onSubmit` receives them as
 * the id of the reason and the comment. The parent decides whether the drawer is open: `isVisible`
 * comes from there, and closing only asks for a change through `toggleModal`. Nothing can be
 * submitted until a reason is chosen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTask } from '../../../core/navigation/useTask';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { RadioRows } from '../../../ui/forms/RadioRows';
import { WordsField } from '../../../ui/forms/WordsField';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { DIMENSIONS, MODAL, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';
import type { DeclineSurvey } from './declineSurvey';

/** Index of the reason "Other", which shows a text field. */
const OTHER_REASON = 3;

interface SurveyDrawerProps {
  data: DeclineSurvey;
  toggleModal: (isOpen: boolean) => void;
  /**
   * Has to close the drawer too, because the drawer doesn't call `toggleModal` after sending.
   * `submitSurvey` in `useIncreaseLimit` does this even if the request fails.
   */
  onSubmit: (reasonId: string, text: string) => Promise<void>;
  isVisible: boolean;
  /** Last day of the offer, for example "5 March". "" if the offer has no expiry date. */
  expiryDate: string;
}

/** Asks why the customer doesn't want the new credit limit. */
export function SurveyDrawer({ data, toggleModal, onSubmit, isVisible, expiryDate }: SurveyDrawerProps) {
  // `fetchDeclineSurvey` only returns surveys in which both questions have a title and at least
  // one selection, so `words.selections[0]` can be read below without a check.
  const [reason, words] = data.choices;
  // Undefined until a reason is chosen. Compare it with undefined instead of testing for truth,
  // because 0 is the index of the first reason.
  const [chosen, setChosen] = useState<number>();
  // May stay blank: `sendSurvey` writes 'empty' for a blank comment, so a reason alone is enough.
  const [text, setText] = useState('');
  // `isSending` disables the button while `onSubmit` runs, so a second press doesn't send the
  // survey twice.
  const { isBusy: isSending, run } = useTask();
  const { bottom } = useInsets();
  const close = () => toggleModal(false);

  // `RadioRows` gets its options from `reason.selections` in the same order, so index 1 stands for
  // the second selection. Sorting or filtering only the options would send the wrong id.
  const submit = (index: number) =>
    run(async () => {
      await onSubmit(reason.selections[index].choiceSelectionUUId, text);
    });

  return (
    <ModalLayer isVisible={isVisible} onClose={close} swipe="down" duration={500} label={reason.title}>
      <View style={[MODAL.infoContainer, { paddingBottom: DIMENSIONS.SPACING.r + bottom }]}>
        <DrawerMarker />
        <View style={styles.column}>
          <VynText size="m" fontStyle="bold" accessibilityRole="header" style={styles.title}>
            {reason.title}
          </VynText>
          <RadioRows
            label={reason.title}
            options={reason.selections.map(({ displayText }) => displayText)}
            chosen={chosen}
            onChoose={setChosen}
          />
          {chosen === OTHER_REASON && (
            <View style={styles.words}>
              <VynText fontStyle="semiBold" textAlign="left">
                {words.title}
              </VynText>
              <WordsField
                label={words.title}
                placeholder={words.selections[0].displayText}
                value={text}
                onChangeText={setText}
                maxLength={100}
                submitBehavior="blurAndSubmit"
                returnKeyType="done"
                style={styles.input}
              />
            </View>
          )}
          {expiryDate !== '' && (
            <VynText size="xxs" color={THEME.text_body_main} style={styles.reminder}>
              {`If you do change your mind, you can come back and accept this higher limit till ${expiryDate}.`}
            </VynText>
          )}
          <VynButton
            text="Submit"
            type={chosen === undefined ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
            width={VynButtonWidthSize.LARGE}
            disabled={chosen === undefined || isSending}
            loading={isSending}
            onPress={() => chosen !== undefined && submit(chosen)}
          />
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.sm },
  title: { marginBottom: DIMENSIONS.SPACING.xs, lineHeight: 24 },
  words: { gap: DIMENSIONS.SPACING.s },
  input: { minHeight: 72, padding: DIMENSIONS.SPACING.sm },
  reminder: { marginVertical: DIMENSIONS.SPACING.xs, lineHeight: 18 },
});
