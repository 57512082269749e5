/*
 * Lays out one multiple-choice question as a scrollable page that is exactly as wide as the
 * screen. It keeps no state: the chosen option arrives in `question` and a new choice leaves
 * through `setSelected`, so the parent must store the choice and pass it back before the radio
 * rows can show it.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { RadioRows } from '../../../ui/forms/RadioRows';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Question } from './useKnowledgeQuestions';

interface QuestionPageProps {
  question: Question;
  /**
   * `option` is a zero-based index into `options`, like `selected`.
   */
  setSelected: (option: number) => void;
}

export const QuestionPage = ({
  question: { questionText, options, selected },
  setSelected,
}: QuestionPageProps) => (
  <ScrollView style={styles.page} contentContainerStyle={styles.content}>
    <RoundIcon name="help-outline" size={72} />
    <VynText size="r" fontStyle="bold" accessibilityRole="header" style={styles.question}>
      {questionText}
    </VynText>
    <RadioRows label={questionText} options={options} chosen={selected} onChoose={setSelected} />
  </ScrollView>
);

const styles = StyleSheet.create({
  page: { width: SCREEN_WIDTH },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingHorizontal: SCREEN_WIDTH * 0.075,
    paddingVertical: DIMENSIONS.SPACING.s,
  },
  question: { lineHeight: 26 },
});
