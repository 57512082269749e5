/*
 * Shows the landlords and starts what can be done with them: resume a setup, pay rent or add a
 * landlord. Each time the page gains focus, it refetches the list, and also the rent terms if they
 * are incomplete or contain a lock. The lock is checked before paying and adding, and a refused
 * press ends in a toast. An allowed payment goes through `chosen`, which opens the confirmation
 * sheet, and from there to the amount page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import { askForRentTerms, rentLockOf, rentTerms } from '../../../shared/rent/rentTerms';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Redirect } from '../../../ui/Redirect';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { logRentPage } from '../logRent';
import { OneAssistBanner } from '../OneAssistBanner';
import { RentPage } from '../RentPage';
import { rentError } from '../rentError';
import { LandlordRows } from './LandlordRows';
import { type Landlord, landlords } from './landlords';
import { nextStepOf } from './nextStep';
import { PayNowSheet } from './PayNowSheet';

const pageName = 'RentDashboard';

/**
 * Also serves as the pull-to-refresh and retry handler. The cached list is invalidated first,
 * because `fetchIfNeeded` could otherwise keep it.
 */
async function readLandlords(): Promise<void> {
  landlords.invalidate();
  await landlords.fetchIfNeeded();
}

/** Lists the customer's landlords: first those with missing details, then those who can be paid. */
export default function RentDashboard() {
  const navigation = useNavigation();
  const { data, hasFailed } = landlords.useData();
  const terms = rentTerms.useData((query) => query.data);
  /** True if the landlords were loaded after the page was opened. An empty list from the cache may be outdated. */
  const [isRead, setIsRead] = useState(false);
  // Landlord shown in the confirmation sheet. Null while the sheet is closed.
  const [chosen, setChosen] = useState<Landlord | null>(null);
  useFocusEffect(() => {
    logRentPage(pageName);
    readLandlords().then(() => setIsRead(true));
    // Reads the terms at the moment of focus. A lock is asked about again on each visit, so that
    // the page notices when it has been lifted.
    const known = rentTerms.getData();
    if (known?.minAmount === undefined || rentLockOf(known)) askForRentTerms();
  });

  // Undefined until a list is there, which differs from 0 for a customer without landlords. Two
  // complete landlords and one pending landlord give 3.
  const total = data && data.recipients.length + data.activeRecipients.length;
  // A cached empty list doesn't redirect yet, since a landlord may have been added in the
  // meantime. This return has to stay below the hooks, which must run on every render.
  if (total === 0 && isRead && !hasFailed) return <Redirect to="RentFeatureExplain" />;

  const resume = ({ id, rentState }: Landlord) => {
    // With an unknown `rentState` there is no page to open, so the press does nothing.
    const step = nextStepOf(rentState);
    if (step) navigation.navigate(step, { id });
  };
  const lock = rentLockOf(terms);
  const payNow = (landlord: Landlord) => {
    if (lock) return toast.show(lock, 'long');
    // Counts as not allowed while `data` is undefined.
    const newTrxnAllowed = data?.newTrxnAllowed === true;
    EventLogger.actionEvent({ action: 'PayNowClicked', pageName, newTrxnAllowed });
    if (newTrxnAllowed) return setChosen(landlord);
    const most = terms?.trxnAllowedPerMonth;
    // The space belongs to the number, so the sentence also reads correctly without one: "limit of
    // 2 rent payments" or "limit of rent payments".
    const limit = most === undefined ? '' : `${most} `;
    toast.show(`You have already reached the maximum limit of ${limit}rent payments this month`, 'long');
  };

  // The limit sent with the landlords takes precedence over the one in the terms.
  const maxLandLordAllowed = data?.recipientLimit ?? terms?.recipientLimit;
  // False while either number is unknown. With a limit of 3, a customer with 2 landlords may add
  // one, but a customer with 3 may not.
  const mayAdd = total !== undefined && maxLandLordAllowed !== undefined && total < maxLandLordAllowed;
  const addLandlord = () => {
    EventLogger.actionEvent({ action: 'AddlandlordPressed', pageName });
    if (lock) return toast.show(lock, 'long');
    if (mayAdd) return navigation.navigate('RentAddLandlord');
    EventLogger.actionEvent({ action: 'AddlandlordLimitExceeded', pageName });
    if (maxLandLordAllowed !== undefined)
      return toast.show(
        `You have already reached the limit of adding ${maxLandLordAllowed} landlords`,
        'long',
      );
    // Neither source has a limit here. Fetching the terms again may supply one for the next press.
    toast.show('We couldn’t check how many landlords you can add. Please try again.', 'long');
    askForRentTerms();
  };

  const { recipients = [], activeRecipients = [] } = data ?? {};
  // An empty list counts as loading until the refetch has finished, so the page doesn't look blank
  // before the redirect. The full-page error appears only without any data. After a failed
  // refetch, the old list stays usable.
  return (
    <>
      <RentPage
        title="Rent Payments"
        backTo="PrimaryControls"
        onRefresh={readLandlords}
        isLoading={!total && !hasFailed}
        isError={!data && hasFailed}
        errorConfig={rentError(readLandlords)}
        footer={
          <VynButton
            text="+ Add New Landlord"
            // The button also works if no landlord can be added. It then shows a message about the limit.
            type={mayAdd ? VynButtonTypes.ACTIVE : VynButtonTypes.SECONDARY_ACTIVE}
            onPress={addLandlord}
          />
        }
      >
        <QueryContent what="your landlords" hasFailed={hasFailed} onRetry={readLandlords} placeholder={null}>
          <View style={styles.groups}>
            {activeRecipients.length > 0 && <SectionTitle title="Pending Accounts" />}
            <LandlordRows landlords={activeRecipients} button="Resume" onPress={resume} />
            {recipients.length > 0 && (
              <SectionTitle
                title="Landlord's Accounts"
                more={{ text: 'Rent History', onPress: () => navigation.navigate('RentHistory') }}
              />
            )}
            <LandlordRows landlords={recipients} button="Pay Now" onPress={payNow} />
          </View>
        </QueryContent>
        <OneAssistBanner text="Other Service" />
      </RentPage>
      <PayNowSheet
        landlord={chosen}
        close={() => setChosen(null)}
        onContinue={({ id }) => {
          // Clears the choice before leaving, so that the sheet isn't still open if the customer
          // comes back to this page.
          setChosen(null);
          navigation.navigate('RentAmountConfirmation', { id });
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  groups: { gap: DIMENSIONS.SPACING.r },
});
