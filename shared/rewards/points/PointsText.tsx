import { moneyParts } from '../../../ui/money/moneyParts';
import { VynText, type VynTextProps } from '../../../ui/VynText';

interface PointsTextProps extends VynTextProps {
  /** Unknown ones are masked. */
  points: number | null | undefined;
  /** Before and after the number. */
  before?: string;
  after?: string;
}

/** Points, whole ones large and their hundredths small: "1,234.50". */
export function PointsText({ points, before = '', after = '', ...text }: PointsTextProps) {
  const { minus, whole, paise } =
    points === null || points === undefined ? { minus: '', whole: '**', paise: '**' } : moneyParts(points);
  return (
    <VynText {...text}>
      {`${before}${minus}${whole}`}
      <VynText {...text} size="xxxs">
        {`.${paise}`}
      </VynText>
      {after}
    </VynText>
  );
}
