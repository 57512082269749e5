/*
 * Answers the app's calls for a mobile recharge: the regions, the operator and region of a number,
 * and the plans on offer. The handlers keep no state, so an answer depends only on the request and
 * on fixed lists. The `circleRefID` that the first two handlers return is the kind of id that the
 * plans handler expects as `circleId`.
 */
import { on } from '../handlers';
import { pictureAddress } from '../pictures';
import { billers } from '../records/billers';

// Simulates the backend endpoints for mobile recharges: operators, regions and plans.

const circles = ['Maharashtra', 'Mumbai', 'Karnataka', 'Delhi', 'Kerala', 'Tamil Nadu', 'West Bengal'].map(
  (circleName) => ({ circleRefID: circleName.slice(0, 3).toUpperCase(), circleName }),
);
on('getMobileCircles', 'GET', () => ({ circles }));

/** Mobile number that has moved to another region. The backend still returns the old region. */
const MOVED = '9111111111';

on('getOperatorCircle', 'GET', ({ query, headers }) => {
  const mobileNumber = query.get('mobileNumber') ?? '';
  if (mobileNumber === '9400000000') return { errorType: 'BSNL_NOT_SERVICEABLE' };
  const codes = ['JIO', 'AIRTEL', 'VI'];
  // The last digit picks the operator: a number ending in 5 gives 5 % 3 = 2, which is VI. The
  // region doesn't depend on the number, because `circles[0]` is always Maharashtra.
  const code = codes[Number(mobileNumber.at(-1)) % codes.length];
  const operator = billers.find(({ operatorCode }) => operatorCode === code);
  return {
    billerId: operator?.billerId,
    operatorName: operator?.billerName,
    operatorCode: code,
    itemIconUrl: operator?.icon && pictureAddress(headers.get('host'), operator.icon),
    ...circles[0],
  };
});

const unlimited = (days: number, price: number, data: string, packageDescription: string) => ({
  planName: `Unlimited ${days}`,
  price,
  validity: `${days} days`,
  talkTime: 'NA',
  data,
  packageDescription,
});
const calls = 'Unlimited calls to all networks and 100 SMS a day.';

on<{ circleId?: string; mobileNo: string }>('getMobilePlans', 'POST', ({ body }) => {
  // The lookup returns MAH for this number, so plans are refused until the request carries KAR,
  // the id made from the first three letters of Karnataka.
  if (body.mobileNo === MOVED && body.circleId !== 'KAR')
    return { errorMessage: 'This number doesn’t belong to this circle' };
  // Entries don't all have the same fields: top-ups have no `data`, and the plan for 19 has only a
  // price.
  const plans = [
    {
      title: 'Popular',
      plans: [
        unlimited(28, 299, '1.5 GB a day', calls),
        unlimited(56, 579, '1.5 GB a day', `${calls} You can also use the operator’s music app.`),
        // This description is so long that the app shortens it and shows "view more".
        unlimited(
          84,
          859,
          '2 GB a day',
          `${calls} You can also use the operator’s apps for films, music and live cricket. Data that you don’t use on weekdays is added to your weekend.`,
        ),
      ],
    },
    {
      title: 'Talk time',
      plans: [10, 50, 100, 500].map((price) => ({
        planName: `Top-up ${price}`,
        price,
        validity: 'Unlimited',
        talkTime: (price * 0.82).toFixed(2),
        packageDescription: `Talk time of ₹ ${(price * 0.82).toFixed(2)}`,
      })),
    },
    { title: 'Data only', plans: [{ price: 19 }, { price: 61, data: '6 GB' }] },
    { title: 'A whole year', plans: [unlimited(365, 3599, '2.5 GB a day', calls)] },
  ];
  return { plans: [{ plansInfo: [{ plans }] }] };
});
