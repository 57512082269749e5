/**
 * Props that `CardFactory` passes to each card. Each card type decides which arguments it passes to `pressAction`, for
 * example the pressed deal.
 */
export interface CardProps<Data, Chosen extends unknown[] = []> {
  data: Data;
  /** Position of the card in the carousel, starting at 0. */
  index: number;
  pressAction?: (...chosen: Chosen) => void;
}
