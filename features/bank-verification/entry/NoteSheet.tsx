/*
 * Shows a drawer with an icon, a title, an optional text, an optional list of ticked points and
 * one button. The parent owns the visibility: the button and the drawer's own way of closing both
 * call `onClose`, so the parent can't tell from the call which was used.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface NoteSheetProps {
  isVisible: boolean;
  onClose: () => void;
  icon: IconName;
  /**
   * Serves as the heading and also as the label of the drawer.
   */
  title: string;
  text?: string;
  /**
   * Each point is also the React key of its row, so the points of one note must differ from each
   * other.
   */
  points?: readonly string[];
  button: string;
}

/** Something to read before going on. */
export const NoteSheet = ({ isVisible, onClose, icon, title, text, points = [], button }: NoteSheetProps) => (
  <Drawer isVisible={isVisible} closeModal={onClose} label={title}>
    <DrawerMarker />
    <View style={styles.content}>
      <RoundIcon name={icon} size={72} />
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        {title}
      </VynText>
      {text && <VynText style={styles.text}>{text}</VynText>}
      {points.map((point) => (
        <View key={point} style={styles.point}>
          <Icon name="check" size={18} color={THEME.state_success} />
          <VynText textAlign="left" style={styles.pointText}>
            {point}
          </VynText>
        </View>
      ))}
      <VynButton
        text={button}
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={onClose}
      />
    </View>
  </Drawer>
);

/**
 * `pointText` takes the width left beside the tick, so a long point wraps within the row.
 */
const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.l,
  },
  text: { lineHeight: 22 },
  point: { width: '100%', flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  pointText: { flex: 1 },
});
