let isFresh = false;

export const chosenLogOut = {
  /** The customer has asked for it: a face before the phone must not sign straight back in. */
  note(): void {
    isFresh = true;
  },

  /** Whether the way in is the one right after it. Answers yes once. */
  take(): boolean {
    const wasFresh = isFresh;
    isFresh = false;
    return wasFresh;
  },
};
