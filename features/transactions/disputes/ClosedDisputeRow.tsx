/*
 * Draws a `DisputeRow` in its inactive look and adds an icon and a word for how the dispute ended.
 */
import { StyleSheet, View } from 'react-native';
import { RESOLVED } from '../../../shared/transactions/disputes';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { DisputeRow, type DisputeRowProps } from './DisputeRow';

const GREEN = '#18aa1b';
const RED = '#f06464';

export function ClosedDisputeRow({ status, ...row }: DisputeRowProps & { status: string }) {
  // The comparison is exact, so a status that differs from `RESOLVED` only in upper or lower case
  // is shown as "Rejected", like other statuses.
  const isResolved = status === RESOLVED;
  const outcome = (
    <View style={styles.outcome}>
      <Icon name={isResolved ? 'check-circle' : 'cancel'} size={16} color={isResolved ? GREEN : RED} />
      <VynText size="xxs" fontStyle="semiBold">
        {isResolved ? 'Resolved' : 'Rejected'}
      </VynText>
    </View>
  );
  return <DisputeRow {...row} isActive={false} outcome={outcome} />;
}

const styles = StyleSheet.create({
  outcome: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
