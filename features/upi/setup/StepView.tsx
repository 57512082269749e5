import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

export interface StepTexts {
  title?: string;
  subTitle?: string;
}

interface StepViewProps extends StepTexts {
  picture: ReactNode;
  children?: ReactNode;
}

/** One step of a UPI flow: a picture, what happens, and what can be done. */
export const StepView = ({ picture, title, subTitle, children }: StepViewProps) => (
  <View style={styles.column}>
    {picture}
    {title ? (
      <VynText size="m" fontStyle="bold" accessibilityRole="header" style={styles.title}>
        {title}
      </VynText>
    ) : null}
    {subTitle ? (
      <VynText color="inactive" style={styles.text}>
        {subTitle}
      </VynText>
    ) : null}
    {children}
  </View>
);

const styles = StyleSheet.create({
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  title: { marginTop: DIMENSIONS.SPACING.s, color: THEME.text_black },
  text: { lineHeight: 20 },
});
