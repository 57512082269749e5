/*
 * Draws one option of a survey question as a checkbox and returns the whole option when pressed;
 * the parent decides whether it is ticked.
 */
import type { Selection } from '../../../shared/support/surveys/surveyRecords';
import { SquareCheckBoxContainer } from '../../../ui/forms/SquareCheckBox';

interface GoalsCheckboxListProps {
  data: Selection;
  isSelected: boolean;
  onChecked: (selection: Selection) => void;
}

export const GoalsCheckboxList = ({ data, isSelected, onChecked }: GoalsCheckboxListProps) => (
  <SquareCheckBoxContainer text={data.displayText} isChecked={isSelected} onChecked={() => onChecked(data)} />
);
