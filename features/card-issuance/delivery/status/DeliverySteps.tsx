/*
 * Lists steps in the given order inside a `DeliveryCard`, each with an icon beside its text.
 */
import { StyleSheet, View } from 'react-native';
import type { IconName } from '../../../../ui/icons/Icon';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { DeliveryCard } from '../DeliveryCard';

export interface DeliveryStep {
  icon: IconName;
  /**
   * Also the React key of the row, so it must be unique within a list.
   */
  text: string;
}

export const DeliverySteps = ({ steps }: { steps: readonly DeliveryStep[] }) => (
  <DeliveryCard>
    {steps.map(({ icon, text }) => (
      <View key={text} style={styles.row}>
        <RoundIcon name={icon} size={38} />
        <VynText textAlign="left" style={styles.text}>
          {text}
        </VynText>
      </View>
    ))}
  </DeliveryCard>
);

/**
 * `flex: 1` limits the text to the space beside the icon, so long texts wrap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  text: { flex: 1, lineHeight: 20 },
});
