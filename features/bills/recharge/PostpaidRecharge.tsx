/*
 * Connects the shared number page to the postpaid flow: a chosen number starts a bill, and the
 * operator page opens.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { BBPS_CATEGORY_ENUMS } from '../../../shared/bills/BBPS_CATEGORY_ENUMS';
import { MOBILE_NUMBER } from '../../../shared/bills/Bill';
import { startBill } from '../bbps/useBBPSStore';
import { NumberStart } from './NumberStart';

const { MOBILE_POSTPAID } = BBPS_CATEGORY_ENUMS;

/** Asks for the phone number of a postpaid bill. */
export default function PostpaidRecharge() {
  const navigation = useNavigation();
  return (
    <NumberStart
      title="Postpaid Bill"
      route="PostpaidRecharge"
      pageName="PostpaidRechargeFlow"
      subCategory={MOBILE_POSTPAID}
      pastTitle="My Payments"
      onChoose={({ number }) => {
        // Has to come before the navigation, because `PostpaidOperator` redirects back here if the
        // store holds no number. The name isn't passed on.
        startBill({ subCategory: MOBILE_POSTPAID, billPayload: { [MOBILE_NUMBER]: number } });
        navigation.navigate('PostpaidOperator');
      }}
    />
  );
}
