import { SquareCheckBoxContainer } from '../../../ui/forms/SquareCheckBox';
import type { Selection } from './surveyRecords';

interface GoalsCheckboxListProps {
  data: Selection;
  isSelected: boolean;
  onChecked: (selection: Selection) => void;
}

export const GoalsCheckboxList = ({ data, isSelected, onChecked }: GoalsCheckboxListProps) => (
  <SquareCheckBoxContainer text={data.displayText} isChecked={isSelected} onChecked={() => onChecked(data)} />
);
