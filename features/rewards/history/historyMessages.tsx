/*
 * Renders the heading of a history list and the messages for a list that is empty or couldn't be
 * loaded. Both messages build on `ListError`, but only the failure sets `hasFailed` and has a
 * button, which hands the retry to the caller through `onRetry`.
 */
import { StyleSheet } from 'react-native';
import { VynButton } from '../../../ui/buttons/VynButton';
import { ListError } from '../../../ui/placeholders/ListError';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

export const HistoryHeading = ({ text }: { text: string }) => (
  <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.heading}>
    {text}
  </VynText>
);

export const NoHistory = ({ text }: { text: string }) => <ListError header={text} description="" />;

export const HistoryError = ({ onRetry }: { onRetry: () => void }) => (
  <ListError hasFailed header="Oh no!" description="We are unable to proceed with your request. Please Retry">
    <VynButton text="Retry" onPress={onRetry} />
  </ListError>
);

const styles = StyleSheet.create({
  heading: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    paddingVertical: DIMENSIONS.SPACING.sm,
  },
});
