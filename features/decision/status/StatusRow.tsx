/*
 * Turns the facts about one check into a row with an icon, texts, a colored dot and either a badge
 * or a button. `getStatusColor` picks the status, and everything else in the row follows from it.
 * The row holds no state, so a press only calls `onPress`, and the row changes when the parent
 * passes new facts.
 */
import { StyleSheet, View } from 'react-native';
import { tinted } from '../../../ui/buttons/VynButton';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { getStatusColor, type RowStatus, statusColours } from './rowStatus';
import { StatusBadge, StatusButton } from './StatusButton';

interface StatusRowProps {
  title: string;
  icon: IconName;
  /**
   * Taken from the parameter of `getStatusColor`, because `rowStatus` doesn't export the type. New
   * facts added there become part of these props.
   */
  facts: Parameters<typeof getStatusColor>[0];
  /**
   * Only the "Retry" button uses this, so the verification rows can omit it.
   */
  isLoading?: boolean;
  onPress: () => void;
}

/**
 * "Failed" and "Pending" have no entry on purpose: these are the two statuses that get a button,
 * so a row never shows both.
 */
const badges: Partial<Record<RowStatus, IconName>> = {
  Submitted: 'check',
  Processing: 'schedule',
  'Not Found': 'close',
};

/**
 * Shows the status of data that the bank needs for its decision, such as a credit report. If the status is "Failed" or
 * "Pending", a button lets the applicant retry or verify the data.
 */
export function StatusRow({ title, icon, facts, isLoading = false, onPress }: StatusRowProps) {
  const { status, color, infoType } = getStatusColor(facts);
  const badge = badges[status];
  // Both buttons set `disabled` themselves, because `StatusButton` is disabled by default.
  return (
    <View style={styles.row}>
      <RoundIcon name={icon} size={44} />
      <View style={styles.texts}>
        <VynText size="s" fontStyle="bold" textAlign="left">
          {title}
        </VynText>
        <VynText size="xxs" color="inactive" textAlign="left">
          {infoType}
        </VynText>
        <View style={styles.status}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <VynText size="xxs" fontStyle="medium">
            {status}
          </VynText>
        </View>
      </View>
      {badge && <StatusBadge color={statusColours[status]} icon={badge} />}
      {status === 'Failed' && (
        <StatusButton
          text="Retry"
          label={`Retry ${title}`}
          icon="refresh"
          {...tinted}
          borderRadius={5}
          isLoading={isLoading}
          disabled={isLoading}
          onPress={onPress}
        />
      )}
      {status === 'Pending' && (
        <StatusButton
          text="Verify"
          label={`Verify ${title}`}
          color={THEME.waitlist_blue}
          borderRadius={5}
          disabled={false}
          onPress={onPress}
        />
      )}
    </View>
  );
}

const DOT = 8;
const styles = StyleSheet.create({
  row: {
    ...PANEL_STYLE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: DIMENSIONS.SPACING.xs },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
});
