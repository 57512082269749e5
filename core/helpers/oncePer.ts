/** Makes one thing for each question; whoever asks the same again gets the one that is there. */
export function oncePer<Question, Made>(make: (question: Question) => Made): (question: Question) => Made {
  const made = new Map<string, Made>();
  return (question) => {
    const key = JSON.stringify(question);
    const known = made.get(key);
    if (known !== undefined) return known;
    const first = make(question);
    made.set(key, first);
    return first;
  };
}
