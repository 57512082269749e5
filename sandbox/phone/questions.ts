import { create } from 'zustand';
import type { SdkPage } from '../sdkPages';
import { phone, whenReset } from './phone';

export interface Question {
  id: number;
  title: string;
  text?: string;
  /** Image URL. */
  picture?: string;
  choices: string[];
  /** Choice that the back button selects. Only set for pages of other apps, which fill the whole screen. */
  back?: string;
  choose(choice: string): void;
}

/** Open dialogs of the phone, which `PhoneOverlay` shows. */
export const useQuestions = create<{ questions: Question[] }>(() => ({ questions: [] }));

const nobodyToAsk = process.env.NODE_ENV === 'test';

let lastId = 0;

const withdraw = (id: number) =>
  useQuestions.setState(({ questions }) => ({ questions: questions.filter((each) => each.id !== id) }));

/** Shows a dialog and returns the choice. In unit tests, which have no dialogs, returns `otherwise`. */
export function ask<Choice extends string>(
  question: { title: string; text?: string; picture?: string; choices: readonly Choice[]; back?: string },
  otherwise: Choice,
): Promise<Choice> {
  if (nobodyToAsk) return Promise.resolve(otherwise);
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

/** Shows a page of the payment SDK. In unit tests, `phone.sdkChoices` presses the buttons. */
export const askOnPage = (page: SdkPage, back: string): Promise<string> =>
  ask({ ...page, back }, nobodyToAsk ? (phone.sdkChoices.shift() ?? page.choices[0]) : back);

/** Handles the back button. Returns false if no page of another app is open. */
export function leavePage(): boolean {
  const page = useQuestions.getState().questions.find(({ back }) => back);
  page?.choose(page.back ?? '');
  return page !== undefined;
}

whenReset(() => useQuestions.setState({ questions: [] }));
