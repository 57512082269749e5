import { VynButton } from '../../../ui/buttons/VynButton';
import { ListError } from '../../../ui/placeholders/ListError';

/** In the place of a list that has nothing in it. */
export const NoHistory = ({ text }: { text: string }) => <ListError header={text} description="" />;

/** In the place of a list that couldn't be read. */
export const HistoryError = ({ onRetry }: { onRetry: () => void }) => (
  <ListError hasFailed header="Oh no!" description="We are unable to proceed with your request. Please Retry">
    <VynButton text="Retry" onPress={onRetry} />
  </ListError>
);
