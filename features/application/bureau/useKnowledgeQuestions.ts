import { useState } from 'react';
import { getDefinedKeysFromData, idAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import { APPLICATION_FORM_DATA } from '../../../shared/application/APPLICATION_FORM_DATA';
import { questionIds } from './askBureau';
import { useBureau } from './useBureau';

export interface Question {
  questionKey: string;
  questionText: string;
  options: string[];
  /** Index of the chosen option. Undefined if the question isn't answered yet. */
  selected?: number;
}

const REQUIRED_RIGHT_ANSWERS = 4;

const failure = { errMsg: 'Something went wrong!', funcName: 'checkAndSubmit', fileName: 'CibilKba' };

/**
 * Returns the credit bureau's questions. They are in the field `questions` or, if that is empty, in `kba`. Questions
 * without a text or options are skipped.
 */
function readQuestions(): Question[] {
  const { kbaData } = APPLICATION_FORM_DATA;
  const asked = objectsAt('questions', kbaData);
  return (asked?.length ? asked : (objectsAt('kba', kbaData) ?? [])).flatMap((question) => {
    const questionKey = idAt('questionKey', question);
    const questionText = stringAt('questionText', question);
    const options = objectsAt('optionArray', question)?.map((option) => idAt('optionText', option) ?? '–');
    return questionKey && questionText && options?.length ? [{ questionKey, questionText, options }] : [];
  });
}

/** Holds the credit bureau's questions and the applicant's answers, and submits them. */
export function useKnowledgeQuestions() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const ask = useBureau();
  const [questions, setQuestions] = useState(readQuestions);

  const setSelectedQuestion = (index: number, selected: number) =>
    setQuestions((all) => all.map((each, place) => (place === index ? { ...each, selected } : each)));

  /**
   * Submits the answers to the credit bureau's questions. If the applicant has skipped a question, returns the index of
   * the first skipped question instead.
   */
  function checkAndSubmit(): number | undefined {
    const open = questions.findIndex(({ selected }) => selected === undefined);
    if (open >= 0) {
      toast.show('Please answer all questions', 'long');
      return open;
    }
    run(async () => {
      const body = {
        answers: questions.map(({ questionKey, selected }) => ({ questionKey, option: selected })),
        ...getDefinedKeysFromData(APPLICATION_FORM_DATA.kbaData ?? {}, questionIds),
      };
      const reply = await ask('cibilKbaSubmit', body, failure);
      if (reply.isSettled) return () => navigation.navigate('ApplicationStatus');
      if (reply.is !== 'answered') return;
      const correct = numberAt('correctAnswers', reply.data);
      // If the response doesn't contain the number of right answers, `ApplicationStatus` opens and shows whether the
      // applicant has passed.
      const isFailed = correct !== undefined && correct < REQUIRED_RIGHT_ANSWERS;
      return () => navigation.navigate(isFailed ? 'CibilKbaFailed' : 'ApplicationStatus');
    });
  }

  return { questions, isLoading: isBusy, setSelectedQuestion, checkAndSubmit };
}
