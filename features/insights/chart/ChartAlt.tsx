/*
 * Draws the amounts of a SpendSeries as an SVG curve and lays the day labels, the tooltip and the
 * touch areas over it as ordinary views. On each render, layOut turns the amounts into
 * coordinates, with chartScale for the heights and monotoneCurve for the path. The SVG and the
 * views on top use the same coordinates, so they must start at the same top left corner. The
 * pressed marker is the only state; if there is none for the current data, markerToBegin chooses
 * the marker whose amount the tooltip shows.
 */
import { useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, ClipPath, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { numberWithCommas } from '../../../core/helpers/money';
import { Touchable } from '../../../ui/buttons/Touchable';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { chartScale } from './chartScale';
import { monotoneCurve } from './monotoneCurve';
import type { SpendSeries } from './spendSeries';
import { Tooltip } from './Tooltip';

interface ChartAltProps extends SpendSeries {
  width: number;
  height: number;
  /** True to show only the curve, without markers for the amounts. */
  nullGraph?: boolean;
  /** Word that describes the amounts to screen reader users, such as "spent". */
  verb: string;
}

interface Marker {
  key: string;
  /**
   * "spend" marks a point on the curve, whatever the curve shows. If it shows repayments, these
   * markers have this kind too, and only the verb in their label differs.
   */
  kind: 'spend' | 'refund' | 'repayment';
  point: number;
  x: number;
  y: number;
  /** Visible text of the marker, such as "₹ 1,500". */
  text: string;
  /** Text for screen readers, such as "6–10: ₹ 1,500 spent". */
  label: string;
}

/**
 * Space to the left and right of the curve. It is also half the width of a day label, so the label
 * of the first point, at x = 30, starts exactly at 0.
 */
const SIDE = 30;
const BOTTOM = 10;
/**
 * Height kept free below the SVG for the day labels. A chart with height 144 has an SVG with
 * height 126.
 */
const AXIS = 18;
const TOUCH = 44;

/**
 * Shows a month's spends as a curve, with markers for spends, refunds and repayments. Pressing a marker shows its
 * amount.
 */
export function ChartAlt(props: ChartAltProps) {
  const { dataArray, xLabels, trimFrom, nullGraph = false, height } = props;
  // Keeps the key and not the marker itself, because layOut creates new markers on each render.
  // The array in "of" is compared by identity, so a caller that passes a new but equal dataArray
  // resets the selection.
  const [touched, setTouched] = useState<{ of: object; key: string }>();
  const clip = useId();
  const width = 0.9 * (nullGraph || trimFrom > -1 ? SCREEN_WIDTH : props.width);
  // Must stay below the hooks, because React needs the same hooks to run on each render. An empty
  // array would also give chartScale infinite limits.
  if (dataArray.length === 0) return null;

  const { markers, curve, area, xOf, chartHeight } = layOut(props, width);
  // If the data of the chart has changed since the customer selected a marker, the default marker is selected.
  const shown =
    markers.find(({ key }) => touched?.of === dataArray && touched.key === key) ??
    markerToBegin(markers, trimFrom, dataArray.length);
  // Splits the curve at today's part of the month: solid up to there, dashed after it.
  const isCut = dataArray.length <= 6 && trimFrom > -1;
  // In a month that is over, trimFrom is -1 and this position has no meaning, but then isCut is
  // false and nothing uses it.
  const now = xOf(trimFrom);
  return (
    <View style={[styles.chart, { width, height }]}>
      <Svg width={width} height={chartHeight}>
        <Defs>
          <LinearGradient id={`${clip}under`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={THEME.bg_button} stopOpacity={0.48} />
            <Stop offset="0.9" stopColor={THEME.bg_button} stopOpacity={0.02} />
          </LinearGradient>
          {isCut && (
            <>
              <ClipPath id={`${clip}1`}>
                <Rect x={0} y={0} width={now} height={chartHeight} />
              </ClipPath>
              <ClipPath id={`${clip}2`}>
                <Rect x={now} y={0} width={width - now} height={chartHeight} />
              </ClipPath>
            </>
          )}
        </Defs>
        <G clipPath={isCut ? `url(#${clip}1)` : undefined}>
          <Path d={area} fill={`url(#${clip}under)`} />
          <Path d={curve} stroke={THEME.bg_button} strokeWidth={2} fill="none" />
        </G>
        {isCut && (
          // The part of the curve for future days is a dashed line.
          <Path
            d={curve}
            clipPath={`url(#${clip}2)`}
            stroke={THEME.bg_grey}
            strokeWidth={2}
            strokeDasharray="3 5"
            fill="none"
          />
        )}
        {markers.map(({ key, kind, x, y }) => (
          <Circle key={key} cx={x} cy={y} {...looks[kind]} />
        ))}
      </Svg>
      {xLabels.map((label, point) => (
        <VynText
          key={label}
          aria-hidden
          fontStyle="bold"
          size="smallest"
          color={THEME.text_blue}
          style={[styles.label, { left: xOf(point) - SIDE, top: chartHeight + 4 }]}
        >
          {label}
        </VynText>
      ))}
      {shown && <Tooltip x={shown.x} y={shown.y} text={shown.text} chartWidth={width} />}
      {markers.map((marker) => (
        <Touchable
          key={marker.key}
          label={marker.label}
          state={{ selected: marker === shown }}
          pressedOpacity={1}
          onPress={() => setTouched({ of: dataArray, key: marker.key })}
          style={[styles.touch, { left: marker.x - TOUCH / 2, top: marker.y - TOUCH / 2 }]}
        />
      ))}
    </View>
  );
}

function layOut(
  { dataArray, xLabels, trimFrom, repRefMap, nullGraph, verb, ...range }: ChartAltProps,
  width: number,
) {
  const scale = chartScale({ dataArray, nullGraph, ...range });
  const chartHeight = range.height - AXIS;
  // Height of the highest point of the scale. The tooltip starts 27 above its marker, so at least
  // 3 remain above it.
  const top = scale.isSqueezedAbove ? 36 : 30;
  // With width 360 and six points, the step is (360 - 60) / 5 = 60, so the points are at 30, 90
  // and so on up to 330. A single point has no step and is centred.
  const step = dataArray.length > 1 ? (width - 2 * SIDE) / (dataArray.length - 1) : 0;
  const xOf = (point: number) => (step > 0 ? SIDE + point * step : width / 2);
  const yOf = (amount: number) => {
    // Used if the scale has no range, which would otherwise divide by 0. Equal amounts are then
    // drawn halfway up, and a chart without markers gets its line at the bottom.
    const flat = nullGraph ? 0 : 0.5;
    const share =
      scale.max > scale.min ? (scale.placeOf(amount) - scale.min) / (scale.max - scale.min) : flat;
    // SVG heights grow downwards, so share 0 is near the bottom and share 1 is at "top".
    return chartHeight - BOTTOM - share * (chartHeight - BOTTOM - top);
  };

  const points = dataArray.map((amount, point) => ({ x: xOf(point), y: yOf(amount) }));
  const curve = monotoneCurve(points);
  // Closes the curve to a shape for the gradient: down to the lower edge, back to the x of the
  // first point, and up again.
  const area = `${curve}V${chartHeight}H${xOf(0)}Z`;

  const markerOf = (kind: Marker['kind'], point: number, amount: number, what: string): Marker => {
    const text = `${kind === 'spend' ? '' : '+ '}₹ ${numberWithCommas(amount)}`;
    const label = `${xLabels[point]}: ₹ ${numberWithCommas(amount)} ${what}`;
    // A kind has at most one marker per point, so kind and point make a unique key that stays the
    // same between renders.
    return { key: `${kind} ${point}`, kind, point, x: xOf(point), y: yOf(amount), text, label };
  };
  const others = [...repRefMap];
  // The order matters where markers overlap: spends come last, so their circles and touch areas
  // lie on top of those for refunds and repayments.
  const markers = nullGraph
    ? []
    : [
        ...others.flatMap(([point, { refund }]) =>
          refund > 0 ? [markerOf('refund', point, refund, 'refunded')] : [],
        ),
        ...others.flatMap(([point, { repayment }]) =>
          repayment > 0 ? [markerOf('repayment', point, repayment, 'repaid')] : [],
        ),
        ...dataArray.flatMap((amount, point) => {
          // Future parts only repeat the current amount. If trimFrom is 2, points 3 to 5 are on
          // the curve but get no marker.
          const isToCome = trimFrom > -1 && point > trimFrom;
          // A part with a refund or repayment but no spends gets no additional marker for ₹ 0. A
          // part without an entry in repRefMap does get one, even if its amount is 0.
          const isTaken = repRefMap.get(point)?.common === false;
          return isToCome || isTaken ? [] : [markerOf('spend', point, amount, verb)];
        }),
      ];
  return { markers, curve, area, xOf, chartHeight };
}

/** Returns the marker that is selected by default. This is the latest marker for spends. */
function markerToBegin(markers: readonly Marker[], trimFrom: number, length: number): Marker | undefined {
  const spends = markers.filter(({ kind }) => kind === 'spend');
  const latest = trimFrom > -1 ? trimFrom : length - 1;
  // The latest part has no spend marker if it contains only a refund or repayment. Then the last
  // spend marker before it is used, or none if there are no spend markers.
  return spends.find(({ point }) => point === latest) ?? spends.at(-1);
}

const looks = {
  spend: { r: 3, fill: THEME.bg_white, stroke: THEME.text_blue, strokeWidth: 2 },
  refund: { r: 4, fill: THEME.state_success },
  repayment: { r: 4, fill: THEME.bg_button, stroke: THEME.text_black, strokeWidth: 1.5 },
} as const;

const styles = StyleSheet.create({
  chart: { alignSelf: 'center' },
  label: { position: 'absolute', width: SIDE * 2 },
  touch: { position: 'absolute', width: TOUCH, height: TOUCH },
});
