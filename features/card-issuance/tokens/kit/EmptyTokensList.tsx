/*
 * Centred placeholder for a list without entries: an illustration sized to 45 percent of the
 * screen width, a header and, if a subheader is given, a link below it.
 */
import { StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { EmptyListIllustration } from '../../../../ui/placeholders/EmptyListIllustration';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface EmptyTokensListProps {
  header: string;
  subheader?: string;
  /**
   * Runs when the subheader link is pressed. Without a subheader no link is rendered, so this
   * handler then has no effect.
   */
  onPress?: () => void;
}

export const EmptyTokensList = ({ header, subheader, onPress }: EmptyTokensListProps) => (
  <View style={styles.column}>
    <EmptyListIllustration size={SCREEN_WIDTH * 0.45} />
    <VynText size="m" fontStyle="semiBold">
      {header}
    </VynText>
    {subheader && <UnderlineButton text={subheader} onPress={onPress} />}
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.sm },
});
