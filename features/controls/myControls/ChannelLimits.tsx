/*
 * Lists the limits of one domain as rows. The limits belong to the customer, while each card has
 * its own status and flags, so all rows get the same array of cards and judge from it whether
 * their channel can be used. Pressing edit only opens the limit through the store.
 */
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import type { ChannelLimits as Limits } from '../../../shared/card/details/cardChanges';
import { channelsOf } from '../../../shared/controls/channels';
import type { Domain } from '../../../shared/controls/limits';
import { capital } from '../../../shared/controls/questionTexts';
import { useAllControls } from '../../../shared/controls/useAllControls';
import { useCardControls } from '../../../shared/controls/useCardControls';
import { ControlsSection } from './ControlsSection';
import { LimitRow } from './LimitRow';

interface ChannelLimitsProps {
  domain: Domain;
  limits: Limits;
}

/** Shows the limit of each domestic or international payment channel. The limits apply to all cards of the customer. */
export function ChannelLimits({ domain, limits }: ChannelLimitsProps) {
  const statuses = useCardControls((state) => state.locks);
  const controls = useAllControls();
  const openLimit = useCardControls((state) => state.openLimit);
  // A card whose controls lack this domain gets empty flags and stays in the array, so there is
  // one entry for each listed card.
  const cards = new CardDetailsList()
    .getAllCardsNetworkList()
    .map((network) => ({ status: statuses[network]?.status, flags: controls[network].data?.[domain] ?? {} }));

  // A key that is present is enough for a row, even if its amount is null. Filtering has to come
  // first: it returns a new array, while sorting reorders the array it is given. Channels other
  // than the QR code compare as 0 and keep their order.
  return (
    <ControlsSection title={`${capital(domain)} Limits`} subTitle="Applicable per transaction">
      {channelsOf(domain)
        .filter(({ stem }) => `${stem}Limit` in limits)
        // Moves QR code payments to the top, unlike other lists of payment channels.
        .sort((a, b) => Number(b.id === 'BharatQR') - Number(a.id === 'BharatQR'))
        .map((channel) => (
          <LimitRow
            key={channel.id}
            channel={channel}
            domain={domain}
            amount={limits[`${channel.stem}Limit`]}
            cards={cards}
            onEdit={() => openLimit({ channel, domain })}
          />
        ))}
    </ControlsSection>
  );
}
