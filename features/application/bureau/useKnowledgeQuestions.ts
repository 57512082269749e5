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
  /** By its place among the options. */
  selected?: number;
}

/** So many answers must be right. */
const ENOUGH = 4;

const failure = { errMsg: 'Something went wrong!', funcName: 'checkAndSubmit', fileName: 'CibilKba' };

/** The bureau's questions, under either name that it has for them. One that can't be answered isn't asked. */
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

/** What the bureau wants to know of the applicant's credits, and the answers. */
export function useKnowledgeQuestions() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const ask = useBureau();
  const [questions, setQuestions] = useState(readQuestions);

  const setSelectedQuestion = (index: number, selected: number) =>
    setQuestions((all) => all.map((each, place) => (place === index ? { ...each, selected } : each)));

  /** Returns the first question that is still open, if there is one. */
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
      // Where the bureau doesn't say how many were right, the status knows whether they were enough.
      const isFailed = correct !== undefined && correct < ENOUGH;
      return () => navigation.navigate(isFailed ? 'CibilKbaFailed' : 'ApplicationStatus');
    });
  }

  return { questions, isLoading: isBusy, setSelectedQuestion, checkAndSubmit };
}
