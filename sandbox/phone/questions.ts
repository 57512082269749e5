import { create } from 'zustand';
import type { SdkPage } from '../sdkPages';
import { phone, whenReset } from './phone';

export interface Question {
  id: number;
  title: string;
  text?: string;
  /** URL of an image that the dialog shows. */
  picture?: string;
  choices: string[];
  /**
   * Choice that the back button selects. If set, the dialog simulates a page of another app and fills the whole screen.
   */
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
  question: { title: string; text?: string; picture?: string; choices: readonly Choice[]; back?: string },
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
      questions: [...questions, { ...question, choices: [...question.choices], id, choose }],
    }));
  });
}

/**
 * Shows a page of the payment SDK and returns the pressed button. In unit tests, `phone.sdkChoices` contains the
 * buttons to press.
 */
export const askOnPage = (page: SdkPage, back: string): Promise<string> =>
  ask({ ...page, back }, inUnitTest ? (phone.sdkChoices.shift() ?? page.choices[0]) : back);

/**
 * Closes the simulated page of another app when the customer presses the back button. Returns false if no such page is
 * open.
 */
export function leavePage(): boolean {
  const page = useQuestions.getState().questions.find(({ back }) => back);
  page?.choose(page.back ?? '');
  return page !== undefined;
}

whenReset(() => useQuestions.setState({ questions: [] }));
