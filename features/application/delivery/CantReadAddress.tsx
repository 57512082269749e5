/*
 * Tells the applicant that the addresses couldn't be loaded, and leaves the new attempt to the
 * caller's `onRetry`.
 */
import { VynButton } from '../../../ui/buttons/VynButton';
import { ListError } from '../../../ui/placeholders/ListError';

export const CantReadAddress = ({ onRetry }: { onRetry: () => void }) => (
  <ListError hasFailed header="We couldn’t load your address" description="Please try again.">
    <VynButton text="Retry" onPress={onRetry} />
  </ListError>
);
