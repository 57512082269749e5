/*
 * Shows a small section title, with a dashed line above it on request.
 */
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../ui/DashedLine';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * The role "header" lets screen readers announce the text as a heading. The dashed line is left
 * out unless the caller asks for it.
 */
export const TitleComponent = ({ showDash = false, title }: { showDash?: boolean; title: string }) => (
  <View style={styles.title}>
    {showDash && <DashedLine />}
    <VynText
      size="xxs"
      fontStyle="semiBold"
      color={THEME.text_gray}
      textAlign="left"
      accessibilityRole="header"
    >
      {title}
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  title: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.s },
});
