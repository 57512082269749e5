/*
 * Shows a search animation while it requests the linked accounts, and leaves the page according to
 * the reply. The page has no title, so `ConsentFlowPage` ignores the back button and only the
 * reply, or a failure of the whole flow, leads on.
 */
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { ConsentFlowPage } from './ConsentFlowPage';
import { useClient } from './useClient';
import { useExits } from './useExits';

/**
 * Fetches the accounts that are linked at the account aggregator and opens the next page. Runs after the login at the
 * account aggregator, and each time the customer has linked more accounts.
 */
export default function LinkedAccounts() {
  const navigation = useNavigation();
  const client = useClient();
  const { toErrorScreen } = useExits();

  useFocusEffect(() => {
    // Each run of the effect has its own flag, so a reply to an earlier run can't navigate after
    // the customer has come back.
    let isInFront = true;
    client.ask('userLinkedAccount').then(({ status, linkedAccounts }) => {
      if (!isInFront) return;
      // DISCOVER has to be handled before the list, because it comes without `linkedAccounts` and
      // would otherwise open the error page. A list is only present with SUCCESS, so the last
      // branch handles FAILED.
      if (status === 'DISCOVER') navigation.navigate('AccountAggregatorBanks');
      else if (linkedAccounts)
        navigation.navigate('AccountAggregatorConsent', { userLinkedAccounts: linkedAccounts });
      else toErrorScreen();
    });
    return () => {
      isInFront = false;
    };
  });
  return (
    <ConsentFlowPage>
      <View style={styles.page}>
        <LoaderAnimation width={SCREEN_WIDTH * 0.4} height={SCREEN_WIDTH * 0.4} />
        <VynText size="xl" fontStyle="bold">
          Searching
        </VynText>
        <VynText>For bank accounts linked to your mobile number</VynText>
        <VynText size="s" fontStyle="medium">
          {`+91 - ${client.session.registeredMobileNumber}`}
        </VynText>
      </View>
    </ConsentFlowPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.s },
});
