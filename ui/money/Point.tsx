/*
 * Turns the reward points of a transaction into a total, a logo and one `Point` for each type.
 * `getBonusData` adds up the list and lets the total derive its state from the transaction. That
 * state then selects the logo and is passed on to the points of each type, except bonus points.
 * `getComp` finally renders a `Point`, with the state deciding the colour.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { isUnsettled } from '../../core/helpers/isUnsettled';
import { arrayAt, booleanAt, stringAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';
import { Icon } from '../icons/Icon';
import { SHADOW, THEME } from '../theme/THEME';
import { Coin } from './Coin';
import { shortMoney } from './getMoney';
import { MoneyComp, type MoneySize } from './MoneyComp';

const pointTypes = Object.freeze({
  REWARDS_FINANCIAL: 'REWARDS_FINANCIAL',
  REWARDS_NON_TRANSACTIONAL: 'REWARDS_NON_TRANSACTIONAL',
});
const states = Object.freeze({
  settled: 'settled',
  notSettled: 'notSettled',
  credit: 'credit',
  default: 'default',
});
type PointState = keyof typeof states;
type PointType = keyof typeof pointTypes;

/** Reward points of one type that the customer has earned with a transaction. */
interface EarnedPoints {
  pointType: string;
  points: number;
}

interface BonusData {
  showPoints: boolean;
  logo: ReactElement;
  /**
   * Total of the points that the customer has earned or lost with the transaction. Null if the transaction has no list
   * of points.
   */
  transViewPoint: Point | null;
  points: Point[];
}

const SINGLE = 12;
const styles = StyleSheet.create({
  double: { width: 14, height: 14, marginRight: 2 },
  lower: { position: 'absolute', left: 0, bottom: 0 },
  upper: { position: 'absolute', right: 0, top: 0, borderRadius: SINGLE, ...SHADOW.level_1 },
  credit: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});

const single = <Coin size={SINGLE} />;
/**
 * Two coins of 12 * 0.85 = 10.2 points in opposite corners of a box of 14 points, so that they
 * partly overlap.
 */
const double = (
  <View style={styles.double}>
    <View style={styles.lower}>
      <Coin size={SINGLE * 0.85} />
    </View>
    <View style={styles.upper}>
      <Coin size={SINGLE * 0.85} />
    </View>
  </View>
);
const takenBack = (logo: ReactElement) => (
  <View style={styles.credit}>
    <Icon name="remove" size={10} strokeWidth={3} color={THEME.state_failed} />
    {logo}
  </View>
);

function stateOf(transaction: object): PointState {
  const isOpen = isUnsettled(stringAt('state', transaction));
  // This check comes before the one for refunds, so a refund with unsettled points is
  // "notSettled", not "credit". Missing data about the points also counts as not settled.
  if (isOpen || booleanAt('pointsSettled', transaction) !== true) return states.notSettled;
  // If a purchase is refunded, the customer loses the points that they earned with the purchase.
  return stringAt('type', transaction) === 'credit' ? states.credit : states.settled;
}

/**
 * `Object.hasOwn` rejects inherited names such as "toString", which `in` would accept.
 */
const isOneOf = <Name extends string>(names: Record<Name, unknown>, value: unknown): value is Name =>
  typeof value === 'string' && Object.hasOwn(names, value);

/**
 * An entry without a readable amount counts as 0, so that it doesn't spoil the total.
 */
const sumOf = (list: readonly unknown[]) =>
  list.reduce<number>((sum, entry) => sum + (amountAt('points', entry) ?? 0), 0);

/** Number of reward points, with their type and a state that says whether the customer has already received them. */
export class Point {
  static readonly states = states;
  static readonly texts = Object.freeze({
    REWARDS_FINANCIAL: 'Regular Points',
    REWARDS_NON_TRANSACTIONAL: 'Bonus Points',
  });
  static readonly colors = Object.freeze({
    settled: THEME.state_success,
    default: THEME.text_black,
    notSettled: THEME.text_inactive,
    credit: THEME.state_failed,
  });

  /**
   * These elements are created once and shared, so the same case gives the identical element.
   */
  static readonly pointLogos = Object.freeze({
    single,
    double,
    singleCredit: takenBack(single),
    doubleCredit: takenBack(double),
  });

