import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MultiButtonItem } from '../../../ui/buttons/MultiButtonItem';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';

interface MultiButtonsProps {
  /** Counts when the row is first shown. */
  showSupport?: boolean;
  onPress: () => void;
}

/** The way to ask about a transaction. */
export function MultiButtons({ showSupport = false, onPress }: MultiButtonsProps) {
  const [isHidden] = useState(!showSupport);
  if (isHidden) return null;
  return (
    <View style={styles.row}>
      <MultiButtonItem backgroundColor={THEME.bg_less_prone}>
        <VynButton type={VynButtonTypes.SECONDARY_ACTIVE} text="Support" width={115} onPress={onPress} />
      </MultiButtonItem>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', paddingVertical: DIMENSIONS.SPACING.r },
});
