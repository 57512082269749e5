/*
 * Frames one payment option: a row that acts as a radio button, with extra content below it while
 * the option is chosen. The parent holds the choice.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { RadioMark } from '../../../ui/forms/RadioMark';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { optionStyles } from './optionStyles';

interface PayOptionProps {
  title: string;
  subTitle: ReactNode;
  isChosen: boolean;
  onChoose: () => void;
  /** Content that is visible only while the option is selected. */
  children?: ReactNode;
}

/**
 * A press on the chosen option does nothing, so the customer can only switch to another option,
 * not end up without one. The children are outside the `Touchable`, which keeps their own controls
 * separate from the radio button. They unmount when another option is chosen, and lose any state
 * they hold themselves.
 */
export const PayOption = ({ title, subTitle, isChosen, onChoose, children }: PayOptionProps) => (
  <View style={[styles.box, isChosen ? optionStyles.chosen : optionStyles.other]}>
    <Touchable
      role="radio"
      label={title}
      state={{ checked: isChosen }}
      onPress={isChosen ? undefined : onChoose}
      style={styles.row}
    >
      <View style={styles.texts}>
        <VynText size="s" fontStyle="bold" textAlign="left">
          {title}
        </VynText>
        {subTitle}
      </View>
      <RadioMark isChosen={isChosen} />
    </Touchable>
    {isChosen && children}
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s, minHeight: 44 },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
});