  readonly type: string;
  #points = 0;
  #state: PointState = states.default;

  constructor(
    points: unknown = 0,
    { type = pointTypes.REWARDS_FINANCIAL, state }: { type?: string; state?: unknown } = {},
  ) {
    this.type = type;
    this.points = points;
    // Goes through the setter. Without a state, the point keeps "default".
    this.state = state;
  }

  set points(points: unknown) {
    // Accepts positive numbers only. Negative numbers, NaN and texts become 0, even "5", so
    // callers must convert texts first, as `sumOf` does.
    this.#points = typeof points === 'number' && points > 0 ? points : 0;
  }

  get state(): PointState {
    return this.#state;
  }
  /** Accepts the state itself, such as "credit", or a transaction that determines the state. */
  set state(given: unknown) {
    // Any object is treated as a transaction, and even an empty one gives "notSettled". Other
    // values that aren't a state leave the current state unchanged.
    if (typeof given === 'object' && given !== null) this.#state = stateOf(given);
    else if (isOneOf(states, given)) this.#state = given;
  }

  get color(): string {
    return Point.colors[this.#state];
  }
  get text(): string {
    // `accumulatePoints` keeps types that have no text here, and those give an empty text.
    return isOneOf<PointType>(Point.texts, this.type) ? Point.texts[this.type] : '';
  }

  getComp({ size = 'xxs', animated = false }: { size?: MoneySize; animated?: boolean } = {}): ReactElement {
    // The stored number is never negative, so points that the customer loses are marked by the
    // colour. The minus sign in the label tells the same to users of a screen reader.
    const taken = this.#state === states.credit ? '-' : '';
    return (
      <MoneyComp
        amount={this.#points}
        label={`${taken}${shortMoney(this.#points, true)} points`}
        size={size}
        animated={animated}
        textColor={this.color}
        hideCurrencySymbol
      />
    );
  }

  static getLogo(pointsEarned?: unknown, state?: string): ReactElement {
    // The set counts types, not entries: two entries of regular points still give a single coin. A
    // missing or empty list does too.
    const kinds = new Set(arrayAt('', pointsEarned)?.map((entry) => stringAt('pointType', entry)));
    const isCredit = state === states.credit;
    if (kinds.size > 1) return isCredit ? Point.pointLogos.doubleCredit : Point.pointLogos.double;
    return isCredit ? Point.pointLogos.singleCredit : Point.pointLogos.single;
  }

  /** Returns the total for each type of points, in the order in which the types first appear. */
  static accumulatePoints(list: unknown): EarnedPoints[] {
    // A `Map` keeps the order of insertion. Regular 10, bonus 20 and regular 5 become regular 15,
    // then bonus 20.
    const byType = new Map<string, number>();
    for (const entry of arrayAt('', list) ?? []) {
      const pointType = stringAt('pointType', entry);
      const points = amountAt('points', entry);
      if (pointType && points !== undefined) byType.set(pointType, (byType.get(pointType) ?? 0) + points);
    }
    return [...byType].map(([pointType, points]) => ({ pointType, points }));
  }

  static getBonusData(transaction: unknown): BonusData {
    const earned = arrayAt('pointsEarned', transaction);
    // Only a missing list hides the points. An empty list continues and shows a total of 0.
    if (!earned)
      return { showPoints: false, logo: Point.pointLogos.single, transViewPoint: null, points: [] };
    const total = new Point(sumOf(earned), { state: transaction });
    return {
      showPoints: true,
      logo: Point.getLogo(earned, total.state),
      transViewPoint: total,
      points: Point.accumulatePoints(earned).map(({ pointType: type, points }) => {
        // Bonus points count as settled whatever the state of the transaction. A refund with 3
        // regular and 4 bonus points gives "credit" for the 3 and "settled" for the 4.
        const isBonus = type === pointTypes.REWARDS_NON_TRANSACTIONAL;
        return new Point(points, { type, state: isBonus ? states.settled : total.state });
      }),
    };
  }

  // No page uses the members below yet.

  static readonly pointTypes = pointTypes;
  static getPointLogo = (): ReactElement => <Coin size="100%" />;
}
