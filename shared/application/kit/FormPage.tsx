import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { BasicScreen } from '../../../ui/BasicScreen';
import { AboveKeyboard } from '../../../ui/sheets/AboveKeyboard';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { ConfirmButton } from './ConfirmButton';

export interface FormPageProps {
  header: ReactNode;
  children: ReactNode;
  justifyContent?: ViewStyle['justifyContent'];
  onConfirmPress?: () => void;
  confirmText?: string;
  isConfirmActive?: boolean;
  inActiveMsg?: string | null;
  isLoading?: boolean;
  /** Keeps the button at the bottom edge, over the form. */
  isFloating?: boolean;
  /** Without it the page leads only forward. */
  onBackPress?: () => void;
  navigation: Pick<AppNavigator, 'navigate'>;
}

/** The frame of a form: its head, its fields and, at the foot, the button that confirms it. */
export function FormPage({
  header,
  children,
  justifyContent = 'space-evenly',
  onConfirmPress = () => {},
  confirmText = 'Confirm',
  isConfirmActive = true,
  inActiveMsg = 'Please Enter all details',
  isLoading = false,
  isFloating = false,
  onBackPress,
  ...frame
}: FormPageProps) {
  const { top, bottom } = useInsets();
  const goBack = () => {
    onBackPress?.();
    return true;
  };
  const button = (
    <View style={[styles.foot, isFloating && styles.floating, { paddingBottom: bottom }]}>
      <ConfirmButton
        text={confirmText}
        onPress={onConfirmPress}
        isActive={isConfirmActive}
        inActiveMsg={inActiveMsg}
        isLoading={isLoading}
        width={SCREEN_WIDTH * 0.7}
      />
    </View>
  );
  return (
    <BasicScreen
      {...frame}
      onBackPress={goBack}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
    >
      <AboveKeyboard style={styles.fill}>
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.fill}>
          <View style={[styles.column, { minHeight: SCREEN_HEIGHT - top }]}>
            {header}
            <View style={[styles.body, { justifyContent }]}>{children}</View>
            {!isFloating && button}
          </View>
        </ScrollView>
        {isFloating && button}
      </AboveKeyboard>
    </BasicScreen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { alignItems: 'center' },
  body: { flexGrow: 1, width: SCREEN_WIDTH, alignItems: 'center' },
  foot: { minHeight: 72, alignItems: 'center', justifyContent: 'center' },
  floating: {
    position: 'absolute',
    bottom: 0,
    width: SCREEN_WIDTH,
    paddingTop: DIMENSIONS.SPACING.s,
    backgroundColor: THEME.bg_primary_background,
  },
});
