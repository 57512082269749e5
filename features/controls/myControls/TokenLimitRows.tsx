/*
 * Lists the token payment types that have a limit in the given domain and opens the limit editor
 * for the chosen one. The editor gets its texts and the key of the value to update as navigation
 * parameters, so no limit is changed here.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { ChannelLimits } from '../../../shared/card/details/cardChanges';
import { tokenPayments } from '../../../shared/controls/channels';
import type { Domain } from '../../../shared/controls/limits';
import { ControlBarIcon, ToggleControlBar } from '../../../shared/controls/myControls/ToggleControlBar';
import { capital, limitTexts } from '../../../shared/controls/questionTexts';
import { ControlsSection } from './ControlsSection';
import { ArrowIcon } from './rowEnds';

interface TokenLimitRowsProps {
  domain: Domain;
  limits: ChannelLimits;
}

export function TokenLimitRows({ domain, limits }: TokenLimitRowsProps) {
  const navigation = useNavigation();

  const open = ({ limit, title, payment }: (typeof tokenPayments)[number]) => {
    // For a domain `x` and a limit `y`, `id` is `xTransactionLimits.y` and `updateKey` is
    // `transactionLimits.xTransactionLimits.y`. Both are paths, so the spelling has to match the
    // names of the fields.
    const id = `${domain}TransactionLimits.${limit}`;
    const texts = limitTexts(domain, payment);
    navigation.navigate('TokenLimits', {
      modalUi: {
        id,
        updateKey: `transactionLimits.${id}`,
        title,
        subTitle: texts.title,
        note: texts.note,
      },
    });
  };

  // The filter tests whether the key exists and not its value, so a limit of 0 still gets a row.
  return (
    <ControlsSection title={`${capital(domain)} Limits`} subTitle="Applicable per transaction">
      {tokenPayments
        .filter(({ limit }) => limit in limits)
        .map((row) => (
          <ToggleControlBar
            key={row.id}
            header={row.title}
            icon={<ControlBarIcon id={row.id} />}
            centerComp={row.text}
            leftComp={
              <ArrowIcon label={`Change the ${domain} limit for ${row.title}`} onPress={() => open(row)} />
            }
          />
        ))}
    </ControlsSection>
  );
}
