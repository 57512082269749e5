/*
 * Cuts the content of a section to a short preview under a fade until the customer opens it. The
 * component holds its own open state: a press flips it, and `forceToggle` can overwrite it from
 * outside. The preview starts with a default height and may change once the title has been laid
 * out, because the number of title lines is known only then. A parent can combine `onToggle` with
 * `forceToggle` to coordinate several sections.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useState } from 'react';
import { type ColorValue, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * The tuple type demands at least two colours, so the compiler rejects a gradient with only one.
 */
type Colours = readonly [ColorValue, ColorValue, ...ColorValue[]];

interface FadedCollapseProps {
  titleText: string;
  children?: ReactNode;
  /** If true, the customer can open the section but not close it. */
  disableToggleOnOpen?: boolean;
  /**
   * Preview height for sections with a long title. `hiddenContentHeightBecomes` is used if the title has at least
   * `titleLinesGreaterEquals` lines.
   */
  hiddenContentOption?: { titleLinesGreaterEquals: number; hiddenContentHeightBecomes: number };
  showHorizontalRule?: boolean;
  /** Colours of the fade over the preview, from top to bottom. */
  hiddenOverlayGradientColors?: Colours;
  /**
   * Used only as the initial state. Later changes of this prop have no effect; `forceToggle` is
   * the way to change an existing section.
   */
  isOpenInitially?: boolean;
  /**
   * Called with the new state when the customer presses the section, but not when `forceToggle`
   * changes it.
   */
  onToggle?: (isOpen: boolean) => void;
  /** Opens or closes the section whenever this prop changes. */
  forceToggle?: 'open' | 'close';
}

/**
 * Line height of the title in the styles, and also the divisor that turns the measured title
 * height into a number of lines. Both uses need the same value, or the count would be wrong.
 */
const LINE = 24;
const PREVIEW = 40;

/** Collapsible section. The beginning of its content stays visible as a preview while the section is closed. */
export function FadedCollapse({
  titleText,
  children,
  disableToggleOnOpen = true,
  hiddenContentOption = { titleLinesGreaterEquals: 2, hiddenContentHeightBecomes: 40 },
  showHorizontalRule = false,
  hiddenOverlayGradientColors = ['#F6F6F690', 'white'],
  isOpenInitially = false,
  onToggle,
  forceToggle,
}: FadedCollapseProps) {
  const [isOpen, setIsOpen] = useState(isOpenInitially);
  const [preview, setPreview] = useState(PREVIEW);
  // Also runs after the first render, so `forceToggle` wins over `isOpenInitially`. It reacts to a
  // change of the prop only: a press that flips the state afterwards stands until the prop gets
  // another value.
  useEffect(() => {
    if (forceToggle) setIsOpen(forceToggle === 'open');
  }, [forceToggle]);

  const fitPreview = ({ nativeEvent }: LayoutChangeEvent) => {
    // Rounding absorbs small differences in the measured height: 48 / 24 gives 2 lines, and 47.6 /
    // 24 = 1.98 gives 2 as well.
    const lines = Math.round(nativeEvent.layout.height / LINE);
    const { titleLinesGreaterEquals, hiddenContentHeightBecomes } = hiddenContentOption;
    // With the default option, a title of two lines sets 40, which equals `PREVIEW`, so only
    // callers with their own option see a different height.
    if (lines >= titleLinesGreaterEquals) setPreview(hiddenContentHeightBecomes);
  };
  const toggle = () => {
    onToggle?.(!isOpen);
    setIsOpen(!isOpen);
  };

  return (
    <View style={[styles.section, showHorizontalRule && styles.ruled]}>
      <Touchable
        state={{ expanded: isOpen }}
        disabled={isOpen && disableToggleOnOpen}
        onPress={toggle}
        style={styles.area}
      >
        <View style={styles.head}>
          <VynText
            size="m"
            fontStyle="bold"
            textAlign="left"
            accessibilityRole="header"
            onLayout={fitPreview}
            style={styles.title}
          >
            {titleText}
          </VynText>
          {!(isOpen && disableToggleOnOpen) && (
            <Icon name={isOpen ? 'keyboard-arrow-up' : 'keyboard-arrow-down'} color={THEME.text_gray} />
          )}
        </View>
        <View aria-hidden={!isOpen} style={[styles.body, !isOpen && { height: preview }]}>
          {children}
          {!isOpen && <LinearGradient colors={hiddenOverlayGradientColors} style={StyleSheet.absoluteFill} />}
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { width: SCREEN_WIDTH, alignItems: 'center', paddingVertical: DIMENSIONS.SPACING.sm },
  ruled: { borderBottomWidth: 1, borderColor: '#f2f2f2' },
  area: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.s },
  head: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  title: { flex: 1, lineHeight: LINE },
  body: { width: '90%', overflow: 'hidden' },
});
