/*
 * Turns the overall KYC status into one mark per step and lists the steps on a card, joined by a
 * dashed line. The texts come from the configuration and the marks from a local table, matched by
 * position.
 */
import { StyleSheet, View } from 'react-native';
import { VKYC_CONFIG } from '../../../shared/video-kyc/VKYC_CONFIG';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { IdState, type StepStatus } from './IdState';
import type { EntryStatus } from './useStartVideoKyc';

/**
 * The first mark belongs to the first configured step, the second to the next. A third step in the
 * configuration would need a third mark, because IdState can't look up colours for an undefined
 * status.
 */
const marks: Record<EntryStatus, [call: StepStatus, approval: StepStatus]> = {
  initiate: ['incomplete', 'incomplete'],
  pending: ['complete', 'pending'],
  approved: ['complete', 'complete'],
};

/** Shows the progress of the two KYC steps: the video call and the bank's approval. */
export const KycSteps = ({ status }: { status: EntryStatus }) => (
  <View style={styles.card}>
    <VynText size="s" fontStyle="bold" textAlign="left">
      KYC Steps
    </VynText>
    <View style={styles.steps}>
      <View style={styles.line} />
      {VKYC_CONFIG.screenData.startVkyc.map(({ id, text, subText }, index) => {
        // `index` counts from 0 and selects the mark, while `id` is the number shown. For
        // 'pending', index 0 gives a check mark, and index 1 gives a number with the subtext below
        // the title.
        const mark = marks[status][index];
        return (
          <View key={id} style={styles.step}>
            <IdState status={mark} index={id} />
            <View style={styles.texts}>
              <VynText fontStyle="semiBold" textAlign="left">
                {text}
              </VynText>
              {mark === 'pending' && (
                <VynText size="xxs" textAlign="left" color={THEME.text_gray}>
                  {subText}
                </VynText>
              )}
            </View>
          </View>
        );
      })}
    </View>
  </View>
);

/**
 * The marks are 36 wide, so their middle is at 18. The line covers 17 to 18.5 and starts 18 from
 * the top, which is the middle of the first mark in a row of that height. It is rendered before
 * the steps, so the marks cover it.
 */
const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.m,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_primary_background,
  },
  steps: { gap: DIMENSIONS.SPACING.l },
  // The view is twice as wide as its border. Otherwise, iPhones would draw a solid line instead of a dashed line.
  line: {
    position: 'absolute',
    top: 18,
    bottom: 18,
    left: 17,
    width: 3,
    borderLeftWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: '#707070',
  },
  step: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
