import { type ComponentType, useEffect } from 'react';
import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useWayBack } from '../../../core/navigation/useWayBack';
import { Product } from '../../../shared/store/Product';
import { itemDetails } from '../../../shared/store/products/itemDetails';
import { Service } from '../../../shared/store/Service';
import { storeError } from '../../../shared/store/storeError';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { Screen } from '../../../ui/Screen';
import { TopPage } from '../../../ui/TopPage';
import { CreateVoucher } from '../buyGiftCard/CreateVoucher';
import { HomeServicePlans } from '../plans/HomeServicePlans';
import type { ProductPageProps } from './ProductPageProps';

const { VOUCHERS, HOMESERVICE, DEFAULT } = Product.productTypes;

const pages = {
  [VOUCHERS]: { title: 'Create Gift Card', Page: CreateVoucher },
  [HOMESERVICE]: { title: 'Home Services', Page: HomeServicePlans },
};

/** One thing that the store sells: a gift card or a home-service plan. */
export default function VynStoreProduct() {
  const { type = DEFAULT, itemNo = null, returnScreen } = useParams('VynStoreProduct') ?? {};
  const goBack = useWayBack(returnScreen, 'Store');
  const service = Product.isValid(type) ? Service.getServiceFromProductType(type) : undefined;
  useEffect(() => VynStoreEvent.logScreen({ pageName: 'VynStoreProduct' }), []);
  if (!service || !itemNo || type === DEFAULT)
    return <NoProduct what={`type ${type}, item ${itemNo}`} goBack={goBack} />;
  // Another one is opened on this page with a fresh state.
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

function NoProduct({ what, goBack }: { what: string; goBack: () => true }) {
  useEffect(() => {
    const message = `A page for no product was opened: ${what}`;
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
  const reading = itemDetails({ itemNo, service });
  const { data, hasFailed } = reading.use();
  useEffect(() => {
    // Prices change, and what is sold out comes back.
    reading.markOld();
    void reading.refresh();
  }, [reading]);
  if (data) return <Page title={title} item={data} askAgain={reading.readAgain} goBack={goBack} />;
  return (
    <TopPage
      navigation={navigation}
      title={title}
      onBackPress={goBack}
      isLoading={!hasFailed}
      isError={hasFailed}
      errorConfig={storeError(reading.refresh)}
    />
  );
}
