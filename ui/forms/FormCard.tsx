import { type ReactNode, useContext, useEffect, useRef } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnnouncedText } from '../AnnouncedText';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from '../theme/THEME';
import { FaultsContext } from './FormScroll';

interface FormCardProps {
  noShadow?: boolean;
  paddingTop?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function FormCard({ noShadow, paddingTop = '4%', style, children }: FormCardProps) {
  return <View style={[styles.card, !noShadow && SHADOW.level_1, { paddingTop }, style]}>{children}</View>;
}

/**
 * Background and border of a field. The border shows where to tap, because the background is hardly visible on some
 * screens.
 */
export const fieldGround: ViewStyle = {
  backgroundColor: THEME.bg_grey_bottom,
  borderWidth: 1,
  borderColor: `${THEME.text_gray}BF`,
};

/**
 * Shows the error message of a field. If a form inside a `FormScroll` has errors, the form scrolls to the first
 * message.
 */
export function ErrorLine({ text }: { text: string }) {
  const line = useRef<View>(null);
  const addFault = useContext(FaultsContext);
  useEffect(() => (line.current ? addFault?.(line.current) : undefined), [addFault]);
  return (
    <View ref={line} collapsable={false}>
      <AnnouncedText fontStyle="medium" size="xxs" color="error" textAlign="left" style={styles.line}>
        {text}
      </AnnouncedText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: SCREEN_WIDTH * 0.85,
    paddingHorizontal: '5%',
    paddingBottom: '4%',
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.bg_white,
  },
  line: { paddingVertical: DIMENSIONS.SPACING.xs },
});
