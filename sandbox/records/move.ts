/** Something that must end before the old card can be closed. */
interface MoveTask {
  statusText: string;
  /** As the backend spells it. */
  stausBody: string;
  statusMessage: string;
}

/** The way from one card to another, which may be at another bank. */
export interface Move {
  to: {
    product: string;
    bank: string;
    tenantId: number;
    network: 'VISA' | 'MASTER_CARD' | 'RUPAY';
    limit: number;
  };
  /** CLOSING: the old card's deposit can be closed. BLOCKED: the old card is, and the new one is being made. */
  stage: 'OFFERED' | 'ACCEPTED' | 'CLOSING' | 'BLOCKED' | 'MADE';
  tasks: MoveTask[];
  /** What the old card was closed with. */
  closure?: object;
}

export const move = (details: Partial<Move> = {}): Move => ({
  to: { product: 'QV', bank: 'BOB', tenantId: 15, network: 'VISA', limit: 150_000 },
  stage: 'OFFERED',
  tasks: [],
  ...details,
});
