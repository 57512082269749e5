import { StyleSheet, View } from 'react-native';
import type { FamilyMember } from '../../../shared/family/familyList';
import { Tag } from '../../../ui/Tag';
import { lookOfStatus } from './cardDataAccToStatus';
import { memberControls } from './memberControls';

/** How far a member is on the way to the card, or whether the one they have is switched on. */
export function StatusTag({ member: { status, realId } }: { member: FamilyMember }) {
  const { statusText, tone } = lookOfStatus(status);
  return (
    <View style={styles.row}>
      {status === 'ACTIVATED' && realId ? <CardTag realId={realId} /> : <Tag text={statusText} tone={tone} />}
    </View>
  );
}

/** Its page reads what the card may do. Until that is known it is neither on nor off. */
function CardTag({ realId }: { realId: string }) {
  const isOff = memberControls(realId).use(({ data }) => data?.locks.debitLockedByParent);
  if (isOff === undefined) return null;
  return isOff ? <Tag text="Inactive" tone="past" /> : <Tag text="Active" />;
}

// Room for the tag that is still being read.
const styles = StyleSheet.create({ row: { flexDirection: 'row', minHeight: 22 } });
