/*
 * Lets the customer search for a city and lists the stores there. The typed text is local state,
 * while `useOemStores` holds the cities found, the selected one and its stores. A search starts
 * from the search field, and pressing a city tab calls `select`, which decides whose stores are
 * listed.
 */
import { useState } from 'react';
import { FlatList, ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { SearchField } from '../../../ui/forms/SearchField';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { Spinner } from '../../../ui/Spinner';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { OemStoreRow } from './OemStoreRow';
import { SearchedCityTab } from './SearchedCityTab';
import { useOemStores } from './useOemStores';

export default function OEMSearchScreen() {
  const navigation = useNavigation();
  // `stores` has two empty cases: undefined shows no list at all, whereas an empty array shows the
  // message that `selected` has no stores. City names must be unique, because they serve as keys
  // and are compared with `selected`.
  const { cities, selected, stores, isLoading, select, search } = useOemStores();
  // Text in the field. It is separate from `selected`, so typing doesn't change the tabs or the
  // list until the customer searches.
  const [city, setCity] = useState('');

  return (
    <ScreenWithHeader navigation={navigation} title="Find stores by city">
      <SearchField
        label="City"
        value={city}
        onChangeText={setCity}
        onSearch={() => search(city)}
        autoCapitalize="words"
      />
      {isLoading && <Spinner color={THEME.bg_button} />}
      {cities.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.cities}>
          {cities.map((name, index) => (
            <SearchedCityTab
              key={name}
              isFirst={index === 0}
              isSelected={name === selected}
              cityName={name}
              handleClickCity={() => select(name)}
            />
          ))}
        </ScrollView>
      )}
      {stores && (
        <FlatList
          data={stores}
          keyExtractor={(store, index) => `${store.STORE_NAME} ${index}`}
          renderItem={({ item }) => <OemStoreRow data={item} />}
          ListEmptyComponent={
            <ListError header={`No stores found in ${selected}`} description="Please try another city." />
          }
          contentContainerStyle={styles.list}
        />
      )}
    </ScreenWithHeader>
  );
}

/**
 * `flexGrow: 0` keeps the row of cities at the height of its tabs and leaves the rest to the list.
 */
const styles = StyleSheet.create({
  cities: { flexGrow: 0 },
  list: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.r,
  },
});
