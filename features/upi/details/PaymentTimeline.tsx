/*
 * Draws the progress of a payment as a column of coloured dots with texts, a status pill at the
 * top right and an error message below the steps. `PaymentTimeline` hands over each step together
 * with the one after it, which lets `Step` draw a line that fades from its own colour into the
 * next.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import type { StatusPillData, TimelineStep } from '../../../shared/upi/details/transactionParts';
import { UpiInfoContainer } from '../../../ui/boxes/UpiInfoContainer';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { StatusPill } from './StatusPill';

interface PaymentTimelineProps {
  timeline: readonly TimelineStep[];
  statusPillData: StatusPillData;
}

export function PaymentTimeline({ timeline, statusPillData }: PaymentTimelineProps) {
  // Without steps the whole box disappears, including the pill and the error message.
  if (timeline.length === 0) return null;
  const { errorMessage, ...pill } = statusPillData;
  return (
    <UpiInfoContainer color={THEME.bg_grey} shadowDepth={DIMENSIONS.SPACING.xs}>
      <View style={styles.pill}>
        <StatusPill {...pill} />
      </View>
      {timeline.map((step, index) => (
        <Step key={step.id} step={step} next={timeline[index + 1]} />
      ))}
      {errorMessage && (
        <VynText size="xxs" color="error" textAlign="left">
          {errorMessage}
        </VynText>
      )}
    </UpiInfoContainer>
  );
}

/**
 * The last step has no `next`, so it gets neither a line nor the minimum height: three steps are
 * joined by two lines.
 */
function Step({ step, next }: { step: TimelineStep; next?: TimelineStep }) {
  const { header, note, color } = step;
  return (
    <View style={styles.step}>
      <View style={styles.track}>
        <Dot color={color} />
        {next && <LinearGradient colors={[color, next.color]} style={styles.line} />}
      </View>
      <View style={[styles.texts, next && styles.beforeNext]}>
        <VynText fontStyle="semiBold" textAlign="left">
          {header}
        </VynText>
        {note && (
          <View style={[styles.note, { backgroundColor: note.backgroundColor }]}>
            <VynText size="xxs" textAlign="left">
              {note.header}
            </VynText>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Appends the alpha value `33` (20 % opacity) to the colour for the halo, so `color` must be a
 * six-digit hex value: `#112233` becomes `#11223333`.
 */
const Dot = ({ color }: { color: string }) => (
  <View style={[styles.halo, { backgroundColor: `${color}33` }]}>
    <View style={[styles.dot, { backgroundColor: color }]} />
  </View>
);

/**
 * The right margin of 88 on `step` keeps the texts clear of the pill, and the -88 on `note`
 * cancels it so that a note can use the full width. The halo leaves a ring of (18 - 9) / 2 = 4.5
 * around the dot, so the margin of -5 lets the line start at the dot instead of at the edge of the
 * halo.
 */
const styles = StyleSheet.create({
  pill: { position: 'absolute', top: DIMENSIONS.SPACING.r, right: 0 },
  step: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm, marginRight: 88 },
  track: { alignItems: 'center' },
  line: { flex: 1, width: 2.7, marginVertical: -5 },
  halo: { width: 18, height: 18, borderRadius: 9, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 9, height: 9, borderRadius: 4.5 },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.s },
  beforeNext: { minHeight: 48 },
  note: { padding: DIMENSIONS.SPACING.s, marginRight: -88, borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
});
