import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface OffersSectionProps {
  title: string;
  /** `badge` is shown directly after the title, and `end` at the right end of the row. */
  badge?: ReactNode;
  end?: ReactNode;
  children: ReactNode;
}

export const OffersSection = ({ title, badge, end, children }: OffersSectionProps) => (
  <View style={styles.section}>
    <View style={styles.row}>
      <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
        {title}
      </VynText>
      {badge}
      <View style={styles.end}>{end}</View>
    </View>
    {children}
  </View>
);

/** Left and right padding of horizontal lists on the offers tab. The first item is aligned with the section's title. */
export const stripMargins = {
  paddingLeft: (DIMENSIONS.SCREEN_WIDTH - DIMENSIONS.CONTAINER_WIDTH) / 2,
  paddingRight: DIMENSIONS.SCREEN_WIDTH * 0.15,
};

const styles = StyleSheet.create({
  section: { gap: DIMENSIONS.SPACING.sm },
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    minHeight: 28,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
  end: { flex: 1, alignItems: 'flex-end' },
});
