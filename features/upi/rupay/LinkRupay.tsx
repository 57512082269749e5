/*
 * Shows the page on which a customer links a RuPay credit card to UPI. Mounting calls
 * `startProcess`, unmounting resets both stores, and `Body` picks its content from them: the steps
 * for adding, a failure, a loader or the customer's own card. Once `useRupayAdding` reports
 * SUCCESS, a timeout takes the customer onward.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { getUiAccountManagement } from '../../../shared/upi/bridge/upiRunners';
import { OpenDashboardUtils } from '../../../shared/upi/openDashboard/OpenDashboardUtils';
import { returnFromUpi } from '../../../shared/upi/returnFromUpi';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { AddingSteps } from '../adding/AddingSteps';
import { AccountsQuorvel } from '../linking/AccountsQuorvel';
import { ConfirmAccountButton } from '../linking/ConfirmAccountButton';
import { BottomLogo } from '../setup/BottomLogo';
import { Loader } from '../setup/Loader';
import { StepFailed } from '../setup/StepFailed';
import { UPIComingSoon } from './UPIComingSoon';
import { useLinkRupay, useRupayAdding } from './useLinkRupay';

const SUCCESS_MS = 3000;

export default function LinkRupay() {
  const navigation = useNavigation();
  const isLinked = useRupayAdding((state) => state.uiState === 'SUCCESS');
  // The cleanup also replaces the store's `run`, so an account that arrives after the page has
  // closed is dropped instead of being written into the reset store.
  useEffect(() => {
    const { startProcess, resetState } = useLinkRupay.getState();
    startProcess();
    return resetState;
  }, []);
  // Navigation doesn't wait for the call, and a rejection is swallowed, so neither a slow nor a
  // failed answer keeps the customer here.
  const goOn = () => {
    getUiAccountManagement().catch(() => {});
    navigation.navigate(OpenDashboardUtils.getReturnScreen());
  };
  useFocusedTimeout(SUCCESS_MS, goOn, isLinked);

  const goBack = () => {
    returnFromUpi(navigation);
    return true;
  };
  return (
    <Screen navigation={navigation} onBackPress={goBack} hasSafeArea footer={false}>
      <CommonHeader text="Link RuPay credit card" onBackPress={goBack} />
      <UPIComingSoon />
      <View style={styles.body}>
        <Body />
      </View>
      <BottomLogo />
    </Screen>
  );
}

const ownCard = { type: 'QUORVEL', index: null } as const;

/**
 * The order of the checks matters. Without an own card to link, `quorvelAccount` stays undefined
 * while the bank list opens, so the adding steps must come before the loader. If the customer
 * closes the PIN form, adding returns to DEFAULT and the own card shows again.
 */
function Body() {
  const { quorvelAccount, hasFailed, startProcess, linkOwnCard, onLinked } = useLinkRupay();
  const isAdding = useRupayAdding((state) => state.uiState !== 'DEFAULT');
  if (isAdding)
    return (
      <AddingSteps
        useAdding={useRupayAdding}
        accountHeader="Choose the card to link to UPI"
        onLinked={onLinked}
        style={styles.list}
      />
    );
  if (hasFailed)
    return (
      <StepFailed
        title="Something went wrong"
        subTitle="Please try again"
        actionButton={{ text: 'Retry', onPress: startProcess }}
      />
    );
  if (!quorvelAccount)
    return <Loader title="Loading your RuPay cards" subTitle="This will take a few seconds." />;
  // The page offers one account and `ownCard` selects it from the start, so `changeState` has
  // nothing to do.
  return (
    <AccountsQuorvel
      quorvelAccount={quorvelAccount}
      selectedAccount={ownCard}
      changeState={() => {}}
      confirmBtn={() => <ConfirmAccountButton onPress={linkOwnCard} />}
    >
      <ActionRow
        icon="add"
        title="Link another bank’s RuPay card"
        onPress={() => useRupayAdding.getState().getUpiBankList()}
      />
    </AccountsQuorvel>
  );
}

const styles = StyleSheet.create({ body: { flex: 1 }, list: { flex: 1 } });
