/*
 * Offers payment in instalments as one `PayOption`, with a row of tabs for the plans and a modal
 * that lists them. The selected plan lives in `instalments`, which the tabs and `TenureModal`
 * share, so a selection in one shows in the other. Only the visibility of the modal is stored
 * here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { instalmentText, tenureOf } from '../emi/instalmentText';
import type { InstalmentOption } from '../emi/storeEmi';
import { type Instalments, TenureModal } from '../emi/TenureModal';
import { PayOption } from './PayOption';

interface ChooseFromEMIProps {
  instalments: Instalments;
  /**
   * Whether EMI is the chosen way to pay. Which plan applies is a separate matter, held in
   * `instalments.selected`.
   */
  isChosen: boolean;
  onChoose: () => void;
}

export function ChooseFromEMI({ instalments, isChosen, onChoose }: ChooseFromEMIProps) {
  const [isOpen, setIsOpen] = useState(false);
  // `selected` is a position in `options`, not a tenure: the tabs compare it with their index and
  // pass that index to `select`.
  const { options, selected, select } = instalments;
  // Without plans, `options[0]` below would be undefined. The return has to stay after `useState`,
  // because React needs the same hooks in each render.
  if (options.length === 0) return null;
  // `PayOption` renders its children only while it is chosen, so the tabs, the link and the modal
  // are absent until the customer chooses EMI.
  return (
    <PayOption
      title="Choose from EMI"
      subTitle={
        <VynText size="xxs" textAlign="left">
          {`Starting from ${instalmentText(options[0])}`}
        </VynText>
      }
      isChosen={isChosen}
      onChoose={onChoose}
    >
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tabs}>
        {options.map((option, index) => (
          <EMIoptionTab
            // The index is a stable key, because the sequence of the EMI plans never changes.
            key={`${index} ${option.tenure}`}
            option={option}
            isChosen={index === selected}
            onChoose={() => select(index)}
          />
        ))}
      </ScrollView>
      <UnderlineButton text="View all EMI options" btnStyle={styles.all} onPress={() => setIsOpen(true)} />
      <TenureModal {...instalments} isVisible={isOpen} close={() => setIsOpen(false)} />
    </PayOption>
  );
}

interface EMIoptionTabProps {
  option: InstalmentOption;
  isChosen: boolean;
  onChoose: () => void;
}

/**
 * The label reads the plan as one phrase to screen readers, because the visible text is split into
 * an amount and a tenure.
 */
const EMIoptionTab = ({ option, isChosen, onChoose }: EMIoptionTabProps) => (
  <Touchable
    role="radio"
    label={instalmentText(option)}
    state={{ checked: isChosen }}
    onPress={onChoose}
    style={[styles.tab, isChosen && styles.chosen]}
  >
    <VynText size="s" fontStyle="bold">
      {getMoney(option.instalmentAmount, true)}
    </VynText>
    <VynText size="xxs">{`x ${tenureOf(option)}`}</VynText>
  </Touchable>
);

const styles = StyleSheet.create({
  tabs: { gap: DIMENSIONS.SPACING.s },
  tab: {
    minWidth: 88,
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.sm,
    borderWidth: 1.5,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
  },
  chosen: { borderColor: THEME.bg_button },
  all: { alignSelf: 'flex-start' },
});
