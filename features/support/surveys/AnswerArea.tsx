/*
 * Shows the input that fits the type of a survey question and reports each change to the parent.
 * The three inputs keep what the customer has entered in their own state and pass the parent a
 * complete answer each time, not a difference. Because React keeps that state while the same input
 * stays in place, a parent that moves to another question needs a new `key` to start empty.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  chosen,
  type Options,
  type Selection,
  type SurveyQuestion,
  written,
} from '../../../shared/support/surveys/surveyRecords';
import { RadioRows } from '../../../ui/forms/RadioRows';
import { WordsField } from '../../../ui/forms/WordsField';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { GoalsCheckboxList } from './GoalsCheckboxList';

interface AnswerAreaProps {
  question: SurveyQuestion;
  /** Called when the customer changes the answer. `options` is null if the customer has removed the answer. */
  onChange: (options: Options | null) => void;
}

export function AnswerArea({ question, onChange }: AnswerAreaProps) {
  switch (question.type) {
    case 'SINGLE_SELECT_RADIO':
      return <OneChoice question={question} onChange={onChange} />;
    case 'TEXT':
      return <Words question={question} onChange={onChange} />;
    // Every type other than the two above is shown as a list of boxes to tick.
    default:
      return <Ticks question={question} onChange={onChange} />;
  }
}

function OneChoice({ question: { title, selections }, onChange }: AnswerAreaProps) {
  // Undefined until the first choice. A choice can be replaced but not removed, so this input
  // never reports null.
  const [index, setIndex] = useState<number>();
  const choose = (next: number) => {
    setIndex(next);
    onChange(chosen(selections[next].choiceSelectionUUId));
  };
  // Keeps the order of `selections`, because `choose` uses the index of the row to find the id of
  // the option.
  const options = selections.map(({ displayText }) => displayText);
  return <RadioRows label={title} options={options} chosen={index} onChoose={choose} />;
}

const LONGEST = 200;

function Words({ question, onChange }: AnswerAreaProps) {
  const [text, setText] = useState('');
  const write = (next: string) => {
    setText(next);
    // Only a fully emptied field counts as no answer. Spaces alone are reported as text.
    onChange(next === '' ? null : written(question, next));
  };
  return (
    <WordsField
      label={question.title}
      placeholder="Have any feedback or suggestions for us? Share here…"
      value={text}
      onChangeText={write}
      maxLength={LONGEST}
      autoFocus
      autoCapitalize="none"
      contextMenuHidden
      returnKeyType="done"
      submitBehavior="blurAndSubmit"
    />
  );
}

function Ticks({ question: { selections }, onChange }: AnswerAreaProps) {
  const [ticked, setTicked] = useState<readonly string[]>([]);
  // Ticks or unticks one option. With a and b ticked, pressing a leaves [b], and pressing c gives
  // [a, b, c], so ids stand in the order of ticking.
  const toggle = ({ choiceSelectionUUId: id }: Selection) => {
    // An option without an id can't be ticked, as the id is what tells the options apart.
    if (id === '') return;
    const next = ticked.includes(id) ? ticked.filter((other) => other !== id) : [...ticked, id];
    setTicked(next);
    // Uses `next` because `ticked` still holds the old list until the next render. Unticking the
    // last option reports null.
    onChange(next.length > 0 ? chosen(...next) : null);
  };
  return (
    <View style={styles.ticks}>
      {selections.map((selection) => (
        <GoalsCheckboxList
          key={selection.choiceSelectionUUId}
          data={selection}
          isSelected={ticked.includes(selection.choiceSelectionUUId)}
          onChecked={toggle}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  ticks: { gap: DIMENSIONS.SPACING.l },
});
