import { moneyParts } from '../../../ui/money/moneyParts';
import { VynText, type VynTextProps } from '../../../ui/VynText';

interface PointsTextProps extends VynTextProps {
  /** Number of points. Null and undefined are shown as "**.**". */
  points: number | null | undefined;
  /** Texts before and after the number. */
  before?: string;
  after?: string;
}

/** Shows points with small decimals: "1,234.50". */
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
