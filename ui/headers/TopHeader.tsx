import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../buttons/Touchable';
import { SCREEN_WIDTH, THEME } from '../theme/THEME';
import { type FontSize, VynText, type VynTextProps } from '../VynText';
import { BackArrow } from './BackArrow';
import { PageTitle } from './PageTitle';

export interface TopHeaderProps {
  text?: string;
  /** Called when the customer taps the back arrow. Without this function, there is no arrow. */
  onBackPress?: () => void;
  showBack?: boolean;
  leftTitle?: string;
  backButtonIconName?: string;
  backgroundColor?: string;
  color?: string;
  textAlign?: VynTextProps['textAlign'];
  titleFontSize?: FontSize;
  right?: ReactNode;
  onRightPress?: () => void;
  /** Accessibility label of the element at the right end, if the element is only an icon. */
  rightLabel?: string;
  rightComponentStyle?: StyleProp<ViewStyle>;
  paddingBottom?: boolean;
}

/** Shows a page header with a title on a coloured background. For a plain header, use `CommonHeader`. */
export const TopHeader = memo(function TopHeader({
  text,
  onBackPress,
  showBack = true,
  leftTitle = '',
  backButtonIconName = 'arrow-back',
  backgroundColor = THEME.tabs_top_primary,
  color = THEME.text_white,
  textAlign = 'center',
  titleFontSize = 'r',
  right,
  onRightPress,
  rightLabel,
  rightComponentStyle,
  paddingBottom = true,
}: TopHeaderProps) {
  const title = { size: titleFontSize, fontStyle: 'bold', color, textAlign, numberOfLines: 1 } as const;
  return (
    <View style={[styles.band, { backgroundColor }]}>
      <View style={[styles.row, { paddingBottom: paddingBottom ? '8%' : 0 }]}>
        <View style={styles.line}>
          {text ? (
            <PageTitle {...title} numberOfLines={2} style={styles.title}>
              {text}
            </PageTitle>
          ) : null}
          {showBack && onBackPress && (
            <BackArrow onPress={onBackPress} icon={backButtonIconName} color={color} style={styles.left}>
              {leftTitle ? (
                <VynText {...title} style={styles.leftTitle}>
                  {leftTitle}
                </VynText>
              ) : null}
            </BackArrow>
          )}
          {right && onRightPress ? (
            <Touchable label={rightLabel} onPress={onRightPress} style={[styles.right, rightComponentStyle]}>
              {right}
            </Touchable>
          ) : null}
          {right && !onRightPress ? <View style={[styles.right, rightComponentStyle]}>{right}</View> : null}
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  band: { width: SCREEN_WIDTH, alignItems: 'center' },
  row: { width: '85%', paddingTop: '10%' },
  line: { minHeight: 28, justifyContent: 'center' },
  title: { marginHorizontal: MIN_TOUCH_SIZE },
  // Keeps the elements at both ends in place, even if the title is long.
  left: { position: 'absolute', left: 0, top: (28 - MIN_TOUCH_SIZE) / 2, maxWidth: '86%' },
  leftTitle: { flexShrink: 1 },
  right: {
    position: 'absolute',
    right: 0,
    top: (28 - MIN_TOUCH_SIZE) / 2,
    minWidth: MIN_TOUCH_SIZE,
    minHeight: MIN_TOUCH_SIZE,
    alignItems: 'flex-end',
    justifyContent: 'center',
    zIndex: 1,
  },
});
