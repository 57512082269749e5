import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { DIMENSIONS } from '../../../../ui/theme/THEME';

interface ChoiceButtonsProps {
  confirm: string;
  onConfirm: () => void;
  onCancel: () => void;
}

/** Milliseconds. The sheet can rise right under a finger that was meant for the page below. */
const TOO_SOON = 400;

/** "Cancel" cancels the purchase. */
export function ChoiceButtons({ confirm, onConfirm, onCancel }: ChoiceButtonsProps) {
  const [shownAt] = useState(Date.now);
  const meant = (press: () => void) => () => {
    if (Date.now() - shownAt > TOO_SOON) press();
  };
  return (
    <View style={styles.row}>
      <VynButton
        text="Cancel"
        type={VynButtonTypes.SECONDARY_ACTIVE}
        width={VynButtonWidthSize.SMALL}
        onPress={meant(onCancel)}
      />
      <VynButton
        text={confirm}
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.SMALL}
        onPress={meant(onConfirm)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.r },
});
