import { useEffect } from 'react';
import { OccupationOptionList } from './OccupationOptionList';
import { professions } from './professions';

export interface OccupationChoice {
  occupation: string | null;
  /** The profession within the occupation, where it has any. */
  subCategory: string | null;
  /** Nothing more is to be chosen. */
  isComplete: boolean;
}

interface OccupationSelectorProps {
  choice: OccupationChoice;
  onChoose: (choice: OccupationChoice) => void;
}

/** The occupation and then, where it has some, the profession. */
export function OccupationSelector({ choice, onChoose }: OccupationSelectorProps) {
  const { occupation, subCategory } = choice;
  const { data, hasFailed } = professions.use();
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
