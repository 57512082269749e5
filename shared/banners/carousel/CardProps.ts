/** Props that `CardFactory` passes to each card. `pressAction` receives what the customer has chosen. */
export interface CardProps<Data, Chosen extends unknown[] = []> {
  data: Data;
  /** Position of the card in the list, starting at 0. */
  index: number;
  pressAction?: (...chosen: Chosen) => void;
}
