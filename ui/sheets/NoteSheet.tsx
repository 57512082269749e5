import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../buttons/VynButton';
import { Icon, type IconName } from '../icons/Icon';
import { RoundIcon } from '../icons/RoundIcon';
import { StatusMark } from '../icons/StatusMark';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { Drawer } from './Drawer';
import { DrawerMarker } from './DrawerMarker';

interface NoteSheetProps {
  isVisible: boolean;
  onClose: () => void;
  icon?: IconName;
  isWarning?: boolean;
  /** Something is done: a tick stands in the place of the icon. */
  isDone?: boolean;
  title: string;
  text?: string;
  points?: readonly string[];
  button: string;
}

const warning = { color: THEME.state_pending, backgroundColor: THEME.bg_yellow_info };

/** Something to read before going on. */
export const NoteSheet = ({
  isVisible,
  onClose,
  icon,
  isWarning,
  isDone,
  title,
  text,
  points = [],
  button,
}: NoteSheetProps) => (
  <Drawer isVisible={isVisible} closeModal={onClose} label={title}>
    <DrawerMarker />
    <View style={styles.content}>
      {isDone && <StatusMark isGood />}
      {icon && <RoundIcon name={icon} size={72} {...(isWarning && warning)} />}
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
