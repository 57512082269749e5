/*
 * Leads the customer through a survey one question at a time and sends the answers together at the
 * end. `Survey` holds the position and collects the answers in `SurveyState`, while `Question`
 * holds just the draft from `AnswerArea` until it is confirmed or skipped. Both ways end in
 * `goOn`, which moves to the next question or, after the last one, starts sending and opens the
 * thank-you page.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { toast } from '../../../platform/toast';
import { type Options, type SurveyQuestion, withAnswer } from '../../../shared/support/surveys/surveyRecords';
import { fetchSurvey } from '../../../shared/support/surveys/surveyRequests';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { AnswerArea } from './AnswerArea';
import { SurveyPage } from './SurveyPage';
import { SurveyState } from './SurveyState';
import { SurveysHeaderComponent } from './SurveysHeaderComponent';
import { sendSurveyState } from './sendSurveyState';
import { useSurveyRecord } from './useSurveyRecord';

/** Page with a survey. A customer who has already answered the survey sees the thank-you page instead. */
export default function SurveysScreen() {
  const { uuid, isSurveyFilled = false } = useParams('SurveysScreen') ?? {};
  // A new uuid remounts `Survey` through the key, so the next survey starts at its first question.
  return isSurveyFilled ? <AnsweredBefore /> : <Survey key={uuid} uuid={uuid} />;
}

function AnsweredBefore() {
  const navigation = useNavigation();
  useEffect(() => navigation.replace('FeedbackSubmitted'), [navigation]);
  return null;
}

function Survey({ uuid }: { uuid: string | undefined }) {
  const navigation = useNavigation();
  const questions = useSurveyRecord(uuid, fetchSurvey, 'SurveysScreen');
  const [index, setIndex] = useState(0);
  const question = questions?.[index];
  // With three questions, this is true at index 2. It is false while the survey is loading,
  // because the length is undefined then.
  const isLast = index + 1 === questions?.length;

  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'SurveyScreen' });
    // Removes the answers to an earlier survey that the customer didn't finish.
    Object.assign(SurveyState, { surveyUUID: uuid ?? null, response: null });
  }, [uuid]);

  const goOn = () => {
    if (!isLast) return setIndex(index + 1);
    // Not awaited: the function copies the answers before its first pause and handles a failed
    // request itself, so the thank-you page can open at once.
    sendSurveyState();
    navigation.replace('FeedbackSubmitted');
  };
  // The answer must be stored before `goOn` runs, because after the last question `goOn` copies
  // `SurveyState` for sending straight away.
  const answer = (options: Options) => {
    if (question) SurveyState.response = withAnswer(SurveyState.response, question, options);
    goOn();
  };

  return (
    <SurveyPage title="Feedback" isLoading={!question}>
      {question && (
        <Question key={index} question={question} isLast={isLast} onAnswer={answer} onSkip={goOn} />
      )}
    </SurveyPage>
  );
}

interface QuestionProps {
  question: SurveyQuestion;
  isLast: boolean;
  onAnswer: (options: Options) => void;
  onSkip: () => void;
}

/**
 * Types whose answers are sent. The "STARS" question in the survey test still shows its options,
 * but its answer never reaches the request.
 */
const knownTypes: readonly string[] = ['TEXT', 'SINGLE_SELECT_RADIO', 'MULTIPLE_SELECT'];

function Question({ question, isLast, onAnswer, onSkip }: QuestionProps) {
  const { type, title, subtitle, skipAllowed } = question;
  // Null means that there is no answer to confirm: the button looks inactive and `confirm` only
  // logs the press. The key set by `Survey` resets this for the next question.
  const [options, setOptions] = useState<Options | null>(null);

  const confirm = () => {
    EventLogger.actionEvent({ pageName: 'SurveysScreen', action: 'NextButton' });
    if (!options) return;
    // Catches a selected option that has no id. Clearing the draft makes the button inactive until
    // another option is chosen.
    if (type === 'SINGLE_SELECT_RADIO' && '' in options) {
      toast.show('Kindly select option', 'long');
      setOptions(null);
    } else if (knownTypes.includes(type)) onAnswer(options);
    // The backend accepts no answers to questions of an unknown type, so they are skipped.
    else onSkip();
  };
  const skip = () => {
    EventLogger.actionEvent({ pageName: 'SurveyScreen', action: 'SkipOnFeedback' });
    onSkip();
  };

  return (
    <>
      <SurveysHeaderComponent title={title} subTitle={subtitle} />
      <AnswerArea question={question} onChange={setOptions} />
      <View style={styles.buttons}>
        {skipAllowed && <UnderlineButton text="Skip" fontStyle="semiBold" onPress={skip} />}
        <VynButton
          text={isLast ? 'Submit' : 'Next'}
          type={options ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          width={VynButtonWidthSize.SMALL}
          onPress={confirm}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: DIMENSIONS.SPACING.l,
    marginTop: 'auto',
  },
});
