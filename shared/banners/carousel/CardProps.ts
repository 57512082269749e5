/** Props that `CardFactory` passes to each card. `pressAction` is called with the customer's selection. */
export interface CardProps<Data, Chosen extends unknown[] = []> {
  data: Data;
  /** Position of the card in the list, starting at 0. */
  index: number;
  pressAction?: (...chosen: Chosen) => void;
}
