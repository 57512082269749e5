import { useEffect, useState } from 'react';
import { idAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { sleep } from '../../../core/helpers/sleep';
import type { OptionState } from '../../../ui/forms/EmiSelector';
import { getMoney } from '../../../ui/money/getMoney';
import { type StoreEmi, storeEmi } from '../emi/storeEmi';
import { backendService, type OrderData, orderServiceOf } from '../payment/orderBody';
import { canUsePoints, getMaxUsablePoints, type PointsOffer, pointsOffer } from '../points/pointsOffer';
import type { Choice } from './choice';

export type Way = Choice['by'];

/** Lowest price, in rupees, at which EMIs are the first payment option and selected by default. */
const MINIMUM_EMI_AMOUNT = 5000;

/**
 * Maximum time that the checkout shows a loader while EMIs and reward points load. If they take longer, they appear on
 * the page as soon as they are loaded.
 */
const MAX_WAIT_MS = 1000;

interface EmiRow {
  state: OptionState | 'LOADING';
  subTitle: string;
}

function emiRowOf(
  amount: number,
  { data: emi, isLoading }: { data: StoreEmi | undefined; isLoading: boolean },
  isSelected: boolean,
): EmiRow {
  if (!emi) return { state: isLoading ? 'LOADING' : 'HIDDEN', subTitle: '' };
  if (emi.messageState === 'HIDDEN') return { state: 'HIDDEN', subTitle: '' };
  if (emi.messageState === 'SUCCESS')
    return {
      state: isSelected ? 'SELECTED' : 'NOT_SELECTED',
      subTitle: 'Choose an EMI Plan  |  Pay in parts',
    };
  const least = emi.maxEligibleAmt;
  // The customer can't pay by EMI, because the amount is too low or because they aren't eligible. If both are true, the
  // text only mentions the amount.
  const why = amount < least ? `Buy ${getMoney(least)} worth voucher to pay via EMI` : 'Not eligible for EMI';
  return { state: 'LOCKED', subTitle: why };
}

/**
 * Reward points that can pay part of the price. `use` applies no points if the number isn't between `least` and `most`.
 */
export interface PointsChoice {
  offer: PointsOffer;
  least: number;
  most: number;
  used: number;
  use: (points: number) => void;
}

/**
 * Loads the payment options of a purchase and stores the customer's selection. The page and the created order both use
 * `choice`, so the order always matches the page.
 */
export function useCheckout(order: OrderData, acceptsPoints: boolean) {
  const amount = amountAt('amount', order) ?? Number.NaN;
  const service = backendService(orderServiceOf(order.service));
  const emiQuery = storeEmi({ itemNo: idAt('itemNo', order) ?? '', amount, service });
  const pointsQuery = pointsOffer(service);
  const emi = emiQuery.useData();
  const { data: pointsData, isLoading: arePointsLoading } = pointsQuery.useData();

  const [first, setFirst] = useState<Way>();
  const [way, setWay] = useState<Way>('fullAmount');
  const [tenure, setTenure] = useState(0);
  const [chosenPoints, setPoints] = useState(0);

  useEffect(() => {
    // Removes the cached points balance, because the customer may have spent these points since then.
    pointsQuery.forget();
    // If the customer wasn't eligible for EMIs, checks again, because they may be eligible now.
    if (emiQuery.getData()?.messageState === 'LOCKED') emiQuery.invalidate();
    const answers = Promise.all([emiQuery.fetchIfNeeded(), pointsQuery.fetchIfNeeded()]);
    Promise.race([answers, sleep(MAX_WAIT_MS)]).then(() => {
      const isByEmi = amount >= MINIMUM_EMI_AMOUNT && emiQuery.getData()?.messageState === 'SUCCESS';
      // Sets the sequence of the payment options only once, so that buttons don't move when a response arrives late.
      setFirst(isByEmi ? 'emi' : 'fullAmount');
      setWay(isByEmi ? 'emi' : 'fullAmount');
    });
  }, [amount, emiQuery, pointsQuery]);

  const offer = acceptsPoints && canUsePoints(amount, pointsData) ? pointsData : undefined;
  const most = offer ? getMaxUsablePoints(amount, offer) : 0;
  const least = offer?.minUsablePoints ?? 0;
  const options = emi.data?.messageState === 'SUCCESS' ? emi.data.options : [];
  const points = chosenPoints >= least && chosenPoints <= most ? chosenPoints : 0;

  const option = options[tenure];
  const choice: Choice =
    way === 'emi' && option
      ? { by: 'emi', option }
      : { by: 'fullAmount', points: offer && points > 0 ? { count: points, offer } : undefined };

  return {
    amount,
    isLoading: first === undefined,
    isEmiFirst: first === 'emi',
    choice,
    emiRow: emiRowOf(amount, emi, way === 'emi'),
    instalments: { options, selected: tenure, select: setTenure },
    arePointsLoading: acceptsPoints && !pointsData && arePointsLoading,
    points: offer && ({ offer, least, most, used: points, use: setPoints } satisfies PointsChoice),
    select(next: Way) {
      setWay(next);
      setPoints(0);
    },
  };
}
