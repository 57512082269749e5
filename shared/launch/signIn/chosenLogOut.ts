let isFresh = false;

export const chosenLogOut = {
  /** Stores that the customer has just logged out. Without this, Face ID would log them in again immediately. */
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
