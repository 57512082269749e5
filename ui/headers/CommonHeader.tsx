/*
 * Lays out a bar as wide as the screen, with a title, optional elements at both ends and optional
 * smaller text below. Only the title takes up space in its line: the end elements are positioned
 * absolutely over it, so margins on the title must keep it clear of them. The props decide which
 * margins apply and how much padding the row gets. A `left` element built inline by the parent is
 * a new prop at each render, which defeats `memo`.
 */
import { memo, type ReactNode } from 'react';
import {
  type DimensionValue,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../buttons/Touchable';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../theme/THEME';
import { VynText, type VynTextProps } from '../VynText';
import { BackArrow } from './BackArrow';
import { PageTitle } from './PageTitle';

interface CommonHeaderProps {
  text: string;
  /**
   * Without it, the arrow still appears while `showBack` is true, but a tap does nothing.
   */
  onBackPress?: () => void;
  showBack?: boolean;
  backgroundColor?: string;
  color?: string;
  /** The name is misleading: this element is at the right end of the header. */
  left?: ReactNode;
  leftComponentStyle?: StyleProp<ViewStyle>;
  textAlign?: VynTextProps['textAlign'];
  subText?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
  backButtonIconName?: string;
  curveBorder?: boolean;
  paddingTopPercentage?: number;
  onRightPress?: () => void;
  /** Accessibility label of the element at the right end, if the element is only an icon. */
  rightLabel?: string;
}

const percent = (value: number): DimensionValue => `${value}%`;

/** Shows a plain header with a title and a back arrow. For a header on a coloured background, use `TopHeader`. */
export const CommonHeader = memo(function CommonHeader({
  text,
  onBackPress = () => {},
  showBack = true,
  backgroundColor = THEME.bg_white,
  color = THEME.text_black,
  left,
  leftComponentStyle,
  textAlign = 'center',
  subText,
  onLayout,
  backButtonIconName = 'arrow-back',
  curveBorder = false,
  paddingTopPercentage = 8,
  onRightPress,
  rightLabel,
}: CommonHeaderProps) {
  // Percentage padding is measured against the parent's width, not its height. With the default of
  // 8, a header without `subText` gets 10% above and 8% below; with `subText` it gets 8% and 6%.
  const paddings = {
    paddingTop: percent(subText ? paddingTopPercentage : paddingTopPercentage + 2),
    paddingBottom: percent(subText ? 6 : 8),
  };
  // With `left` alone and `textAlign` set to 'left', only the right margin applies, and the title
  // starts at the row's edge.
  const hasEnd = showBack || Boolean(left);
  // Reserves as much space on the left as on the right, so that a centred title is in the middle.
  const hasStart = showBack || (hasEnd && textAlign === 'center');
  return (
    <View onLayout={onLayout} style={[styles.bar, { backgroundColor }, curveBorder && styles.curved]}>
      <View style={[styles.row, paddings]}>
        <View style={styles.line}>
          <PageTitle
            size="r"
            fontStyle="bold"
            color={color}
            textAlign={textAlign}
            numberOfLines={2}
            style={[hasStart && styles.afterStart, hasEnd && styles.beforeEnd]}
          >
            {text}
          </PageTitle>
          {showBack && (
            <BackArrow onPress={onBackPress} icon={backButtonIconName} color={color} style={styles.back} />
          )}
          {left && onRightPress ? (
            <Touchable label={rightLabel} onPress={onRightPress} style={[styles.end, leftComponentStyle]}>
              {left}
            </Touchable>
          ) : null}
          {left && !onRightPress ? <View style={[styles.end, leftComponentStyle]}>{left}</View> : null}
        </View>
        {subText ? (
          <VynText size="xxs" color={color} textAlign={textAlign} numberOfLines={2} style={styles.subText}>
            {subText}
          </VynText>
        ) : null}
      </View>
    </View>
  );
});

/**
 * 28 is the minimum height of `line`, so both numbers must change together. A touch size of 48,
 * for example, would give a top of -10: the area reaches 10 units past a one-line title above and
 * below.
 */
const atRowMiddle = { position: 'absolute', top: (28 - MIN_TOUCH_SIZE) / 2 } as const;

const styles = StyleSheet.create({
  bar: { width: SCREEN_WIDTH, alignItems: 'center', zIndex: 1 },
  curved: { borderBottomLeftRadius: 16, borderBottomRightRadius: 16 },
  row: { width: '85%', maxHeight: 120 },
  line: { minHeight: 28, justifyContent: 'center' },
  afterStart: { marginLeft: MIN_TOUCH_SIZE },
  beforeEnd: { marginRight: MIN_TOUCH_SIZE },
  back: { ...atRowMiddle, left: 0 },
  end: {
    ...atRowMiddle,
    right: 0,
    minWidth: MIN_TOUCH_SIZE,
    minHeight: MIN_TOUCH_SIZE,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  subText: { width: '80%', alignSelf: 'center', marginTop: DIMENSIONS.SPACING_PERCENT.xxxs },
});
