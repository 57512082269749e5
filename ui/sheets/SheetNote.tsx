/*
 * Lays out the content of a sheet from top to bottom: drawer marker, mark or icon, title, text,
 * checked points and finally `children`, where `NoteSheet` puts its button. It keeps no state, so
 * the props alone decide which parts appear. `isDone` and `icon` are tested separately, and a
 * sheet that sets both shows both.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../icons/Icon';
import { RoundIcon } from '../icons/RoundIcon';
import { StatusMark } from '../icons/StatusMark';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { DrawerMarker } from './DrawerMarker';

export interface SheetNoteProps {
  icon?: IconName;
  /**
   * Colours only the round icon, so it has no effect without `icon`. If `isFinal` is set too, the
   * icon is red, because those colours are spread last.
   */
  isWarning?: boolean;
  /** True if the action can't be undone. The icon is red then. */
  isFinal?: boolean;
  /** True if the action was successful. The icon is a check mark then. */
  isDone?: boolean;
  title?: string;
  text?: string;
  /**
   * Each text is also the React key of its row, so the texts in one list must differ.
   */
  points?: readonly string[];
}

const warning = { color: THEME.state_pending, backgroundColor: THEME.bg_yellow_info };
const final = { color: THEME.text_overdue, backgroundColor: THEME.light_pink };

export const SheetNote = ({
  icon,
  isWarning,
  isFinal,
  isDone,
  title,
  text,
  points = [],
  children,
}: SheetNoteProps & { children: ReactNode }) => (
  <>
    <DrawerMarker />
    <View style={styles.content}>
      {isDone && <StatusMark isGood />}
      {icon && <RoundIcon name={icon} size={72} {...(isWarning && warning)} {...(isFinal && final)} />}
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
      {children}
    </View>
  </>
);

/**
 * The content takes 85% of the app's width, for example 306 of 360 points. `pointText` fills what
 * the check mark leaves of its row, so that a long point wraps beside the mark.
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
