/*
 * Shows a drawer with an icon, a question, a confirm button and, if its text is given, a second
 * button that closes the drawer. The parent owns both visibility and loading state, and the sheet
 * only reports presses. While isLoading is set, closing, swiping and the second button are all
 * blocked.
 */
import { StyleSheet, View } from 'react-native';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface QuestionSheetProps {
  isVisible: boolean;
  /** Nobody leaves while the answer is on its way. */
  isLoading?: boolean;
  closeModal: () => void;
  icon: IconName;
  title: string;
  text: string;
  confirm: string;
  /**
   * The sheet doesn't close itself after this call. The parent has to hide it, or set isLoading
   * while the work runs.
   */
  onConfirmPress: () => void;
  /** The other answer. */
  cancel?: string;
}

/** Asks before something ends that the app can't bring back. */
export function QuestionSheet({
  isVisible,
  isLoading = false,
  closeModal,
  icon,
  title,
  text,
  confirm,
  onConfirmPress,
  cancel,
}: QuestionSheetProps) {
  // The drawer gets this wrapper instead of closeModal, so its own requests to close are also
  // ignored during loading, not just presses on the second button.
  const close = () => {
    if (!isLoading) closeModal();
  };
  return (
    <Drawer isVisible={isVisible} closeModal={close} isSwipeable={!isLoading} label={title}>
      <DrawerMarker />
      <View style={styles.content}>
        <RoundIcon name={icon} size={80} color={THEME.text_overdue} backgroundColor={THEME.light_pink} />
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          {title}
        </VynText>
        <VynText color={THEME.text_body_main} style={styles.text}>
          {text}
        </VynText>
        <VynButton
          text={confirm}
          type={isLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
          onPress={onConfirmPress}
        />
        {cancel && <VynButton text={cancel} {...tinted} disabled={isLoading} onPress={close} />}
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.l,
  },
  text: { lineHeight: 22 },
});
