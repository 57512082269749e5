/** Task that the customer must complete before the old card can be closed. */
interface MoveTask {
  statusText: string;
  /** Misspelled like this in the backend's response. */
  stausBody: string;
  statusMessage: string;
}

/** Move from one card to another, which may be issued by another bank. */
export interface Move {
  to: {
    product: string;
    bank: string;
    tenantId: number;
    network: 'VISA' | 'MASTER_CARD' | 'RUPAY';
    limit: number;
  };
  /**
   * "CLOSING": the old card's deposit can be closed. "BLOCKED": the old card is blocked, and the new card is being
   * made.
   */
  stage: 'OFFERED' | 'ACCEPTED' | 'CLOSING' | 'BLOCKED' | 'MADE';
  tasks: MoveTask[];
  /** Final amounts of the old card, stored when it was closed. */
  closure?: object;
}

export const move = (details: Partial<Move> = {}): Move => ({
  to: { product: 'QV', bank: 'BOB', tenantId: 15, network: 'VISA', limit: 150_000 },
  stage: 'OFFERED',
  tasks: [],
  ...details,
});
