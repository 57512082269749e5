/*
 * Draws a single step as a tinted box with three parts from top to bottom: a short dashed line,
 * the row with badge and title, and a lower part with a second line and optional content. The
 * lines are indented to run through the middle of the badge, so stacked steps look connected.
 * `MigrationStep` holds what a list of steps can set, while the remaining props concern the
 * drawing of the lines. Colours and styles can be changed per step, for example to mark it as
 * finished.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { VerticalDashes } from '../../../../ui/VerticalDashes';
import { VynText } from '../../../../ui/VynText';

export const STEP_BLUE = '#0093F7';

export interface MigrationStep {
  /** Text in the round badge, for example "Step 1". */
  count?: string;
  /**
   * `StepList` uses the title as the React key, so titles within a list must differ.
   */
  title?: string;
  /** Height of the dashed line below the title. 0 hides the line. */
  dash2height?: number;
  /**
   * Set for the first step of a list, which has nothing above it to connect to. The space of the
   * line is kept, so the badge doesn't move up.
   */
  hideFirstDash?: boolean;
  /**
   * Colours the line above the badge. `StepList` also uses it for the short line between this step
   * and the next.
   */
  dashColor?: string;
  boxStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  shadowStyle?: StyleProp<ViewStyle>;
  RightComponent?: ReactNode;
  /**
   * Drawn inside the lower part, so it disappears as well when `showLastDash` is false.
   */
  BottomComponent?: ReactNode;
}

interface SepratorBoxProps extends MigrationStep {
  showLastDash?: boolean;
  /**
   * The default of 25 is half the badge's width of 50, which puts the line in the middle of the
   * badge.
   */
  dashMargin?: number;
  dashStyle?: StyleProp<ViewStyle>;
}

/** Shows one step of the migration to a new card: a badge, a title and dashed lines to the other steps. */
export const SepratorBox = ({
  count,
  title,
  showLastDash = true,
  RightComponent,
  BottomComponent,
  dashColor = STEP_BLUE,
  boxStyle,
  dashMargin = 25,
  dashStyle,
  dash2height = 60,
  hideFirstDash = false,
  titleTextStyle,
  shadowStyle,
}: SepratorBoxProps) => {
  // `dashStyle` comes last, so it can override the margin.
  const line = [{ marginLeft: dashMargin }, dashStyle];
  // `dash2height` is a minimum, so longer content in `BottomComponent` stretches the lower part.
  // With a height of 0, an empty view 1 wide takes the place of the line, which keeps
  // `BottomComponent` at the same indent as in the other steps.
  return (
    <View style={[styles.box, boxStyle]}>
      <View style={styles.first}>
        {!hideFirstDash && <VerticalDashes dashColor={dashColor} dashGap={5} style={[styles.fill, line]} />}
      </View>
      <View style={styles.row}>
        <View style={[styles.badge, shadowStyle]}>
          <VynText size="xxxs" fontStyle="bold" numberOfLines={1} adjustsFontSizeToFit>
            {count}
          </VynText>
        </View>
        <VynText size="xs" fontStyle="bold" textAlign="left" style={[styles.title, titleTextStyle]}>
          {title}
        </VynText>
        {RightComponent}
      </View>
      {showLastDash && (
        <View style={[styles.last, { minHeight: dash2height }]}>
          {dash2height > 0 ? (
            <VerticalDashes dashColor={STEP_BLUE} dashGap={5} style={line} />
          ) : (
            <View style={[{ width: 1 }, line]} />
          )}
          {BottomComponent && <View style={styles.bottom}>{BottomComponent}</View>}
        </View>
      )}
    </View>
  );
};

/**
 * If this size changes, the default `dashMargin` above and the margin in `StepList` have to change
 * with it.
 */
const BADGE = 50;
const styles = StyleSheet.create({
  box: { paddingHorizontal: DIMENSIONS.SPACING.sm, borderRadius: 15, backgroundColor: '#D9EFFF' },
  first: { height: 15 },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  badge: {
    width: BADGE,
    height: BADGE,
    padding: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE / 2,
    borderWidth: 2,
    borderColor: '#0093FF',
    backgroundColor: 'white',
    boxShadow: '0px 1px 4px #0093FF66',
  },
  title: { flex: 1 },
  last: { flexDirection: 'row', gap: DIMENSIONS.SPACING.xl, paddingBottom: DIMENSIONS.SPACING.sm },
  bottom: { flex: 1, gap: DIMENSIONS.SPACING.s, paddingTop: DIMENSIONS.SPACING.s },
});
