/** Task that the customer must complete before the old card can be closed. */
interface MoveTask {
  statusText: string;
  /** Misspelled, because the field has this name in the backend's response. */
  stausBody: string;
  statusMessage: string;
}

/** Replacement of the customer's card with a new card, which can be from another bank. */
export interface Move {
  to: {
    product: string;
    bank: string;
    tenantId: number;
    network: 'VISA' | 'MASTER_CARD' | 'RUPAY';
    limit: number;
  };
  /**
   * Progress of the replacement. "CLOSING" means that the customer can close the old card's fixed deposit. "BLOCKED"
   * means that the old card is blocked and the new card is being made.
   */
  stage: 'OFFERED' | 'ACCEPTED' | 'CLOSING' | 'BLOCKED' | 'MADE';
  tasks: MoveTask[];
  /** Final bill of the old card. Undefined until the old card is closed. */
  closure?: object;
}

export const move = (details: Partial<Move> = {}): Move => ({
  to: { product: 'QV', bank: 'BOB', tenantId: 15, network: 'VISA', limit: 150_000 },
  stage: 'OFFERED',
  tasks: [],
  ...details,
});
