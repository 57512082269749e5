/*
 * Lays out a notice as a single column: picture, title, lines, extra content and one button. It
 * keeps no state, so the caller decides through the props what the button says and does and when
 * it is busy.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';

interface StatusNoticeProps {
  picture: ReactNode;
  title: string;
  /**
   * Each line is also its own React key, so two equal lines in one notice would clash.
   */
  lines?: readonly string[];
  button: string;
  onPress: () => void;
  /**
   * Shows the button as loading and disables it, so a second press can't start the action again.
   */
  isBusy?: boolean;
  /**
   * Stands between the lines and the button, like the permission rows in `PermissionPanel`.
   */
  children?: ReactNode;
}

/** Explains why UPI can't open, with a button for the next step. */
export const StatusNotice = ({
  picture,
  title,
  lines = [],
  button,
  onPress,
  isBusy = false,
  children,
}: StatusNoticeProps) => (
  <View style={styles.column}>
    {picture}
    <AnnouncedText size="l" fontStyle="bold" accessibilityRole="header" style={styles.title}>
      {title}
    </AnnouncedText>
    {lines.map((line) => (
      <AnnouncedText key={line} color={THEME.text_body_main} style={styles.line}>
        {line}
      </AnnouncedText>
    ))}
    {children}
    <View style={styles.button}>
      <VynButton
        text={button}
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        loading={isBusy}
        disabled={isBusy}
        onPress={onPress}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  title: { marginTop: DIMENSIONS.SPACING.sm, lineHeight: 28 },
  line: { lineHeight: 21 },
  button: { marginTop: DIMENSIONS.SPACING.r },
});
