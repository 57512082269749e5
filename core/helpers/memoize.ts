/**
 * Makes something once for each question, and answers that from then on.
 *
 *     export const productDetails = memoize((itemNo: string) => createQuery({ … }));
 */
export function memoize<Question, Made>(make: (question: Question) => Made): (question: Question) => Made {
  const known = new Map<string, Made>();
  return (question) => {
    const key = JSON.stringify(question);
    const made = known.get(key) ?? make(question);
    known.set(key, made);
    return made;
  };
}
