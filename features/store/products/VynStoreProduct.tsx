/*
 * Opens the selling page for the product that the route params name. The product type selects the
 * service to ask, the title and the page component; the loader then fetches the item and hands it
 * to that page. Params that don't lead to a known product end in an error screen and an error
 * report instead.
 */
import { type ComponentType, useEffect } from 'react';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useReturnToScreen } from '../../../core/navigation/useReturnToScreen';
import { Product } from '../../../shared/store/Product';
import { itemDetails } from '../../../shared/store/products/itemDetails';
import { Service } from '../../../shared/store/Service';
import { storeError } from '../../../shared/store/storeError';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { Screen } from '../../../ui/Screen';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { CreateVoucher } from '../buyGiftCard/CreateVoucher';
import { HomeServicePlans } from '../plans/HomeServicePlans';
import type { ProductPageProps } from './ProductPageProps';

const { VOUCHERS, HOMESERVICE, DEFAULT } = Product.productTypes;

/**
 * `DEFAULT` has no entry here, so the screen must refuse it before it looks up `pages[type]`. A
 * new kind of product needs an entry here to get a title and a page.
 */
const pages = {
  [VOUCHERS]: { title: 'Create Gift Card', Page: CreateVoucher },
  [HOMESERVICE]: { title: 'Home Services', Page: HomeServicePlans },
};

/** Loads a gift card or a home-service plan and shows the page that sells it. */
export default function VynStoreProduct() {
  // Missing params become values that the check below refuses: the type becomes `DEFAULT` and the
  // item number null. Opening the screen without params therefore shows the error screen instead
  // of crashing.
  const { type = DEFAULT, itemNo = null, returnScreen } = useParams('VynStoreProduct') ?? {};
  const goBack = useReturnToScreen(returnScreen, 'Store');
  // The type may come from a link, so it is validated before the lookup. An invalid type leaves
  // `service` undefined.
  const service = Product.isValid(type) ? Service.getServiceFromProductType(type) : undefined;
  useEffect(() => VynStoreEvent.logScreen({ pageName: 'VynStoreProduct' }), []);
  if (!service || !itemNo || type === DEFAULT)
    return <NoProduct what={`type ${type}, item ${itemNo}`} goBack={goBack} />;
  // The key resets the page's state if a link opens another product on this page.
  return (
    <ProductLoader
      key={`${type} ${itemNo}`}
      {...pages[type]}
      itemNo={itemNo}
      service={service}
      goBack={goBack}
    />
  );
}

/**
 * Reports the problem from an effect that depends on `what`, so rendering again doesn't send the
 * same report twice, but another bad link is reported too.
 */
function NoProduct({ what, goBack }: { what: string; goBack: () => true }) {
  useEffect(() => {
    const message = `The product is unknown: ${what}`;
    sendErrorToFirebase(createQuorvelError(message, services.VynStore, errorNames.Misc));
  }, [what]);
  return <Screen navigation={useNavigation()} isError errorConfig={storeError(goBack)} />;
}

interface ProductLoaderProps {
  title: string;
  itemNo: string;
  service: string;
  goBack: () => true;
  Page: ComponentType<ProductPageProps>;
}

function ProductLoader({ title, itemNo, service, goBack, Page }: ProductLoaderProps) {
  const navigation = useNavigation();
  const query = itemDetails({ itemNo, service });
  const { data, hasFailed } = query.useData();
  // The order matters: `fetchIfNeeded` could settle for the cached product if it weren't
  // invalidated first.
  useEffect(() => {
    // Refetches the product, because the cached price and availability may be outdated.
    query.invalidate();
    void query.fetchIfNeeded();
  }, [query]);
  // Data wins over failure: if there is a product, its page is shown even when `hasFailed` is
  // true. Below this line there is no data, so the screen is either loading or failed, and the
  // error's retry calls `fetchIfNeeded`. The page gets `refetch` to ask for the product once more
  // before the purchase.
  if (data) return <Page title={title} item={data} askAgain={query.refetch} goBack={goBack} />;
  return (
    <ScreenWithHeader
      navigation={navigation}
      title={title}
      onBackPress={goBack}
      isLoading={!hasFailed}
      isError={hasFailed}
      errorConfig={storeError(query.fetchIfNeeded)}
    />
  );
}
