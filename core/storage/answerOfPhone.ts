/** As long as somebody waits for the phone itself, in milliseconds. */
export const PHONE_ANSWERS_WITHIN = 15_000;

/** Rejects where the phone hasn't said by then what it keeps. What was asked goes on. */
export async function answerOfPhone<Answer>(asked: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The phone doesn’t answer')), PHONE_ANSWERS_WITHIN);
  });
  try {
    return await Promise.race([asked, end]);
  } finally {
    clearTimeout(timer);
  }
}
