/*
 * Connects the searchable list of countries to the page that opened it. A press on a row passes
 * the country to the route's callback and then leaves this page.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { THEME } from '../../../ui/theme/THEME';
import { CountryItem } from './CountryItem';
import { CountrySearch } from './CountrySearch';
import { type Country, forexCountries } from './countries';

/**
 * The search matches names only, so a typed country code finds nothing unless a name contains it.
 */
const wordsOf = ({ name }: Country) => name;

/** Page on which the customer chooses a country. Calls the route parameter `onSelect` with this country. */
export default function CountryList() {
  const navigation = useNavigation();
  const onSelect = useParams('CountryList')?.onSelect;
  const choose = (country: Country) => {
    // The optional call lets the page close even if the route carries no callback.
    onSelect?.(country);
    navigation.goBack();
  };
  return (
    <ScreenWithHeader navigation={navigation} title="Choose a country" screenBgColor={THEME.bg_white}>
      <CountrySearch
        countries={forexCountries}
        label="Find a country"
        wordsOf={wordsOf}
        renderRow={(country) => <CountryItem item={country} onSelect={choose} />}
      />
    </ScreenWithHeader>
  );
}
