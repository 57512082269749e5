import { CardDetailsList } from '../../card/details/CardDetailsList';
import { channelsOf } from '../channels';
import type { Domain, ChannelLimits as Limits } from '../limits';
import { capital } from '../questionTexts';
import { useAllControls } from '../useAllControls';
import { useCardControls } from '../useCardControls';
import { ControlsSection } from './ControlsSection';
import { LimitRow } from './LimitRow';

interface ChannelLimitsProps {
  domain: Domain;
  limits: Limits;
}

/** The limit of each channel in one domain, for all of the customer's cards. */
export function ChannelLimits({ domain, limits }: ChannelLimitsProps) {
  const statuses = useCardControls((state) => state.cardControls);
  const controls = useAllControls();
  const openLimit = useCardControls((state) => state.openLimit);
  const cards = new CardDetailsList()
    .getAllCardsNetworkList()
    .map((network) => ({ status: statuses[network]?.status, flags: controls[network].data?.[domain] ?? {} }));

  return (
    <ControlsSection title={`${capital(domain)} Limits`} subTitle="Applicable on per transaction">
      {channelsOf(domain)
        .filter(({ stem }) => `${stem}Limit` in limits)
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
