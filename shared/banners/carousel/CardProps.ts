/**
 * Props that `CardFactory` passes to each card. Each card type decides which arguments it passes to `pressAction`, for
 * example the pressed deal.
 */
export interface CardProps<Data, Chosen extends unknown[] = []> {
  data: Data;
  index: number;
  pressAction?: (...chosen: Chosen) => void;
}
