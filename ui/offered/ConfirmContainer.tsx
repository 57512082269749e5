/*
 * Shows one labelled value on a card, with a logo at the left.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormCard } from '../forms/FormCard';
import { SCREEN_WIDTH } from '../theme/THEME';
import { VynText } from '../VynText';

interface ConfirmContainerProps {
  /**
   * Becomes the key of the root element, so a new `id` remounts the card. A parent that renders a
   * list of these containers still has to set its own keys.
   */
  id: string | number;
  /**
   * Without a logo, its square stays empty and the texts keep their position.
   */
  logo?: ReactNode;
  label: string;
  value: string;
}

export function ConfirmContainer({ id, logo, label, value }: ConfirmContainerProps) {
  return (
    <FormCard key={`ConfirmContainer_${id}`} paddingTop={0} style={styles.card}>
      <View style={styles.logo}>{logo}</View>
      <View style={styles.texts}>
        <VynText size="xs" textAlign="left">
          {label}
        </VynText>
        <VynText size="s" fontStyle="medium" textAlign="left" numberOfLines={2} style={styles.value}>
          {value}
        </VynText>
      </View>
    </FormCard>
  );
}

/**
 * The card has a fixed height, which is why the value is limited to two lines. The logo takes a
 * quarter of the width and the texts take the rest.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    width: SCREEN_WIDTH * 0.7,
    height: 100,
    paddingHorizontal: 0,
    paddingBottom: 0,
  },
  logo: { width: '25%', aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, paddingHorizontal: '5%' },
  value: { textTransform: 'capitalize' },
});
