/**
 * Memoizes a function: calls `make` once for each argument and returns the stored result afterwards.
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
