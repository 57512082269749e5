/*
 * Gathers the linked accounts that the customer hasn't shared yet, lets them deselect some, and
 * hands the rest to the linking page through `useConsentFlow`. Two loads start when the page
 * opens: the consent texts over the client's connection, and the accounts from the route parameter
 * minus those already shared. The page counts as loading until both have arrived. Deselected
 * accounts are kept as keys in the flow state rather than in this component, so they outlast a
 * remount, for example after the customer has added another bank.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { DashedLine } from '../../../ui/DashedLine';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { fipList } from '../aggregatorRequests';
import { AddBankAccountBtn } from '../banks/AddBankAccountBtn';
import type { ConsentTexts } from '../finvu/consentTexts';
import { keyOf, type LinkedAccount } from '../finvu/SessionData';
import { ConsentFlowPage } from '../journey/ConsentFlowPage';
import { useClient } from '../journey/useClient';
import { useConsentFlow } from '../journey/useConsentFlow';
import { useExits } from '../journey/useExits';
import { ConsentPeriod } from './ConsentPeriod';
import { fetchUnsharedAccounts } from './fetchUnsharedAccounts';
import { groupByBank } from './groupByBank';
import { SelectedBanks } from './SelectedBanks';

/**
 * Asks for the customer's consent to share account data. Shows which data is shared, why and for how long. The customer
 * can deselect accounts.
 */
export default function AccountAggregatorConsent() {
  const navigation = useNavigation();
  const client = useClient();
  const { toErrorScreen } = useExits();
  const linkedAccounts = useParams('AccountAggregatorConsent')?.userLinkedAccounts;
  // The page doesn't wait for this list. While it is undefined, `groupByBank` falls back to an
  // empty list and the banks have no logo.
  const banks = fipList.useData((state) => state.data);
  const [textData, setTextData] = useState<ConsentTexts>();
  const [accounts, setAccounts] = useState<readonly LinkedAccount[]>();
  // Holds the deselected accounts, not the selected ones, so an account from a newly added bank
  // starts out selected.
  const unshared = useConsentFlow((journey) => journey.unshared);
  useEffect(() => {
    // Loads the banks, because the page shows their logos.
    fipList.fetchIfNeeded();
    client.ask('consentRequestDetails').then((reply) => {
      if (reply.textData) setTextData(reply.textData);
      else navigation.whenFocused(toErrorScreen);
    });
  }, [client, navigation, toErrorScreen]);
  useEffect(() => {
    // The `?? []` stays inside the effect. As a dependency, a new empty array on each render would
    // start the request again and again.
    fetchUnsharedAccounts(linkedAccounts ?? []).then(setAccounts);
  }, [linkedAccounts]);

  const groups = groupByBank(accounts ?? [], banks);
  // Taken from the groups and not from `accounts`, because grouping drops accounts without a
  // `fipId`. Those can't be seen on the page, so they must not be counted or accepted.
  const offered = groups.flatMap(({ accountList }) => accountList);
  const isShared = (account: LinkedAccount) => !unshared.includes(keyOf(account));
  const shared = offered.filter(isShared);
  // Accounts are compared by key, because a reload creates new objects for the same accounts. The
  // key is first removed and then added back only if the account was selected, so the list holds
  // no duplicates.
  const toggle = (account: LinkedAccount) => {
    const key = keyOf(account);
    const others = unshared.filter((each) => each !== key);
    useConsentFlow.setState({ unshared: isShared(account) ? [...others, key] : others });
  };
  const accept = () => {
    // Must happen before the navigation, because the linking page reads `accepted` once, when it
    // opens.
    useConsentFlow.setState({ accepted: shared });
    navigation.navigate('AccountAggregatorLinking');
  };
  return (
    <ConsentFlowPage
      title="One Final step to go!"
      subTitle="Give consent to Quorvel to securely retrieve your account statements"
      isLoading={!textData || !accounts}
      footer={
        <>
          {/* Shows the number of selected accounts, because some of them may be below the visible part of the page. */}
          {offered.length > 0 && (
            <VynText size="xxs" color={THEME.text_body_main}>
              {`Selected accounts: ${shared.length} of ${offered.length}`}
            </VynText>
          )}
          <VynButton
            text="Accept"
            type={shared.length > 0 ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            onPress={accept}
          />
        </>
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.purpose}>
          <VynText fontStyle="bold" textAlign="left">
            Purpose:
          </VynText>
          <VynText textAlign="left" color={THEME.text_body_main}>
            {textData?.purposeText}
          </VynText>
        </View>
        <DashedLine />
        {textData && <ConsentPeriod textData={textData} />}
        <DashedLine />
        {offered.length > 0 ? (
          <SelectedBanks banks={groups} isShared={isShared} onToggle={toggle} />
        ) : (
          <VynText textAlign="left" color={THEME.text_body_main}>
            There are no accounts to choose from. Please add a bank account.
          </VynText>
        )}
        <AddBankAccountBtn />
      </ScrollView>
    </ConsentFlowPage>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  purpose: { gap: DIMENSIONS.SPACING.s },
});
