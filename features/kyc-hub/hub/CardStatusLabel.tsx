/*
 * Turns a card state into a small coloured pill by looking it up in a table of texts and colours.
 */
import { StyleSheet, View } from 'react-native';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { CardState } from './UIConfig';

/**
 * Partial on purpose: ACTIVE and INACTIVE have no entry and so get no label. The last two digits
 * of '#F064641A' are the opacity, 1A = 26 of 255, about 10%.
 */
const labels: Partial<Record<CardState, { text: string; color: string; backgroundColor: string }>> = {
  PENDING: { text: 'In Process', color: THEME.text_warn, backgroundColor: '#FFEEC7' },
  COMPLETED: { text: 'Completed', color: THEME.state_success, backgroundColor: '#E3FFE5' },
  FAILED: { text: 'Failed', color: THEME.state_failed, backgroundColor: '#F064641A' },
};

/** Shows the status of a KYC method. Renders nothing if the method hasn't been used yet. */
export function CardStatusLabel({ cardStatus }: { cardStatus?: CardState }) {
  // A missing state and a state without an entry both end as undefined here, so one check covers
  // them.
  const label = cardStatus && labels[cardStatus];
  if (!label) return null;
  return (
    <View style={[styles.pill, { backgroundColor: label.backgroundColor }]}>
      <VynText size="xxs" fontStyle="semiBold" color={label.color}>
        {label.text}
      </VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { alignSelf: 'flex-start', paddingHorizontal: 10, paddingVertical: 2, borderRadius: 12 },
});
