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

const tellRefusal = () => toast.show('Please try after sometime', 'long');

/**
 * Prepares the closure of the old card and blocks it. Blocking can't be undone, so the customer must choose an account
 * for the refund, press the button, and stay on the page until the countdown ends.
 */
export function useMigration() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  /** Balance of the old card. Undefined while it loads, false if it couldn't be loaded. */
  const [balance, setBalance] = useState<MigrationBalance | false>();
  const [showModal, setShowModal] = useState(false);

  const getUserBalance = async () => {
    setBalance(undefined);
    setBalance(await MigrationApi.getBalance());
  };
  useEffect(() => {
    migrationOfferData.selectedRadioBank = null;
    refundAccounts.invalidate();
    refundAccounts.fetchIfNeeded();
  }, []);
  // Refetches the balance, because the customer may have paid elsewhere.
  useFocusEffect(() => void getUserBalance());
  useOnForeground(getUserBalance);

  const stopCounting = () => setShowModal(false);
  // Leaving the page or the app cancels the countdown.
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
