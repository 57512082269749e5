import { StyleSheet, View } from 'react-native';
import type { FamilyMember } from '../../../shared/family/familyList';
import { Tag } from '../../../ui/Tag';
import { lookOfStatus } from './cardDataAccToStatus';
import { memberControls } from './memberControls';

/** Shows the status of a family member's invitation. If the member has a card, shows whether the card is active. */
export function StatusTag({ member: { status, realId } }: { member: FamilyMember }) {
  const { statusText, tone } = lookOfStatus(status);
  return (
    <View style={styles.row}>
      {status === 'ACTIVATED' && realId ? <CardTag realId={realId} /> : <Tag text={statusText} tone={tone} />}
    </View>
  );
}

/** Shows whether a card is active. Renders nothing until the controls of the card are loaded. */
function CardTag({ realId }: { realId: string }) {
  const isOff = memberControls(realId).useData(({ data }) => data?.locks.debitLockedByParent);
  if (isOff === undefined) return null;
  return isOff ? <Tag text="Inactive" tone="past" /> : <Tag text="Active" />;
}

// Reserves the height of the tag while the card's controls are loading, so that the content below doesn't move.
const styles = StyleSheet.create({ row: { flexDirection: 'row', minHeight: 22 } });
