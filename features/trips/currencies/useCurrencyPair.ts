import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { logTripAction } from '../logTripAction';
import { type Currency, isForeign, RUPEE } from './countries';

const DOLLAR: Currency = { code: 'USD', name: 'US Dollar', flagCode: 'us' };

/** Stores the two currencies of a currency converter. One of them is always the rupee. */
export function useCurrencyPair(start = DOLLAR) {
  const navigation = useNavigation();
  const pageName = useRoute().name;
  const [foreign, setForeign] = useState(start);
  const [isFromRupees, setIsFromRupees] = useState(true);

  const chooseForeign = (currency: Currency) => {
    if (isForeign(currency.code)) setForeign(currency);
  };
  const open = (side: 'Base' | 'Result') => () => {
    logTripAction(pageName, `MoreCurrencyFrom${side}`);
    navigation.navigate('CurrencyList', { onSelect: chooseForeign });
  };
  const switchSides = () => {
    logTripAction(pageName, 'SwitchPress');
    setIsFromRupees(!isFromRupees);
  };

  const [base, result] = isFromRupees ? [RUPEE, foreign] : [foreign, RUPEE];
  return {
    base,
    result,
    foreign,
    switchSides,
    /**
     * Functions that open the list of currencies. One of the two currencies is always the rupee, which the customer
     * can't change. The function for the rupee is undefined.
     */
    changeBase: isFromRupees ? undefined : open('Base'),
    changeResult: isFromRupees ? open('Result') : undefined,
  };
}
