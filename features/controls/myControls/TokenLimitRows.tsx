import { useNavigation } from '../../../core/navigation/useNavigation';
import { tokenPayments } from '../channels';
import type { ChannelLimits, Domain } from '../limits';
import { capital } from '../questionTexts';
import { ControlsSection } from './ControlsSection';
import { LimitIcon } from './LimitSection';
import { ArrowIcon } from './rowEnds';
import { ToggleControlBar } from './ToggleControlBar';

interface TokenLimitRowsProps {
  domain: Domain;
  limits: ChannelLimits;
}

/** The ways to the limits of payments in which a token stands for the card. */
export function TokenLimitRows({ domain, limits }: TokenLimitRowsProps) {
  const navigation = useNavigation();

  const open = ({ limit, title, payment }: (typeof tokenPayments)[number]) => {
    const id = `${domain}TransactionLimits.${limit}`;
    navigation.navigate('TokenLimits', {
      limitType: domain,
      modalUi: {
        id,
        updateKey: `transactionLimits.${id}`,
        title,
        subTitle: `set ${title.toLowerCase()} limit for ${domain} usage`,
        note: `This limit will be applicable for each ${domain} ${payment}.\nYou can update it any time you want.`,
      },
    });
  };

  return (
    <ControlsSection title={`${capital(domain)} Limits`} subTitle="Applicable on per transaction">
      {tokenPayments
        .filter(({ limit }) => limit in limits)
        .map((row) => (
          <ToggleControlBar
            key={row.id}
            header={row.title}
            icon={<LimitIcon id={row.id} />}
            centerComp={row.text}
            leftComp={
              <ArrowIcon label={`Open the ${domain} limit of ${row.title}`} onPress={() => open(row)} />
            }
          />
        ))}
    </ControlsSection>
  );
}
