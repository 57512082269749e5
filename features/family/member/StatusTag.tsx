import { StyleSheet, View } from 'react-native';
import { Tag } from '../../../ui/Tag';
import { lookOfStatus } from './cardDataAccToStatus';

/** How far a member is on the way to the card. */
export function StatusTag({ status }: { status: string | undefined }) {
  const { statusText, tone } = lookOfStatus(status);
  return (
    <View style={styles.row}>
      <Tag text={statusText} tone={tone} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
