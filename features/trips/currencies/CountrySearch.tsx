import { type ReactElement, useEffect, useState } from 'react';
import { SearchField } from '../../../ui/forms/SearchField';
import { ListError } from '../../../ui/placeholders/ListError';
import { ListLoader, loaderTypes } from '../../../ui/placeholders/ListLoader';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { VynList } from '../../../ui/VynList';
import { COUNTRY_ROW } from './CountryRow';
import type { Country, forexCountries } from './countries';

interface CountrySearchProps {
  countries: typeof forexCountries;
  label: string;
  /** Returns the searchable text of a country, for example its name. The country is hidden if the text is undefined. */
  wordsOf: (country: Country) => string | undefined;
  renderRow: (country: Country) => ReactElement | null;
  /** Returns what to show instead of the whole list while the search field is empty, such as trending destinations. */
  suggest?: (countries: readonly Country[]) => ReactElement;
}

/** Shows a list of countries with a search field. The customer can choose a country, or the currency of a country. */
export function CountrySearch({ countries, label, wordsOf, renderRow, suggest }: CountrySearchProps) {
  const { data, hasFailed } = countries.useData();
  const [text, setText] = useState('');
  useEffect(() => void countries.fetchIfNeeded(), [countries]);
  // Removes the space that keyboards add after a suggested word.
  const wanted = text.trimEnd().toLowerCase();
  return (
    <>
      <SearchField label={label} value={text} onChangeText={setText} />
      <QueryContent
        what="the countries"
        hasFailed={hasFailed}
        onRetry={countries.fetchIfNeeded}
        placeholder={<ListLoader noOfLoader={6} loaderType={loaderTypes.TRANSACTION_LIST} />}
      >
        {data &&
          (suggest && wanted === '' ? (
            suggest(data)
          ) : (
            <VynList
              data={data.filter((country) => wordsOf(country)?.toLowerCase().includes(wanted))}
              rowHeight={COUNTRY_ROW}
              // The country code can't be the key, because the list can contain a country under two names.
              keyExtractor={({ listedAs }) => listedAs}
              keyboardShouldPersistTaps="handled"
              renderItem={({ item }) => renderRow(item)}
              ListEmptyComponent={
                <ListError header="No match found" description="Please search for another name." />
              }
            />
          ))}
      </QueryContent>
    </>
  );
}
