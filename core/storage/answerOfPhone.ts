/** Timeout for calls to the phone's storage and other native functions, in milliseconds. */
export const PHONE_ANSWERS_WITHIN = 15_000;

/** Rejects if a native call doesn't finish in time. The native call itself isn't cancelled. */
export async function answerOfPhone<Answer>(asked: Promise<Answer>): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The phone’s storage doesn’t respond')), PHONE_ANSWERS_WITHIN);
  });
  try {
    return await Promise.race([asked, end]);
  } finally {
    clearTimeout(timer);
  }
}
