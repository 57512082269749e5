/*
 * Lays out a note as a row, with an icon or a custom logo at the start and a column of header,
 * text and children beside it. The caller's `style` is split in two: the width has a default of
 * its own, and the remaining values go on top of the default box style.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { type FontSize, VynText } from '../VynText';

export const LOGO_TYPES = { info: 'info', logo: 'logo' } as const;

export interface InfoNoteContainerProps {
  header?: string;
  text?: ReactNode;
  /**
   * Only applies if `text` is a string. Other elements are rendered as they are and bring their
   * own size.
   */
  textSize?: FontSize;
  /**
   * Space around the text alone. The header and the children stay outside it.
   */
  textPadding?: number;
  logoType?: keyof typeof LOGO_TYPES;
  /** Function that renders a custom logo. Only used if `logoType` is `LOGO_TYPES.logo`. */
  logoData?: { logo?: () => ReactNode };
  style?: {
    backgroundColor?: string;
    containerWidth?: DimensionValue;
    borderRadius?: number;
    borderWidth?: number;
    borderColor?: string;
    padding?: number;
  };
  children?: ReactNode;
}

/** Shows a note with an icon or a logo. The box is yellow by default. */
export function InfoNoteContainer({
  header,
  text,
  textSize = 'xxs',
  textPadding = 0,
  logoType = LOGO_TYPES.info,
  logoData,
  style: { containerWidth = DIMENSIONS.CONTAINER_WIDTH, ...boxStyle } = {},
  children,
}: InfoNoteContainerProps) {
  // `boxStyle` comes last so that a caller can replace the yellow background, the padding or the
  // corners. With the logo type but no `logo` function, nothing is drawn at the start, not even
  // the info icon.
  return (
    <View style={[styles.box, { width: containerWidth }, boxStyle]}>
      {logoType === LOGO_TYPES.logo ? (
        logoData?.logo?.()
      ) : (
        <Icon name="info" size={20} color={THEME.text_warn} />
      )}
      <View style={styles.content}>
        {header ? (
          <VynText size="xs" fontStyle="bold" textAlign="left">
            {header}
          </VynText>
        ) : null}
        <View style={{ padding: textPadding }}>
          {typeof text === 'string' ? (
            <VynText size={textSize} textAlign="left">
              {text}
            </VynText>
          ) : (
            text
          )}
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.bg_yellow_info,
  },
  content: { flex: 1, gap: DIMENSIONS.SPACING.xs },
});
