import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CollapsibleBlock } from './CollapsibleBlock';

interface OfferDescriptionProps {
  title: string;
  data?: readonly { title?: string }[];
  isOpen?: boolean;
}

/** The terms of an offer, point by point. */
export function OfferDescription({ title, data, isOpen }: OfferDescriptionProps) {
  if (!data) return null;
  return (
    <CollapsibleBlock title={title} isOpen={isOpen}>
      {data.map((item, place) => (
        // The list never changes its order.
        <View key={`${place} ${item.title}`} style={styles.point}>
          <View style={styles.dot} />
          <VynText size="xxs" textAlign="left" style={styles.text}>
            {item.title}
          </VynText>
        </View>
      ))}
    </CollapsibleBlock>
  );
}

const styles = StyleSheet.create({
  point: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  dot: { width: 6, height: 6, marginTop: 6, borderRadius: 3, backgroundColor: THEME.bg_button },
  text: { flex: 1 },
});
