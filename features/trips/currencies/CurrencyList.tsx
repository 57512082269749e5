import { useRoute } from '@react-navigation/native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { THEME } from '../../../ui/theme/THEME';
import { logTripAction } from '../logTripAction';
import { TripPage } from '../TripPage';
import { CountryRow } from './CountryRow';
import { CountrySearch } from './CountrySearch';
import { type Country, type Currency, forexCountries } from './countries';

const wordsOf = ({ name, currency }: Country) => currency && `${currency.code} ${currency.name} ${name}`;

/**
 * Page on which the customer chooses a currency by its country. Calls the route parameter `onSelect` with this
 * currency.
 */
export default function CurrencyList() {
  const navigation = useNavigation();
  const pageName = useRoute().name;
  const onSelect = useParams('CurrencyList')?.onSelect;
  const choose = (currency: Currency) => () => {
    logTripAction(pageName, 'SelectCurrency', { currency: currency.code });
    // `onSelect` is undefined after a browser reload, because functions in route parameters aren't restored.
    onSelect?.(currency);
    navigation.goBack();
  };
  return (
    <TripPage title="Choose a currency" screenBgColor={THEME.bg_white}>
      <CountrySearch
        countries={forexCountries}
        label="Find a country or currency"
        wordsOf={wordsOf}
        renderRow={({ name, code, currency }) =>
          currency ? (
            <CountryRow text={`${currency.code} - ${name}`} flagCode={code} onPress={choose(currency)} />
          ) : null
        }
      />
    </TripPage>
  );
}
