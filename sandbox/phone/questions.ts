import { create } from 'zustand';
import type { SdkPage } from '../sdkPages';
import { phone, whenReset } from './phone';

export interface Question {
  id: number;
  title: string;
  text?: string;
  /** The address of one. */
  picture?: string;
  choices: string[];
  /** Where the back key leads, on a page that another program draws over the whole screen. */
  back?: string;
  choose(choice: string): void;
}

/** What the phone asks its person; `PhoneOverlay` draws it. */
export const useQuestions = create<{ questions: Question[] }>(() => ({ questions: [] }));

const nobodyToAsk = process.env.NODE_ENV === 'test';

let lastId = 0;

const withdraw = (id: number) =>
  useQuestions.setState(({ questions }) => ({ questions: questions.filter((each) => each.id !== id) }));

/** Answers one of the choices. In a unit test nobody can be asked; there `otherwise` is the answer. */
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

/** Shows a page of the payment SDK. In a unit test the person presses what `phone.sdkChoices` says. */
export const askOnPage = (page: SdkPage, back: string): Promise<string> =>
  ask({ ...page, back }, nobodyToAsk ? (phone.sdkChoices.shift() ?? page.choices[0]) : back);

/** The back key; false where no such page is open. */
export function leavePage(): boolean {
  const page = useQuestions.getState().questions.find(({ back }) => back);
  page?.choose(page.back ?? '');
  return page !== undefined;
}

whenReset(() => useQuestions.setState({ questions: [] }));
