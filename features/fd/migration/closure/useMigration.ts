import { useEffect, useState } from 'react';
import { useOnForeground } from '../../../../core/helpers/useOnForeground';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useTask } from '../../../../core/navigation/useTask';
import { shell } from '../../../../platform/shell';
import { toast } from '../../../../platform/toast';
import { payBackTo } from '../../../../shared/bank-verification/savedAccounts';
import { forgetAsSet } from '../../../../shared/controls/issuerControls';
import { migrationOfferData } from '../migrationOfferData';
import { MigrationApi, type MigrationBalance, refundAccounts } from './MigrationApi';

const tellRefusal = () => toast.show('Please try after some time', 'long');

/**
 * Loads the balance of the customer's old credit card and blocks the card. Blocking is permanent, so it only happens
 * after the customer has chosen an account for the refund, pressed "Proceed", and stayed on the page until the
 * countdown ended.
 */
export function useMigration() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  /** Balance of the old credit card. Undefined while the balance is loading, false if it couldn't be loaded. */
  const [balance, setBalance] = useState<MigrationBalance | false>();
  const [showModal, setShowModal] = useState(false);

  const getUserBalance = async () => {
    setBalance(undefined);
    setBalance(await MigrationApi.getBalance());
  };
  useEffect(() => {
    migrationOfferData.selectedRadioBank = null;
  }, []);
  // Refetches the balance and the bank accounts, because the customer may have paid on another phone or in another app,
  // or added an account.
  useFocusEffect(() => {
    getUserBalance();
    refundAccounts.invalidate();
    refundAccounts.fetchIfNeeded();
  });
  useOnForeground(getUserBalance);

  const stopCounting = () => setShowModal(false);
  // While `showModal` is true, a dialog counts down until the old credit card is blocked. The countdown stops if the
  // customer leaves the page or the app.
  useFocusEffect(() => {
    const stopListening = shell.onAppState((state) => state !== 'active' && stopCounting());
    return () => {
      stopListening();
      stopCounting();
    };
  });

  const proceed = (hasRefund: boolean) =>
    run(async () => {
      const account = migrationOfferData.selectedRadioBank;
      if (hasRefund && !(account && (await payBackTo(account.bankUid, 'ECRA', { tell: tellRefusal }))))
        return;
      if (navigation.isFocused()) setShowModal(true);
    });

  const block = () =>
    run(async () => {
      stopCounting();
      if (!navigation.isFocused()) return;
      if (!(await MigrationApi.applyBlockCode())) return;
      forgetAsSet();
      await getUserBalance();
    });

  return {
    balance,
    isLoading: balance === undefined || isBusy,
    isBusy,
    showModal,
    stopCounting,
    getUserBalance,
    proceed,
    block,
  };
}
