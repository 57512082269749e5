import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../ui/buttons/VynButton';
import { ControlIcon } from '../../ui/icons/ControlIcon';
import { DrawerMarker } from '../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

const { ACTIVE, LOADING, SECONDARY_ACTIVE } = VynButtonTypes;
const { SMALL, LARGE } = VynButtonWidthSize;

/** Labels of confirm buttons that customers can press by accident without losing anything. */
const harmless = ['Lock', 'Deactivate', 'Retry'];

interface ControlQuestionProps {
  /** Name of an icon in `ui/icons/ControlIconSvg.tsx`. */
  icon: string;
  /** True if the icon shows the control as switched on. */
  isOn?: boolean;
  title: string;
  text: string;
  /** Note or error message below the text. */
  children?: ReactNode;
  cancel?: string;
  onCancel: () => void;
  /** Label of the confirm button. Without a label, the sheet only shows information and has a single button. */
  confirm?: string;
  onConfirm?: () => void;
  isBusy?: boolean;
}

/**
 * Content of a sheet that asks the customer to confirm the change of a control, or explains that only another person
 * can change it.
 */
export const ControlQuestion = ({
  icon,
  isOn = false,
  title,
  text,
  children,
  cancel = 'Cancel',
  onCancel,
  confirm,
  onConfirm,
  isBusy = false,
}: ControlQuestionProps) => (
  <View style={styles.column}>
    <DrawerMarker />
    <View style={styles.icon}>
      <ControlIcon id={icon} controlState={isOn} />
    </View>
    <VynText size="r" fontStyle="bold" accessibilityRole="header">
      {title}
    </VynText>
    <VynText color={THEME.text_body_main} style={styles.text}>
      {text}
    </VynText>
    {children}
    {confirm ? (
      <View style={styles.buttons}>
        <VynButton type={SECONDARY_ACTIVE} text={cancel} width={SMALL} onPress={onCancel} />
        <VynButton
          type={isBusy ? LOADING : ACTIVE}
          text={confirm}
          width={SMALL}
          isHarmless={harmless.includes(confirm)}
          onPress={onConfirm}
        />
      </View>
    ) : (
      <VynButton type={ACTIVE} text={cancel} width={LARGE} onPress={onCancel} />
    )}
  </View>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  icon: { width: 100, alignItems: 'center' },
  text: { lineHeight: 21, marginBottom: DIMENSIONS.SPACING.s },
  buttons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.r },
});
