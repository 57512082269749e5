import { VynText } from '../../../../ui/VynText';
import { Notes } from '../../Notes';
import type { MigrationBalance } from './MigrationApi';
import { MigrationPaymentDetails } from './MigrationPaymentDetails';

/** Shows what the customer owes on their old credit card, and explains what happens to the card's FD. */
export const CurrentOutstanding = ({ data }: { data: MigrationBalance }) => (
  <>
    <VynText size="m" fontStyle="bold" accessibilityRole="header">
      {data.isBlocked ? 'Your old card is blocked' : 'Clear your total outstanding'}
    </VynText>
    <MigrationPaymentDetails data={data} />
    <Notes
      notes={[
        'Your total outstanding will be adjusted against the FD amount.',
        'Remaining amount with interest earned will be refunded to the source account.',
        ...(data.isBlocked ? [] : ['Your old card will be blocked and you will be issued a new card.']),
      ]}
    />
  </>
);
