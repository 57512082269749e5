import { BonanzaPage } from './BonanzaPage';
import { FestivalStamps } from './FestivalStamps';
import { invitation } from './invitation';
import { ShareHelper } from './ShareHelper';
import { useBonanza } from './useBonanza';

export default function StampsEarned() {
  return (
    <BonanzaPage title="Your stamps" bonanza={useBonanza()}>
      <FestivalStamps none="Collect a stamp each time you pay ₹100 or more with your card. Each stamp has bonus points." />
      <ShareHelper shareObject={invitation} />
    </BonanzaPage>
  );
}
