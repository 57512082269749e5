/*
 * Shows the question held in the card controls store inside a drawer and follows its state.
 * LOADING replaces the question with a spinner, SUCCESS with a confirmation that closes itself,
 * and ERROR keeps the question but adds a message and a retry. The buttons call the store's
 * `confirm` and `closeQuestion`; nothing here sends a request or keeps a state of its own.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { ControlIcon } from '../../card/tab/controls/ControlIcon';
import { questionTexts } from '../questionTexts';
import type { QuestionSheet } from '../store/CardControlsStore';
import { useCardControls } from '../useCardControls';
import { useLast } from './useLast';

/** How long a success can be read. */
const SUCCESS_TIME = 1100;

const { ACTIVE, SECONDARY_ACTIVE } = VynButtonTypes;
const { SMALL, LARGE } = VynButtonWidthSize;

/**
 * Rendered with the whole sheet spread into its props, so a new state in the store arrives here as
 * a new `state` prop.
 */
function Content({ question, state }: QuestionSheet) {
  const { closeQuestion, confirm } = useCardControls.getState();
  // The button text is renamed to `action` because `confirm` is already the store's function. An
  // undefined `action` means there is nothing to confirm: the icon is drawn in its off state and a
  // single "Got It" button closes the drawer.
  const { icon, title, subTitle, confirm: action } = questionTexts(question);
  const hasFailed = state === 'ERROR';

  useEffect(() => {
    // Starts the countdown when the state becomes SUCCESS. The cleanup cancels it if the state
    // changes or the content unmounts first, so an old timer can't close a question opened later.
    if (state !== 'SUCCESS') return;
    const timer = setTimeout(closeQuestion, SUCCESS_TIME);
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
      <View style={styles.state} accessibilityLiveRegion="polite">
        <Icon name="check-circle" size={72} color={THEME.state_success} />
        <VynText size="r" fontStyle="bold">
          Done
        </VynText>
      </View>
    );

  // Reached in the remaining states, including ERROR. After a failure "Cancel" becomes "Got It"
  // and the action becomes "Retry", but both buttons keep their handlers, so a retry runs the same
  // `confirm` again.
  return (
    <View style={styles.content}>
      <DrawerMarker />
      <View style={styles.icon}>
        <ControlIcon id={icon} controlState={action !== undefined} />
      </View>
      <VynText size="r" fontStyle="bold" accessibilityRole="header">
        {title}
      </VynText>
      <VynText color={THEME.text_body_main} style={styles.text}>
        {subTitle}
      </VynText>
      {hasFailed && (
        <VynText size="xxs" fontStyle="bold" color="error" accessibilityRole="alert">
          Something went wrong. Please try again.
        </VynText>
      )}
      {action ? (
        <View style={styles.buttons}>
          <VynButton
            type={SECONDARY_ACTIVE}
            text={hasFailed ? 'Got It' : 'Cancel'}
            width={SMALL}
            onPress={closeQuestion}
          />
          <VynButton type={ACTIVE} text={hasFailed ? 'Retry' : action} width={SMALL} onPress={confirm} />
        </View>
      ) : (
        <VynButton type={ACTIVE} text="Got It" width={LARGE} onPress={closeQuestion} />
      )}
    </View>
  );
}

/** Asks before a control, a lock or the over-limit spends change, and tells what became of it. */
export function QuestionModal({ isOnTop }: { isOnTop: boolean }) {
  const sheet = useCardControls((state) => state.questionSheet);
  const closeQuestion = useCardControls((state) => state.closeQuestion);
  const shown = useLast(sheet);
  // Visibility depends on `sheet` and not on `shown`, so clearing the sheet hides the drawer
  // whatever `useLast` still returns for the content. `isOnTop` lets the parent hide the drawer
  // while a question is still in the store.
  return (
    <Drawer isVisible={isOnTop && sheet !== null} closeModal={closeQuestion} label="Change a control">
      {shown && <Content {...shown} />}
    </Drawer>
  );
}

const styles = StyleSheet.create({
  state: { minHeight: 240, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  content: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm, paddingHorizontal: DIMENSIONS.SPACING.l },
  icon: { width: 100, alignItems: 'center' },
  text: { lineHeight: 21, marginBottom: DIMENSIONS.SPACING.s },
  buttons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.r },
});
