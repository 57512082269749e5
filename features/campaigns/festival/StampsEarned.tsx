import { BonanzaPage } from './BonanzaPage';
import { FestivalStamps } from './FestivalStamps';
import { invitation } from './invitation';
import { ShareHelper } from './ShareHelper';
import { useBonanza } from './useBonanza';

export default function StampsEarned() {
  return (
    <BonanzaPage title="Your stamps" bonanza={useBonanza()}>
      <FestivalStamps none="Pay ₹100 or more with your card to get a stamp with bonus points." />
      <ShareHelper shareObject={invitation} />
    </BonanzaPage>
  );
}
