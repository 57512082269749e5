import { create } from 'zustand';
import { whenReset } from './phone';

export interface Question {
  id: number;
  title: string;
  text?: string;
  /** The address of one. */
  picture?: string;
  choices: string[];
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
  question: { title: string; text?: string; picture?: string; choices: readonly Choice[] },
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

whenReset(() => useQuestions.setState({ questions: [] }));
