/*
 * Builds the gallery section for controls that pick or toggle something. The controls take their
 * current value from props, so small components here hold it in useState, pass it down and store
 * what the callbacks report. Several controls often share one state, which makes it visible that
 * they follow their props and not a value of their own. Controls shown in a fixed look, such as
 * CheckBox, need no such component and are written inline.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CHECK_TYPES, CheckBox } from '../../../ui/forms/CheckBox';
import { CheckBoxContainer } from '../../../ui/forms/CheckBoxContainer';
import { EmiSelector, optionListState } from '../../../ui/forms/EmiSelector';
import { RadioRows } from '../../../ui/forms/RadioRows';
import { ScrollPicker } from '../../../ui/forms/ScrollPicker';
import { SquareCheckBox, SquareCheckBoxContainer } from '../../../ui/forms/SquareCheckBox';
import { TypeSelector } from '../../../ui/forms/TypeSelector';
import { VynSwitch } from '../../../ui/VynSwitch';
import { VynText } from '../../../ui/VynText';
import { Column, Row } from '../Row';
import type { Section } from '../Section';
import { LONG_TEXT } from './samples';

/**
 * The first two switches show opposite sides of one value. It starts as true, so the first is on
 * and the second off, and pressing either swaps both.
 */
function Switches() {
  const [value, setValue] = useState(true);
  const toggle = () => setValue(!value);
  return (
    <Row>
      <VynSwitch label="Online payments" value={value} onToggle={toggle} />
      <VynSwitch label="Payments abroad" value={!value} onToggle={toggle} size={25} />
      <VynSwitch label="Loading" value isLoading size={32} />
      <VynSwitch label="Disabled" disabled size={32} />
    </Row>
  );
}

/**
 * One state drives all the boxes except the disabled one, so a change in any of them shows in the
 * others at once.
 */
function Ticks() {
  const [isChecked, setIsChecked] = useState(true);
  // The box labelled "Other way round" shows the opposite of the state, so it can't take
  // setIsChecked directly as the others do. With the state at true it is unticked; a press that
  // reports true would store true again and change nothing. It therefore ignores the reported
  // value and flips the state itself.
  return (
    <Column>
      <Row>
        <SquareCheckBox label="Ticked" isChecked={isChecked} onChange={setIsChecked} />
        <SquareCheckBox
          label="Other way round"
          isChecked={!isChecked}
          onChange={() => setIsChecked(!isChecked)}
        />
        <SquareCheckBox label="Disabled" isChecked disabled />
      </Row>
      <SquareCheckBoxContainer text="I agree to the terms" isChecked={isChecked} onChecked={setIsChecked} />
      <CheckBoxContainer
        text="Send my statement by email"
        subText="Each month, on the day it is made"
        isChecked={isChecked}
        onChecked={setIsChecked}
      />
      <CheckBoxContainer position="right" text={LONG_TEXT} isChecked={isChecked} onChecked={setIsChecked} />
    </Column>
  );
}

function Radios() {
  // Starts as undefined, so the specimen opens with no option chosen.
  const [chosen, setChosen] = useState<number>();
  return (
    <View style={{ paddingHorizontal: 24 }}>
      <RadioRows
        label="When to pay"
        options={['Today', 'On the day it is due']}
        chosen={chosen}
        onChoose={setChosen}
      />
    </View>
  );
}

function Options() {
  // Holds the index of the open choice, so exactly one of the two is SELECTED. Choosing the second
  // sets 1, which turns the first to NOT_SELECTED in the same render. Choosing the selected one
  // again stores the same index and doesn't close it. The locked row below stands outside this
  // state.
  const [selected, setSelected] = useState(0);
  return (
    <Column>
      {['Pay in full', 'Pay in 6 parts'].map((header, index) => (
        <EmiSelector
          key={header}
          header={header}
          subHeader="No extra cost"
          state={selected === index ? optionListState.SELECTED : optionListState.NOT_SELECTED}
          onSelect={() => setSelected(index)}
        >
          <VynText textAlign="left">Details of the choice show here.</VynText>
        </EmiSelector>
      ))}
      <EmiSelector header="Pay with points" subHeader="From 500 points on" state={optionListState.LOCKED} />
    </Column>
  );
}

function Wheel() {
  // An index into dataSource, so the wheel opens on February.
  const [chosen, setChosen] = useState(1);
  // Serves both a press on a row and a scroll to it, so the two ways of choosing end in the same
  // state. The label comes first and is ignored, because the picker is controlled by index.
  const choose = (_: string, index: number) => setChosen(index);
  return (
    <ScrollPicker
      label="Month"
      dataSource={['January', 'February', 'March', 'April']}
      selectedIndex={chosen}
      itemHeight={48}
      labelOf={(month) => month}
      renderItem={(month) => <VynText size="l">{month}</VynText>}
      onPress={choose}
      onValueChange={choose}
    />
  );
}

/**
 * The array index becomes the id, and ids below 2 are enabled: Savings (0) and Current (1) can be
 * chosen, Credit line (2) can't.
 */
const segments = ['Savings', 'Current', 'Credit line'].map((name, id) => ({ id, name, enabled: id < 2 }));

/**
 * This object is built once, when the module loads, so the inline functions keep their identity
 * between renders. Creating them during a render would make React see a new component each time
 * and lose the state inside.
 */
export const choices: Section = {
  title: 'Choices',
  specimens: [
    ['VynSwitch', Switches],
    [
      'CheckBox',
      () => (
        <Row>
          <CheckBox />
          <CheckBox hasBorder />
          <CheckBox isChecked />
          <CheckBox isChecked checkType={CHECK_TYPES.CHECK} />
        </Row>
      ),
    ],
    ['RadioRows, with RadioMark', Radios],
    ['Tick boxes', Ticks],
    ['EmiSelector', Options],
    ['ScrollPicker', Wheel],
    ['TypeSelector', () => <TypeSelector typeData={segments} />],
  ],
};
