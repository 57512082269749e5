import { View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { tenureOf } from '../../../shared/store/emi/instalmentText';
import type { InstalmentOption } from '../../../shared/store/emi/storeEmi';
import { getMoney } from '../../../ui/money/getMoney';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { netPrice } from './netPrice';
import type { Savings } from './useSavings';

/** Formats the tenure of an EMI plan for a sentence: "6 m" → "6 months". */
const tenureText = (option: InstalmentOption) => tenureOf(option).replace(/m$/, 'months');

const Bold = ({ children }: { children: string }) => (
  <VynText size="s" fontStyle="bold">
    {children}
  </VynText>
);

/** Shows how much the customer saves by paying with reward points, and the monthly EMI. */
export const SavingLines = ({ byPoints, firstInstalment, price }: Savings & { price: number }) => (
  <>
    {byPoints && (
      <VynText size="xs" textAlign="left">
        Save <Bold>{getMoney(byPoints.value, true)}</Bold> with{' '}
        <Bold>{getMoney(byPoints.count, true, true)}</Bold> reward points.
      </VynText>
    )}
    {firstInstalment && (
      <VynText size="xs" textAlign="left">
        EMI starting from <Bold>{getMoney(firstInstalment.instalmentAmount, true)}</Bold>
        {` for ${tenureText(firstInstalment)}.`}
      </VynText>
    )}
    {firstInstalment && remoteConfigValues.showNetEffectivePriceInPhysicalGoods && (
      <View>
        <VynText size="xs" fontStyle="bold" textAlign="left">
          {'*Net effective price = '}
          <VynText size="m" fontStyle="bold">
            {getMoney(netPrice(price), true)}
          </VynText>
        </VynText>
        <VynText size="smallest" textAlign="left" color={THEME.text_body_main}>
          (Discounted price - 10% Valueback)
        </VynText>
      </View>
    )}
  </>
);
