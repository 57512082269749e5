/*
 * Shows the customer's festival stamps above a box for inviting friends. `useBonanza` supplies the
 * state for the page frame and for the text about having no stamps. Until the end date is known,
 * `isOver` is false, so that text explains how to get stamps.
 */
import { BonanzaPage } from './BonanzaPage';
import { FestivalStamps } from './FestivalStamps';
import { invitation } from './invitation';
import { ShareHelper } from './ShareHelper';
import { useBonanza } from './useBonanza';

export default function StampsEarned() {
  const bonanza = useBonanza();
  return (
    <BonanzaPage title="Your stamps" bonanza={bonanza}>
      <FestivalStamps
        none={
          bonanza.isOver
            ? 'You didn’t get any stamps during this offer.'
            : 'During the Christmas Bonanza, you get a stamp each time you pay ₹100 or more with your card. Each stamp has bonus points.'
        }
      />
      <ShareHelper shareObject={invitation} />
    </BonanzaPage>
  );
}
