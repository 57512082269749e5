import { type ReactElement, useEffect, useState } from 'react';
import { SearchField } from '../../../ui/forms/SearchField';
import { ListError } from '../../../ui/placeholders/ListError';
import { ListLoader, loaderTypes } from '../../../ui/placeholders/ListLoader';
import { Reading } from '../../../ui/placeholders/Reading';
import { VynList } from '../../../ui/VynList';
import { COUNTRY_ROW } from './CountryRow';
import { type Country, forexCountries } from './countries';

interface CountrySearchProps {
  /** What is looked for. */
  label: string;
  /** By which words a country is found; one without any can't be chosen. */
  wordsOf: (country: Country) => string | undefined;
  renderRow: (country: Country) => ReactElement | null;
}

/** All countries, for who chooses one or its currency. */
export function CountrySearch({ label, wordsOf, renderRow }: CountrySearchProps) {
  const { data, hasFailed } = forexCountries.use();
  const [text, setText] = useState('');
  useEffect(() => void forexCountries.refresh(), []);
  const wanted = text.trim().toLowerCase();
  const found = data?.filter((country) => wordsOf(country)?.toLowerCase().includes(wanted));
  return (
    <>
      <SearchField label={label} value={text} onChangeText={setText} />
      <Reading
        what="the countries"
        hasFailed={hasFailed}
        onRetry={forexCountries.refresh}
        placeholder={<ListLoader noOfLoader={6} loaderType={loaderTypes.TRANSACTION_LIST} />}
      >
        {found && (
          <VynList
            data={found}
            rowHeight={COUNTRY_ROW}
            keyExtractor={(country, index) => country.code ?? `${index}`}
            keyboardShouldPersistTaps="handled"
            renderItem={({ item }) => renderRow(item)}
            ListEmptyComponent={<ListError header="Nothing found" description="Please try another name." />}
          />
        )}
      </Reading>
    </>
  );
}
