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
  /** What is looked for. */
  label: string;
  /** By which words a country is found; one without any can't be chosen. */
  wordsOf: (country: Country) => string | undefined;
  renderRow: (country: Country) => ReactElement | null;
  /** In the place of all countries, as long as nobody looks for one. */
  suggest?: (countries: readonly Country[]) => ReactElement;
}

/** All countries, for whoever chooses one or its currency. */
export function CountrySearch({ countries, label, wordsOf, renderRow, suggest }: CountrySearchProps) {
  const { data, hasFailed } = countries.use();
  const [text, setText] = useState('');
  useEffect(() => void countries.fetchIfNeeded(), [countries]);
  // Keyboards end a word with a blank.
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
              // One country may be listed by two names, with one code.
              keyExtractor={({ listedAs }) => listedAs}
              keyboardShouldPersistTaps="handled"
              renderItem={({ item }) => renderRow(item)}
              ListEmptyComponent={<ListError header="Nothing found" description="Please try another name." />}
            />
          ))}
      </QueryContent>
    </>
  );
}
