/*
 * Connects the shared number page to the prepaid flow by handing the chosen number to
 * `startRecharge`. An empty name becomes undefined there, so an unknown name counts as absent.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { BBPS_CATEGORY_ENUMS } from '../../../shared/bills/BBPS_CATEGORY_ENUMS';
import { NumberStart } from './NumberStart';
import { startRecharge } from './useRechargePlansStore';

/** Asks for the prepaid number to recharge. */
export default function RechargeStart() {
  const navigation = useNavigation();
  return (
    <NumberStart
      title="Mobile Recharge"
      route="RechargeStart"
      pageName="RechargeStart"
      subCategory={BBPS_CATEGORY_ENUMS.MOBILE_PREPAID}
      pastTitle="My Recharge"
      onChoose={({ number, name }) =>
        startRecharge(navigation, { mobileNumber: number, rechargeUserName: name || undefined })
      }
    />
  );
}
