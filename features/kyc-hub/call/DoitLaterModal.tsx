/*
 * Asks for one or more reasons in a drawer, sends them to the backend and then lets the parent
 * close the page behind it. The outer component keeps no state: visibility comes in through
 * `isVisible`, and both ways of closing go out through `handleCloseModal`. The inner `Reasons`
 * holds the selection and runs the request, and reports back through `onDone` only once the
 * request has succeeded.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useTask } from '../../../core/navigation/useTask';
import { consumeKycError } from '../../../shared/kyc-hub/consumeKycError';
import { KycAPI } from '../../../shared/kyc-hub/KycAPI';
import { Button } from '../../../ui/buttons/Button';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { doLaterReasons } from './doLaterReasons';
import { ReasonRadioButton } from './ReasonRadioButton';

interface DoitLaterModalProps {
  isVisible: boolean;
  /** Closes the dialog. If `allowAgain` is false, the page behind the dialog closes too. */
  handleCloseModal: (allowAgain?: boolean) => void;
}

const pageName = 'DoitLaterModal';

/** Asks why the applicant wants to do the video call later. */
export function DoitLaterModal({ isVisible, handleCloseModal }: DoitLaterModalProps) {
  useEffect(() => {
    // The effect depends on `isVisible` alone, so the page event is sent when the drawer becomes
    // visible and not on other renders while it is open.
    if (isVisible) EventLogger.pageEvent({ pageName });
  }, [isVisible]);
  // Calls the handler without an argument, so `allowAgain` is undefined and not false, and the
  // page behind stays open. The wrapper also keeps the press event of `Touchable` from arriving as
  // `allowAgain`.
  const close = () => handleCloseModal();
  return (
    <Drawer isVisible={isVisible} closeModal={close} label="I will do it later because ...">
      <View style={styles.head}>
        <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.title}>
          I will do it later because ...
        </VynText>
        <Touchable label="Close" onPress={close} style={styles.close}>
          <Icon name="close" />
        </Touchable>
      </View>
      {/*
       * `Reasons` stores the selected reasons and unmounts when the drawer closes, so nothing is selected when the
       * drawer opens again.
       */}
      <Reasons onDone={() => handleCloseModal(false)} />
    </Drawer>
  );
}

function Reasons({ onDone }: { onDone: () => void }) {
  const [selected, setSelected] = useState<readonly number[]>([]);
  const { isBusy, run } = useTask();
  // Uses the updater form, so that two quick presses both build on the latest selection. With [0,
  // 2] selected, pressing 2 gives [0] and pressing 1 gives [0, 2, 1].
  const toggle = (index: number) =>
    setSelected((now) => (now.includes(index) ? now.filter((each) => each !== index) : [...now, index]));

  const confirm = () =>
    run(async () => {
      // Filters the full list instead of mapping `selected`, because `selected` is in the order of
      // the presses. Pressing row 2 and then row 0 still gives PAN_NOT_ISSUED before PAN_DAMAGED.
      const optionList = doLaterReasons
        .filter((_, index) => selected.includes(index))
        .map(({ keyProperty }) => keyProperty);
      // Logged before the request, so a failed attempt is logged too, and confirming again logs
      // the reasons again.
      EventLogger.actionEvent({ action: 'reasonGiven', pageName, optionList });
      try {
        await KycAPI.vkycDolater(optionList);
        // Must stay behind the `await`: if the request fails, this line is skipped and the
        // selection is kept, so the applicant can confirm again.
        onDone();
      } catch (error) {
        consumeKycError({ error, showMessage: true });
      }
    });

  const isActive = selected.length > 0;
  return (
    <View style={styles.content}>
      {doLaterReasons.map(({ text, keyProperty }, index) => (
        <ReasonRadioButton
          key={keyProperty}
          text={text}
          isSelected={selected.includes(index)}
          itemIndex={index}
          onClick={toggle}
        />
      ))}
      <View style={styles.note}>
        <Icon name="info" size={18} color={THEME.text_gray} />
        <VynText size="xxs" color={THEME.text_gray} textAlign="left" style={styles.title}>
          Please complete the video verification within 72 hours from now. If it is not completed by then, you
          will have to re-do the Aadhaar verification.
        </VynText>
      </View>
      <Button
        text="Confirm"
        width="100%"
        disabled={!isActive || isBusy}
        loading={isBusy}
        color={isActive ? THEME.bg_button : THEME.button_inactive}
        textColor={isActive ? THEME.text_white : THEME.text_inactive}
        onPress={confirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { width: DIMENSIONS.CONTAINER_WIDTH, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  close: { width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE, alignItems: 'flex-end', justifyContent: 'center' },
  content: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.sm },
  note: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s, marginVertical: DIMENSIONS.SPACING.s },
});
