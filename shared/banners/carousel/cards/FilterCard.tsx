import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { DIMENSIONS, SHADOW, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { useOfferAroundYouStore } from '../../../nearby/useOfferAroundYouStore';
import type { CardProps } from '../CardProps';

interface OfferCategory {
  code: string;
  title: string;
  /** Border colour while this category is selected. */
  borderBg?: string;
  /** Image while this category is selected. */
  filterLogo?: () => ReactElement;
  /** The name is misleading: this image is shown while the category isn't selected. */
  selectedFilterLogo?: () => ReactElement;
}

/** Button that filters the nearby stores by category. */
export function FilterCard({ data, pressAction }: CardProps<OfferCategory, [code: string]>) {
  const { code, title, borderBg, filterLogo, selectedFilterLogo } = data;
  const isChosen = useOfferAroundYouStore((state) => state.categoryCodes === code);
  return (
    <Touchable state={{ selected: isChosen }} onPress={() => pressAction?.(code)} style={styles.card}>
      <View style={[styles.picture, isChosen && { borderWidth: 1, borderColor: borderBg }]}>
        {isChosen ? filterLogo?.() : selectedFilterLogo?.()}
      </View>
      <VynText size="xxxs" fontStyle="semiBold" numberOfLines={2}>
        {title}
      </VynText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { width: 75, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  picture: {
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
});
