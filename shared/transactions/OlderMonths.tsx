import { StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../../ui/buttons/UnderlineButton';
import { FooterLoader } from '../../ui/placeholders/FooterLoader';

interface OlderMonthsProps {
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
}

/**
 * Footer of a transaction list that loads older months. Shows the loading state, or a button to try again after an
 * error.
 */
export const OlderMonths = ({ isLoading, hasFailed, onRetry }: OlderMonthsProps) => (
  <View style={styles.footer}>
    <FooterLoader refreshing={isLoading} />
    {hasFailed && <UnderlineButton text="We couldn’t load older months. Try again" onPress={onRetry} />}
  </View>
);

const styles = StyleSheet.create({
  footer: { minHeight: 60, alignItems: 'center', justifyContent: 'center' },
});
