/*
 * Draws one row of the visit's timeline, with an icon on the left and the title, a status text and
 * any nested content on the right. The step's `status` controls the look: "don" adds a check mark
 * and shows the icon at full strength, while other statuses fade it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { StepIcon } from './StepIcon';
import { doneTime, type TrackingStep } from './tracking';

interface PkycTrackStepProps {
  step: TrackingStep;
  index: number;
  /** True if the bank is checking the documents. The step then explains how long the check takes. */
  showPendingText: boolean;
  /**
   * Drawn below the status text in the same column, so it lines up with the title.
   */
  children?: ReactNode;
}

const processing =
  'It may take up to 3 working days to process your KYC request. Till then, sit back and relax';

/** Shows a step of the agent's visit, such as "Agent Assigned", with its status. */
export function PkycTrackStep({ step, index, showPendingText, children }: PkycTrackStepProps) {
  const { titleCode, title, status } = step;
  const isDone = status === 'don';
  // The long explanation needs both conditions. Other pending steps just say "Pending", even while
  // the bank is checking the documents.
  const pending = titleCode === 'KYC_PROC' && showPendingText ? processing : 'Pending';
  const texts: Readonly<Record<string, string>> = {
    don: doneTime(step, index),
    pen: pending,
    rej: 'Rejected',
  };
  // A status without an entry gives an empty text, and the line is then left out. `Object.hasOwn`
  // ignores inherited names such as "constructor", which a plain lookup would find.
  const text = Object.hasOwn(texts, status) ? texts[status] : '';
  return (
    <View style={styles.row}>
      <View style={!isDone && styles.veiled}>
        <StepIcon titleCode={titleCode} color={THEME.tabs_top_primary} />
        {isDone && (
          <View style={styles.check}>
            <Icon name="check-circle" size={14} color={THEME.text_status_good} />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <VynText
          size="s"
          fontStyle="semiBold"
          textAlign="left"
          color={isDone || status === 'rej' ? THEME.text_black : THEME.text_inactive}
        >
          {title}
        </VynText>
        {text ? (
          <VynText
            textAlign="left"
            color={status === 'pen' ? '#676767' : THEME.text_black}
            style={styles.text}
          >
            {text}
          </VynText>
        ) : null}
        {children}
      </View>
    </View>
  );
}

/**
 * The radius of `check` is half the icon's size of 14, which makes the white background behind the
 * check mark a circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.r },
  veiled: { opacity: 0.6 },
  check: {
    position: 'absolute',
    top: 12,
    left: 12,
    borderRadius: 7,
    backgroundColor: THEME.bg_white,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  text: { lineHeight: 20 },
});
