/*
 * Shows a labelled card in one of three states: radio rows when there is data, a loader while
 * loading, or a retry link otherwise. Data takes priority over `loading`, and an empty array still
 * counts as data. The rows work with indexes, which are translated to and from profession values
 * here.
 */
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { FormCard } from '../../../ui/forms/FormCard';
import { RadioRows } from '../../../ui/forms/RadioRows';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import type { Profession } from './professions';

interface OccupationOptionListProps {
  label: string;
  /** Occupations to choose from. Undefined while they are loading, and after a failed request. */
  data: readonly Profession[] | undefined;
  /**
   * Null means no choice yet: no entry matches, so `findIndex` gives -1.
   */
  value: string | null;
  onSelect: (value: string) => void;
  loading?: boolean;
  onRetry?: () => void;
}

export const OccupationOptionList = ({
  label,
  data,
  value,
  onSelect,
  loading = false,
  onRetry,
}: OccupationOptionListProps) => (
  <FormCard style={{ gap: DIMENSIONS.SPACING.sm, marginVertical: '2%' }}>
    <VynText fontStyle="medium" textAlign="left">
      {label}
    </VynText>
    {data && (
      <RadioRows
        label={label}
        options={data.map((each) => each.label)}
        chosen={data.findIndex((each) => each.value === value)}
        onChoose={(index) => onSelect(data[index].value)}
      />
    )}
    {!data && loading && <LoaderAnimation width="100%" height={64} />}
    {!data && !loading && (
      <UnderlineButton text="We couldn’t load the occupations. Try again" onPress={onRetry} />
    )}
  </FormCard>
);
