/*
 * Loads a survey when the page gets the focus and leads the customer through its steps. The index
 * `step` selects the current question, and each kind of question has its own component that
 * reports back through `answer`. That function collects the answers in `response`, moves on and
 * sends everything in one request after the last step. A step index past the end shows the
 * thank-you message, which then leaves the page by itself.
 */
import { useState } from 'react';
import { LayoutAnimation, ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { goHome } from '../../../shared/launch/router/goHome';
import {
  chosen,
  type Options,
  type SurveyQuestion,
  type SurveyResponse,
  withAnswer,
  written,
} from '../../../shared/support/surveys/surveyRecords';
import { postSurvey } from '../../../shared/support/surveys/surveyRequests';
import { tinted, VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { WordsField } from '../../../ui/forms/WordsField';
import { Screen } from '../../../ui/Screen';
import { AboveKeyboard } from '../../../ui/sheets/AboveKeyboard';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { CircleComponent } from './CircleComponent';
import { NpsHeader } from './NpsHeader';
import { checkForNpsEligibility, fetchNpsQuestions, type NpsSurvey } from './npsSurvey';
import { ThanksComponent } from './ThanksComponent';

/**
 * Page with the customer satisfaction survey (NPS). The steps are a score, a comment, a final question and a thank-you
 * message.
 */
export default function NpsSurveyScreen() {
  const navigation = useNavigation();
  const [survey, setSurvey] = useState<NpsSurvey>();
  const [step, setStep] = useState(0);
  // Answers collected so far, or null while there are none.
  const [response, setResponse] = useState<SurveyResponse | null>(null);

  useFocusEffect(() => {
    // Coming back to the page keeps the loaded survey, and with it the current step and the
    // answers.
    if (survey) return;
    let isInFront = true;
    // The second handler receives failures of both requests, because a rejection of the first one
    // skips the fetch of the questions.
    checkForNpsEligibility()
      .then(({ pollsSurveysUUId }) => fetchNpsQuestions(pollsSurveysUUId))
      .then(
        (answer) => isInFront && setSurvey(answer),
        // Opens the home page if there is no survey, or if the survey can't be loaded.
        () => isInFront && goHome(navigation),
      );
    return () => {
      // A response that arrives after the customer has left is ignored, so it can't send them to
      // the home page from elsewhere. As `survey` is still unset then, the next visit loads it
      // again.
      isInFront = false;
    };
  });

  // Undefined while the survey is loading and again after the last step. The page tells the two
  // cases apart by `survey`.
  const current = survey?.steps[step];
  const answer = (options: Options | null) => {
    if (!survey || !current) return;
    // Null means that the question was skipped, which leaves the answers as they are. The result
    // is kept in a variable because `response` still has its old value when the request is sent
    // below.
    const answers = options ? withAnswer(response, current.question, options) : response;
    setResponse(answers);
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    // In a survey of three steps, the answer at index 2 makes `step + 1` equal to 3, which
    // triggers the request.
    setStep(step + 1);
    // The thank-you message doesn't wait for the response. It is shown even if the answers couldn't be sent.
    if (step + 1 === survey.steps.length)
      postSurvey({ surveyUUID: survey.surveyUUID, response: answers }).catch(() => {});
  };

  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      hasSafeArea
    >
      <NpsHeader />
      {!survey && <VynLoader />}
      {survey && !current && <ThanksComponent />}
      {current && (
        <AboveKeyboard style={styles.fill}>
          <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
            <VynText size="r" fontStyle="semiBold" accessibilityRole="header" style={styles.title}>
              {current.question.title}
            </VynText>
            {current.kind === 'score' && (
              <CircleComponent onRated={(score) => answer(selectionAt(current.question, score - 1))} />
            )}
            {current.kind === 'comment' && <Comment question={current.question} onAnswer={answer} />}
            {current.kind === 'closing' && <Closing question={current.question} onAnswer={answer} />}
          </ScrollView>
        </AboveKeyboard>
      )}
    </Screen>
  );
}

/**
 * The index must exist in the question's options. The score 7 becomes index 6, and loading has
 * already left out score questions with fewer than ten options and closing questions with fewer
 * than two.
 */
const selectionAt = ({ selections }: SurveyQuestion, index: number) =>
  chosen(selections[index].choiceSelectionUUId);

interface StepProps {
  question: SurveyQuestion;
  onAnswer: (options: Options | null) => void;
}

/**
 * Maximum number of characters that can be typed, including spaces that are trimmed later.
 */
const LONGEST = 500;

function Comment({ question, onAnswer }: StepProps) {
  const [text, setText] = useState('');
  // Text made of spaces alone counts as empty, so the button then says "Skip" and reports null.
  const comment = text.trim();
  return (
    <>
      <WordsField
        label={question.title}
        placeholder="Tell us more (optional)"
        value={text}
        onChangeText={setText}
        maxLength={LONGEST}
      />
      <VynButton
        text={comment ? 'Next' : 'Skip'}
        type={comment ? VynButtonTypes.ACTIVE : VynButtonTypes.SECONDARY_ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={() => onAnswer(comment ? written(question, comment) : null)}
      />
    </>
  );
}

/**
 * Shows no more than the first two options, the second one tinted. The slice starts at 0, so the
 * button's index is also the option's index.
 */
const Closing = ({ question, onAnswer }: StepProps) => (
  <View style={styles.answers}>
    {question.selections.slice(0, 2).map(({ displayText }, index) => (
      <VynButton
        key={`${index} ${displayText}`}
        text={displayText}
        {...(index > 0 && tinted)}
        width={VynButtonWidthSize.LARGE}
        onPress={() => onAnswer(selectionAt(question, index))}
      />
    ))}
  </View>
);

/**
 * `flexGrow` centres a short question vertically, while a longer one can still scroll.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: {
    flexGrow: 1,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.xl,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  title: { lineHeight: 26 },
  answers: { gap: DIMENSIONS.SPACING.sm },
});
