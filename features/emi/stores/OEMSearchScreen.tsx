import { useState } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { ListError } from '../../../ui/placeholders/ListError';
import { TextInput } from '../../../ui/TextInput';
import { TopPage } from '../../../ui/TopPage';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { OemStoreRow } from './OemStoreRow';
import { SearchedCityTab } from './SearchedCityTab';
import { useOemStores } from './useOemStores';

/** Finds the stores of a city that sell by instalments. */
export default function OEMSearchScreen() {
  const navigation = useNavigation();
  const { cities, selected, stores, isLoading, select, search } = useOemStores();
  const [city, setCity] = useState('');

  return (
    <TopPage navigation={navigation} title="Find a store">
      <View style={styles.search}>
        <TextInput
          aria-label="City"
          value={city}
          onChangeText={setCity}
          onSubmitEditing={() => search(city)}
          returnKeyType="search"
          autoCapitalize="words"
          placeholder="City"
          placeholderTextColor={THEME.text_gray}
          style={styles.field}
        />
        <VynButton
          text="Search"
          type={isLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
          width={96}
          onPress={() => search(city)}
        />
      </View>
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
            <ListError header="No stores found" description={`There is none in ${selected} yet.`} />
          }
          contentContainerStyle={styles.list}
        />
      )}
    </TopPage>
  );
}

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.s,
    marginVertical: DIMENSIONS.SPACING.r,
  },
  field: {
    flex: 1,
    minWidth: 0,
    height: 48,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    fontFamily: THEME.text_font_family_medium,
    fontSize: THEME.text_size_m,
    color: THEME.text_black,
    backgroundColor: THEME.bg_white,
  },
  cities: { flexGrow: 0 },
  list: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.r,
  },
});
