/*
 * Loads the customer's festival prizes and shows them as a grid of stamps. While there is no
 * result yet or loading has failed, QueryContent gets what it needs for a placeholder or a retry.
 */
import { StyleSheet } from 'react-native';
import { BONANZA } from '../../../shared/rewards/exclusives/prizeCampaigns';
import { ListError } from '../../../ui/placeholders/ListError';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { usePrizes } from '../prizes/usePrizes';
import { StampGridWithModal } from './StampGridWithModal';

/** Shows the stamps that the customer has won at the festival. `none` is the message for customers without stamps. */
export function FestivalStamps({ none }: { none: string }) {
  // The outer winnings is the loaded result and the inner one its list. The result is checked
  // first, so the message for customers without stamps needs a loaded, empty list and does not
  // appear during loading.
  const { winnings, hasFailed, retry } = usePrizes(BONANZA);
  return (
    <QueryContent
      what="your stamps"
      hasFailed={hasFailed}
      onRetry={retry}
      placeholder={<Skeleton style={styles.placeholder} />}
    >
      {winnings &&
        (winnings.winnings.length > 0 ? (
          <StampGridWithModal stamps={winnings.winnings} />
        ) : (
          <ListError header="You have no Christmas stamps" description={none} />
        ))}
    </QueryContent>
  );
}

const styles = StyleSheet.create({
  placeholder: { width: DIMENSIONS.CONTAINER_WIDTH, height: 150, alignSelf: 'center' },
});
