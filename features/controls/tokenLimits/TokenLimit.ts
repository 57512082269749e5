/** A limit of payments in which a token stands for the card, as the page that sets it is told of it. */
export interface TokenLimit {
  /** Where it stands among the limits: "domesticTransactionLimits.tapAndPayLimit". */
  id: string;
  /** Where it stands in a change. */
  updateKey: string;
  title: string;
  subTitle: string;
  note: string;
}
