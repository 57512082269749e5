import { useOnForeground } from '../../core/helpers/useOnForeground';
import { useNavigation } from '../../core/navigation/useNavigation';
import { listedCards } from '../card/details/CardDetailsList';
import { cardControls } from './cardQueries';

/**
 * Refetches the locks and controls that are older than a minute. The cached data stays visible meanwhile, and an open
 * confirmation sheet stays open.
 */
async function checkControls(): Promise<void> {
  // The list of cards comes first, because it contains the locks.
  for (const query of [listedCards, ...Object.values(cardControls)])
    if (query.getData() && query.isStale()) await query.revalidate();
}

/**
 * Checks the customer's locks and controls when the app returns to the foreground with this page in front, because the
 * bank or another phone may have changed them meanwhile.
 */
export function useControlsCheck(): void {
  const navigation = useNavigation();
  useOnForeground(() => {
    if (navigation.isFocused()) checkControls();
  });
}
