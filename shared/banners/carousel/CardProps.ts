/** What the card factory hands to each card. `pressAction` is told what was chosen. */
export interface CardProps<Data, Chosen extends unknown[] = []> {
  data: Data;
  /** The card's position in its list. */
  index: number;
  pressAction?: (...chosen: Chosen) => void;
}
