import { moneyParts } from '../../../ui/money/moneyParts';
import { VynText, type VynTextProps } from '../../../ui/VynText';

interface PointsTextProps extends VynTextProps {
  /** Number of reward points. If the number is unknown (null or undefined), the text shows "**.**". */
  points: number | null | undefined;
  before?: string;
  after?: string;
}

/** Shows a number of reward points with smaller decimals: "1,234.50". */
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
