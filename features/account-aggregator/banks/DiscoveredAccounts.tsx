/*
 * Searches one bank for the customer's accounts as soon as the screen opens, then links the
 * selected ones in two requests: "linking" makes the bank send an OTP, and "confirm-token" submits
 * it. The result of the search decides whether the list is shown or the customer is sent to
 * another screen. The selection stays in this component, so a failed request can be repeated
 * without selecting again.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import type { Bank } from '../aggregatorRequests';
import type { DiscoveredAccount } from '../finvu/ResponsePayload';
import { ConsentFlowPage } from '../journey/ConsentFlowPage';
import { useClient } from '../journey/useClient';
import { BankOtpModal } from './BankOtpModal';
import { DiscoveredAccountRow } from './DiscoveredAccountRow';
import { discover } from './discover';

/**
 * Lists the customer's accounts at the selected bank. The customer selects accounts and links them at the account
 * aggregator.
 */
export default function DiscoveredAccounts() {
  const selectedBank = useParams('AccountAggregatorDiscoveredAccounts')?.selectedBank;
  // Without a bank there is nothing to search, so the customer goes back to the bank list. The
  // split into two components lets `AccountsAt` rely on having a bank and start its search
  // unconditionally.
  return selectedBank ? <AccountsAt bank={selectedBank} /> : <Redirect to="AccountAggregatorBanks" />;
}

const tellWrong = () => toast.show('Something went wrong', 'long');

function AccountsAt({ bank }: { bank: Bank }) {
  const navigation = useNavigation();
  const client = useClient();
  const { isBusy, run } = useTask();
  // Undefined means that there is no list to show. It is only ever set to a non-empty list.
  const [discoveredAccounts, setDiscoveredAccounts] = useState<readonly DiscoveredAccount[]>();
  const [selected, setSelected] = useState<readonly DiscoveredAccount[]>([]);
  const [isOtpModalVisible, setIsOtpModalVisible] = useState(false);

  useEffect(() => {
    // `discover` has three outcomes. A non-empty list is shown. No list at all means that the
    // search failed, so the customer is asked to try again or choose another bank. An empty list
    // means that the search worked but found nothing, which has its own screen. Treating the last
    // two alike would tell customers that they have no account when the bank just couldn't be
    // reached.
    discover(client, bank.fipId).then((found) => {
      if (found?.length) setDiscoveredAccounts(found);
      else if (!found)
        navigation.whenFocused(() => {
          toast.show(
            `We couldn’t connect to ${bank.fipName}. Please try again, or choose another bank.`,
            'long',
          );
          navigation.navigate('AccountAggregatorBanks');
        });
      else
        navigation.whenFocused(() =>
          navigation.replace('AccountAggregatorAccountNotFound', { selectedBank: bank }),
        );
    });
  }, [client, bank, navigation]);

  // Adds the account, or removes it if it is already selected: pressing A, B and A again leaves
  // [B]. Accounts are compared by object identity, which works because the rows and the selection
  // share the objects from the same search. Copying an account on the way would break the
  // comparison.
  const select = (account: DiscoveredAccount) =>
    setSelected(
      selected.includes(account) ? selected.filter((each) => each !== account) : [...selected, account],
    );
  const startLinkingProcess = () => {
    // The button stays active without a selection, so the check is made here and the toast tells
    // the customer what to do.
    if (selected.length === 0) return toast.show('Please select an account', 'long');
    run(async () => {
      const { status } = await client.ask('linking', { fipId: bank.fipId, accounts: selected });
      // The sheet opens only after the linking request has succeeded, since the OTP that it asks
      // for belongs to that request.
      if (status === 'SUCCESS') setIsOtpModalVisible(true);
      else tellWrong();
      return undefined;
    });
  };
  const submitBankOtp = (otp: string) =>
    run(async () => {
      const { status } = await client.ask('confirm-token', { otp });
      // Closes the sheet on success and on failure alike. After a failure the customer presses
      // "Get OTP" again to start a new linking request with the same selection.
      setIsOtpModalVisible(false);
      if (status === 'SUCCESS') return () => navigation.navigate('AccountAggregatorLinkedAccounts');
      tellWrong();
      return undefined;
    });

  // Also covers the time between an unsuccessful search and the change of screen, because the list
  // stays undefined in both of those cases.
  if (!discoveredAccounts) return <Discovering bank={bank} />;
  return (
    <ConsentFlowPage
      title="Verify Bank Account"
      screenBgColor={THEME.bg_primary_background}
      isBusy={isBusy}
      footer={
        <VynButton
          text="Get OTP"
          type={isBusy && !isOtpModalVisible ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
          onPress={startLinkingProcess}
        />
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <VynText fontStyle="semiBold" textAlign="left">
          You can select multiple accounts
        </VynText>
        <VynText size="xxs" textAlign="left" color={THEME.text_body_main}>
          An OTP will be sent by your bank for verification
        </VynText>
        {discoveredAccounts.map((account, place) => (
          <DiscoveredAccountRow
            key={account.accRefNumber ?? place}
            accDetails={account}
            bankDetails={bank}
            isSelected={selected.includes(account)}
            disabled={isBusy}
            onSelect={() => select(account)}
          />
        ))}
      </ScrollView>
      <BankOtpModal
        isVisible={isOtpModalVisible}
        close={() => setIsOtpModalVisible(false)}
        onConfirmPress={submitBankOtp}
        isBtnLoading={isBusy}
      />
    </ConsentFlowPage>
  );
}

/**
 * Takes the place of the whole page during the search, without a title or footer, so nothing can
 * be pressed before there are accounts.
 */
const Discovering = ({ bank }: { bank: Bank }) => (
  <ConsentFlowPage>
    <View style={styles.loader}>
      <LoaderAnimation />
      <VynText size="r" fontStyle="semiBold" style={styles.loaderText}>
        {`Looking for your accounts at ${bank.fipName}`}
      </VynText>
      <VynText color={THEME.text_body_main}>This may take a few seconds</VynText>
    </View>
  </ConsentFlowPage>
);

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  loaderText: { width: '70%' },
});
