/*
 * Shows the question held in the `useCardControls` store and follows its state: a spinner while
 * the change is sent, a check mark after success, and the question with an error line after a
 * failure. `QuestionModal` decides whether the drawer is visible, and `Content` picks the view and
 * calls `confirm` or `closeQuestion` of the store.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { Icon } from '../../../ui/icons/Icon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { ControlQuestion } from '../ControlQuestion';
import { questionTexts } from '../questionTexts';
import { type ConfirmSheet, useCardControls } from '../useCardControls';

const SUCCESS_TIME_MS = 1100;

function Content({ question, state }: ConfirmSheet) {
  const { closeQuestion, confirm } = useCardControls.getState();
  const { icon, title, subTitle, confirm: action } = questionTexts(question);
  const hasFailed = state === 'ERROR';

  // The success view closes itself after 1100 ms. The cleanup stops the timer if the state changes
  // or the component unmounts first. Otherwise an old timer could close a question that was opened
  // in the meantime.
  useEffect(() => {
    if (state !== 'SUCCESS') return;
    const timer = setTimeout(closeQuestion, SUCCESS_TIME_MS);
    return () => clearTimeout(timer);
  }, [state, closeQuestion]);

  if (state === 'LOADING')
    return (
      <View style={styles.state}>
        <LoaderAnimation height={88} width={88} />
      </View>
    );
  if (state === 'SUCCESS')
    return (
      <View style={styles.state}>
        <Icon name="check-circle" size={72} color={THEME.state_success} />
        <AnnouncedText size="r" fontStyle="bold">
          Done
        </AnnouncedText>
      </View>
    );

  // Without an action, as for a parental lock, there is nothing to confirm and the cancel button
  // reads "Got It". After a failure, "Retry" calls the same `confirm` again.
  return (
    <ControlQuestion
      icon={icon}
      isOn={action !== undefined}
      title={title}
      text={subTitle}
      cancel={hasFailed || !action ? 'Got It' : 'Cancel'}
      onCancel={closeQuestion}
      confirm={action && (hasFailed ? 'Retry' : action)}
      onConfirm={confirm}
    >
      {hasFailed && (
        <AnnouncedText size="xxs" fontStyle="bold" color="error">
          Something went wrong. Please try again.
        </AnnouncedText>
      )}
    </ControlQuestion>
  );
}

/**
 * Asks the customer to confirm a change of the card settings, such as locking the card. Shows the result afterwards.
 */
export function QuestionModal() {
  const sheet = useCardControls((state) => state.questionSheet);
  const closeQuestion = useCardControls((state) => state.closeQuestion);
  // Keeps the last question after the store has set `questionSheet` to null, so the drawer doesn't
  // lose its content at the moment it starts to close.
  const shown = useLastNonNull(sheet);
  return (
    <Drawer isVisible={sheet !== null} closeModal={closeQuestion} label="Change your card controls">
      {shown && <Content {...shown} />}
    </Drawer>
  );
}

const styles = StyleSheet.create({
  state: { minHeight: 240, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
});
