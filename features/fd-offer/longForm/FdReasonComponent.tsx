/*
 * Looks up the texts and the icon for a cohort and shows them in a box that is pulled up over the
 * content above it. It doesn't check `isReasonPresent`, so the caller decides whether to render
 * it.
 */
import { StyleSheet, View } from 'react-native';
import { Floating } from '../../../shared/decision/Floating';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { cohortOf } from './LongFormCohortData';

/**
 * Explains why this applicant needs a fixed deposit. The explanation is in a white box that overlaps the page's header.
 */
export function FdReasonComponent({ cohortType }: { cohortType: string }) {
  // An unknown cohort gets the texts of group C. Group B has empty texts here, because its box is
  // meant to be hidden.
  const { icon, ReasonHeader, ReasonSubHeader } = cohortOf(cohortType).Reason;
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <Floating>
          <RoundIcon name={icon} size={48} />
        </Floating>
      </View>
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left">
          {ReasonHeader}
        </VynText>
        <VynText size="xxs" textAlign="left" color={THEME.text_body_main} style={styles.text}>
          {ReasonSubHeader}
        </VynText>
      </View>
    </View>
  );
}

/**
 * The box moves up by 60 and is at least 120 high, so at its minimum height exactly half of it
 * overlaps. `minHeight` depends on this value to keep that ratio.
 */
const LIFT = 60;
const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: SCREEN_WIDTH * 0.8,
    minHeight: LIFT * 2,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    marginTop: -LIFT,
    padding: DIMENSIONS.SPACING.r,
  },
  picture: {
    padding: DIMENSIONS.SPACING.sm,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  text: { lineHeight: 18 },
});
