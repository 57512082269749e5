import { useEffect } from 'react';
import { OccupationOptionList } from './OccupationOptionList';
import { professions } from './professions';

export interface OccupationChoice {
  occupation: string | null;
  /**
   * Profession within the occupation. Null if the applicant hasn't chosen a profession, or if the occupation has none.
   */
  subCategory: string | null;
  /** True if the occupation is chosen, and also the profession if the occupation has any. */
  isComplete: boolean;
}

interface OccupationSelectorProps {
  choice: OccupationChoice;
  onChoose: (choice: OccupationChoice) => void;
}

/** Lets the applicant choose an occupation, and then a profession if the occupation has any. */
export function OccupationSelector({ choice, onChoose }: OccupationSelectorProps) {
  const { occupation, subCategory } = choice;
  const { data, hasFailed } = professions.useData();
  useEffect(() => void professions.fetchIfNeeded(), []);

  const professionsOf = (value: string | null) =>
    data?.find((each) => each.value === value)?.subCategories ?? [];
  const subCategories = professionsOf(occupation);
  return (
    <>
      <OccupationOptionList
        label="Your Occupation"
        data={data}
        loading={!hasFailed}
        onRetry={() => void professions.fetchIfNeeded()}
        value={occupation}
        onSelect={(chosen) =>
          onChoose({
            occupation: chosen,
            subCategory: null,
            isComplete: professionsOf(chosen).length === 0,
          })
        }
      />
      {subCategories.length > 0 && (
        <OccupationOptionList
          label="Profession"
          data={subCategories}
          value={subCategory}
          onSelect={(chosen) => onChoose({ occupation, subCategory: chosen, isComplete: true })}
        />
      )}
    </>
  );
}
