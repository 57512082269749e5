import { useOnForeground } from '../../core/helpers/useOnForeground';
import { useNavigation } from '../../core/navigation/useNavigation';
import { listedCards } from '../card/details/CardDetailsList';
import { cardControls } from './cardQueries';

/**
 * Refetches the card locks and controls if they are older than a minute. The cached data stays visible meanwhile, and
 * an open confirmation sheet stays open.
 */
async function checkControls(): Promise<void> {
  // The list of cards contains the card locks. It is refetched first, so that the page shows a new lock as soon as
  // possible.
  for (const query of [listedCards, ...Object.values(cardControls)])
    if (query.getData() && query.isStale()) await query.revalidate();
}

/**
 * Refreshes the card locks and controls on this page when the app returns to the foreground, because the bank or
 * another phone may have changed them.
 */
export function useControlsCheck(): void {
  const navigation = useNavigation();
  useOnForeground(() => {
    if (navigation.isFocused()) checkControls();
  });
}
