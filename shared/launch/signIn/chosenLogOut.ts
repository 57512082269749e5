let isFresh = false;

export const chosenLogOut = {
  /** Stores that the customer has logged out on purpose, so that Face ID doesn't sign them in again immediately. */
  note(): void {
    isFresh = true;
  },

  /** Returns true once after the customer has logged out. */
  take(): boolean {
    const wasFresh = isFresh;
    isFresh = false;
    return wasFresh;
  },
};
