/*
 * Frames a form with a scrolling area for the header and fields, and a footer with the confirm
 * button. Both are inside `AboveKeyboard`. The caller owns the form's state and decides through
 * `isConfirmActive` whether a press confirms or shows `inActiveMsg`. The page itself holds only a
 * ref to the scroll area.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { BasicScreen } from '../../../ui/BasicScreen';
import { Footer } from '../../../ui/Footer';
import { FormScroll, type FormScrollHandle } from '../../../ui/forms/FormScroll';
import { AboveKeyboard } from '../../../ui/sheets/AboveKeyboard';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { ConfirmButton } from './ConfirmButton';

export interface FormPageProps {
  header: ReactNode;
  children: ReactNode;
  justifyContent?: ViewStyle['justifyContent'];
  onConfirmPress?: () => void;
  confirmText?: string;
  isConfirmActive?: boolean;
  /**
   * Undefined selects the default text, while null disables the inactive button, so that a press
   * shows no message.
   */
  inActiveMsg?: string | null;
  isLoading?: boolean;
  /** Undefined if the applicant can't go back. */
  onBackPress?: () => void;
  navigation: Pick<AppNavigation, 'navigate'>;
}

export function FormPage({
  header,
  children,
  justifyContent = 'space-evenly',
  onConfirmPress = () => {},
  confirmText = 'Confirm',
  isConfirmActive = true,
  inActiveMsg = 'Please Enter all details',
  isLoading = false,
  onBackPress,
  ...frame
}: FormPageProps) {
  const fields = useRef<FormScrollHandle>(null);
  const goBack = () => {
    onBackPress?.();
    // By React Native's convention, true means that the back press has been handled, even if there
    // is no `onBackPress`.
    return true;
  };
  return (
    <BasicScreen
      {...frame}
      onBackPress={goBack}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
    >
      <AboveKeyboard style={styles.fill}>
        <FormScroll ref={fields} style={styles.fill} contentContainerStyle={styles.column}>
          {header}
          <View style={[styles.body, { justifyContent }]}>{children}</View>
        </FormScroll>
        <Footer ground={THEME.bg_primary_background}>
          <View style={styles.button}>
            <ConfirmButton
              text={confirmText}
              onPress={() => {
                onConfirmPress();
                // Runs right after the handler returns, without waiting for asynchronous work that
                // it started. An inactive button doesn't get here.
                fields.current?.showFault();
              }}
              isActive={isConfirmActive}
              inActiveMsg={inActiveMsg}
              isLoading={isLoading}
              width={SCREEN_WIDTH * 0.7}
            />
          </View>
        </Footer>
      </AboveKeyboard>
    </BasicScreen>
  );
}

/**
 * `column` and `body` both grow, so `justifyContent` has spare height to distribute when the form
 * is shorter than the screen.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { flexGrow: 1, alignItems: 'center', paddingBottom: THEME.SPACING.l },
  body: { flexGrow: 1, width: SCREEN_WIDTH, alignItems: 'center' },
  button: { alignSelf: 'center' },
});
