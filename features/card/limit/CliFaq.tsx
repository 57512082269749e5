/*
 * Lists fixed questions about credit limit increases as boxes that unfold on a press. Each box
 * keeps its own open state, so opening one doesn't close the others, and all start closed.
 */
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface Faq {
  ques: string;
  ans: string;
}

/**
 * The question is also the React key of its box, so no two entries may have the same one.
 */
const faqs: Faq[] = [
  {
    ques: 'What factors decide the credit limit increase on my Quorvel?',
    ans: 'The Quorvel credit limit is provided based on your financial history, credit score and other internal policies. We request you to keep transacting with your Quorvel and make on-time repayments. Once you become eligible, we will reach out to you by SMS or email; the profile section will have the increase limit option.',
  },
  {
    ques: 'Do I need to have the card for a minimum duration before getting a limit increase?',
    ans: 'Depending on your issuing bank it can take 3-6 months for you to become eligible for a credit limit increase offer.',
  },
  {
    ques: 'Is there a fee for requesting a credit limit increase?',
    ans: 'No, we do not charge any fee for accepting a credit limit increase offer.',
  },
];

export const CliFaq = () => (
  <View style={styles.list}>
    <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
      FAQs
    </VynText>
    {faqs.map((data) => (
      <FaqBox key={data.ques} data={data} />
    ))}
  </View>
);

function FaqBox({ data: { ques, ans } }: { data: Faq }) {
  const [isOpen, setIsOpen] = useState(false);
  const toggle = () => {
    // Has to come before the state change, because it animates the next layout. It isn't tied to
    // this box, so the boxes below slide along as the height changes.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(!isOpen);
  };
  // The whole box is the press target, so a press on the open answer closes it too. The answer is
  // only mounted while the box is open, which keeps closed answers away from screen readers;
  // `expanded` tells them that there is more.
  return (
    <Touchable onPress={toggle} state={{ expanded: isOpen }} style={[styles.box, isOpen && styles.openBox]}>
      <View style={styles.question}>
        <VynText fontStyle="semiBold" textAlign="left" style={styles.questionText}>
          {ques}
        </VynText>
        <View style={isOpen && styles.turned}>
          <Icon name="keyboard-arrow-down" size={20} color={isOpen ? THEME.bg_button : THEME.text_gray} />
        </View>
      </View>
      {isOpen && (
        <View style={styles.answer}>
          <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.answerText}>
            {ans}
          </VynText>
        </View>
      )}
    </Touchable>
  );
}

/**
 * Hidden overflow cuts the answer's grey background off at the box's rounded corners. The question
 * row has a minimum height instead of a fixed one, so a long question can wrap and make it taller.
 * Half a turn makes the down arrow point up while the box is open.
 */
const styles = StyleSheet.create({
  list: { width: '100%', gap: DIMENSIONS.SPACING.sm },
  box: {
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.bg_white,
    overflow: 'hidden',
  },
  openBox: { borderColor: THEME.bg_button },
  question: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    minHeight: 56,
    padding: DIMENSIONS.SPACING.r,
  },
  questionText: { flex: 1, lineHeight: 20 },
  turned: { transform: [{ rotate: '180deg' }] },
  answer: { padding: DIMENSIONS.SPACING.r, backgroundColor: THEME.light_gray_bg },
  answerText: { lineHeight: 19 },
});
