import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton } from '../../../ui/buttons/VynButton';
import { SearchField } from '../../../ui/forms/SearchField';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { FooterLoader } from '../../../ui/placeholders/FooterLoader';
import { ListError } from '../../../ui/placeholders/ListError';
import { ListLoader } from '../../../ui/placeholders/ListLoader';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { VynList } from '../../../ui/VynList';
import { PRODUCT_ROW, ProductCard } from './ProductCard';
import type { ProductListingItem } from './ProductListingItem';
import { useGoodsList } from './useGoodsList';
import { useGoodsSearch } from './useGoodsSearch';

const ENOUGH = 4;

/** Lists all products that are delivered by courier, and lets the customer search them. */
export default function PhysicalGoodsDashboard() {
  const navigation = useNavigation();
  const { productList, isLoading, hasFailed, getProductList, reset } = useGoodsList();
  const search = useGoodsSearch();
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'PhysicalGoodsDashboard' });
    void getProductList();
    return reset;
  }, [getProductList, reset]);
  const open = useStableCallback(({ itemNo }: ProductListingItem) =>
    navigation.navigate('PhysicalGoodDetails', { itemNo }),
  );

  const isTyping = search.text !== '' && search.text.length < ENOUGH;
  const isSearching = search.text.length >= ENOUGH;
  const rows = isTyping ? [] : isSearching ? search.items : productList;
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Shop"
      isLoading={productList === undefined && !hasFailed}
      isError={hasFailed}
      errorConfig={{ errorDescription: 'We couldn’t load the products. Please try again later.' }}
    >
      <SearchField
        label="Search for a Product/Brand"
        value={search.text}
        onChangeText={search.type}
        onClear={() => {
          search.clear();
          Keyboard.dismiss();
        }}
        returnKeyType="done"
      />
      <VynList<ProductListingItem>
        data={rows ?? []}
        keyExtractor={({ itemNo }, index) => itemNo || String(index)}
        rowHeight={PRODUCT_ROW}
        renderItem={({ item }) => <ProductCard product={item} onPress={open} />}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        // Loads more products three screens before the end of the list, so that the customer doesn't have to wait.
        onEndReachedThreshold={3}
        onEndReached={() => search.text === '' && getProductList()}
        ListEmptyComponent={
          isTyping ? (
            <ListError header="Keep Typing" description="Enter at least 4 characters to see the results" />
          ) : isSearching ? (
            <NothingFound {...search} />
          ) : (
            <ListError header="No products available" description="Please try again later." />
          )
        }
        ListFooterComponent={<FooterLoader refreshing={isLoading && search.text === ''} />}
      />
    </ScreenWithHeader>
  );
}

function NothingFound({ items, hasFailed, searchAgain }: ReturnType<typeof useGoodsSearch>) {
  if (hasFailed)
    return (
      <ListError
        hasFailed
        header="Search isn’t working right now"
        description="Please check your internet connection and try again."
      >
        <VynButton text="Try again" onPress={searchAgain} />
      </ListError>
    );
  if (!items) return <ListLoader />;
  return <ListError header="Sorry, no items found" description="Try searching with another name" />;
}
