import { create } from 'zustand';
import type { SdkPage } from '../sdkPages';
import { phone, whenReset } from './phone';

/** System dialog of the simulated phone, or a page of the payment SDK. */
export interface Question extends SdkPage {
  id: number;
  /** URL of an image that the dialog shows. */
  picture?: string;
  /** Choice that the back button selects. Only pages of the payment SDK have a back button. */
  back?: string;
  choose(choice: string): void;
}

/** The system dialogs that are currently open on the simulated phone. `PhoneOverlay` shows them. */
export const useQuestions = create<{ questions: Question[] }>(() => ({ questions: [] }));

const inUnitTest = process.env.NODE_ENV === 'test';

let lastId = 0;

const withdraw = (id: number) =>
  useQuestions.setState(({ questions }) => ({ questions: questions.filter((each) => each.id !== id) }));

/** Shows a system dialog and returns the customer's choice. Unit tests have no dialogs, so they get `otherwise`. */
export function ask<Choice extends string>(
  question: Omit<Question, 'id' | 'choices' | 'choose'> & { choices: readonly Choice[] },
  otherwise: Choice,
): Promise<Choice> {
  if (inUnitTest) return Promise.resolve(otherwise);
  return new Promise((resolve) => {
    const id = ++lastId;
    const choose = (choice: string) => {
      withdraw(id);
      resolve(question.choices.find((each) => each === choice) ?? otherwise);
    };
    useQuestions.setState(({ questions }) => ({
      questions: [...questions, { ...question, id, choose }],
    }));
  });
}

/**
 * Shows a page of the payment SDK and returns the pressed button. In unit tests, `phone.sdkChoices` contains the
 * buttons to press.
 */
export const askOnPage = (page: SdkPage, back: string): Promise<string> =>
  ask({ ...page, back }, inUnitTest ? (phone.sdkChoices.shift() ?? page.choices[0]) : back);

/** Closes the payment SDK's page when the customer presses the back button. Returns false if no such page is open. */
export function leavePage(): boolean {
  const page = useQuestions.getState().questions.find(({ back }) => back);
  page?.choose(page.back ?? '');
  return page !== undefined;
}

whenReset(() => useQuestions.setState({ questions: [] }));
