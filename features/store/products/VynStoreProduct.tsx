import { useEffect } from 'react';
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
import { CreateVoucher } from '../buyGiftCard/CreateVoucher';
import { HomeServicePlans } from '../plans/HomeServicePlans';

const { HOMESERVICE, DEFAULT } = Product.productTypes;

/** One thing that the store sells: a gift card or a home-service plan. */
export default function VynStoreProduct() {
  const { type = DEFAULT, itemNo = null, returnScreen } = useParams('VynStoreProduct') ?? {};
  const goBack = useWayBack(returnScreen, 'Store');
  const service = Product.isValid(type) ? Service.getServiceFromProductType(type) : undefined;
  useEffect(() => VynStoreEvent.logScreen({ pageName: 'VynStoreProduct' }), []);
  if (!service || !itemNo) return <NoProduct what={`type ${type}, item ${itemNo}`} goBack={goBack} />;
  // Another one is opened on this page with a fresh state.
  return (
    <Loader key={`${type} ${itemNo}`} itemNo={itemNo} service={service} goBack={goBack}>
      {type === HOMESERVICE ? HomeServicePlans : CreateVoucher}
    </Loader>
  );
}

function NoProduct({ what, goBack }: { what: string; goBack: () => true }) {
  useEffect(() => {
    const message = `A page for no product was opened: ${what}`;
    sendErrorToFirebase(createQuorvelError(message, services.VynStore, errorNames.Misc));
  }, [what]);
  return <Screen navigation={useNavigation()} isError errorConfig={storeError(goBack)} />;
}

interface LoaderProps {
  itemNo: string;
  service: string;
  goBack: () => true;
  children: typeof CreateVoucher | typeof HomeServicePlans;
}

function Loader({ itemNo, service, goBack, children: Page }: LoaderProps) {
  const navigation = useNavigation();
  const reading = itemDetails({ itemNo, service });
  const { data, hasFailed } = reading.use();
  useEffect(() => {
    // Prices change, and what is sold out comes back.
    reading.markOld();
    void reading.refresh();
  }, [reading]);
  if (data) return <Page item={data} askAgain={reading.readAgain} goBack={goBack} />;
  return (
    <Screen
      navigation={navigation}
      onBackPress={goBack}
      isLoading={!hasFailed}
      isError={hasFailed}
      errorConfig={storeError(reading.refresh)}
    />
  );
}
