import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MultiButtonItem } from '../../../ui/buttons/MultiButtonItem';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { DIMENSIONS } from '../../../ui/theme/THEME';

interface MultiButtonsProps {
  /** True to show the button. Only the initial value of this prop is used. */
  showSupport?: boolean;
  onPress: () => void;
}

/** Shows the button with which customers contact support about a transaction. */
export function MultiButtons({ showSupport = false, onPress }: MultiButtonsProps) {
  const [isHidden] = useState(!showSupport);
  if (isHidden) return null;
  return (
    <View style={styles.row}>
      <MultiButtonItem>
        <VynButton {...tinted} text="Support" width={115} onPress={onPress} />
      </MultiButtonItem>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', paddingVertical: DIMENSIONS.SPACING.r },
});
