let isFresh = false;

export const chosenLogOut = {
  /** Remembers that the customer has just logged out, because Face ID would otherwise log them in again immediately. */
  note(): void {
    isFresh = true;
  },

  /** Returns true if the customer has just logged out. The next call returns false. */
  take(): boolean {
    const wasFresh = isFresh;
    isFresh = false;
    return wasFresh;
  },
};
