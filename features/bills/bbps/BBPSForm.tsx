/*
 * Builds a form from the fields that the biller's info lists, and keeps the entered texts in the
 * shared bill store rather than in the component. The page needs a biller and a category in that
 * store before it opens. Once the info has loaded, the fields of one group are shown, and each
 * change is written back to the store. Continue then takes one of three ways, depending on the
 * biller's flow type: to the plans, to the payment with an amount built locally, or to a bill
 * request first.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { showToast } from '../../../core/logging/showToast';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { type Biller, bbpsFlowType } from '../../../shared/bills/Bill';
import { ErrorEnums } from '../../../shared/bills/ErrorEnums';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { DropSelector } from '../../../ui/forms/DropSelector';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { BillerHeader } from '../BillerHeader';
import { BillPage } from '../BillPage';
import { BBPSInput } from './BBPSInput';
import { billerInfo } from './billers';
import { billersWords, fetchBill, toPayment } from './fetchBill';
import { isComplete } from './inputRules';
import { ownAmount } from './ownAmount';
import { useBBPSStore } from './useBBPSStore';

const pageName = 'BBPSForm';
/**
 * Taken from the hook so that callbacks can read and write the current state without subscribing
 * to it.
 */
const { getState, setState } = useBBPSStore;

/** Asks for the details by which the biller finds the customer's account, such as the account number. */
export default function BBPSForm() {
  const { customerDataPayload: biller, subCategory } = useBBPSStore();
  if (!biller || !subCategory) return <Redirect backTo="BBPSEntry" />;
  // The key mounts a new form for another biller, so the state of a running task isn't carried
  // over.
  return <FormContainer key={biller.billerId} biller={biller} subCategory={subCategory} />;
}

function FormContainer({ biller, subCategory }: { biller: Biller; subCategory: string }) {
  const navigation = useNavigation();
  // The effect below runs again whenever this object changes, so it relies on getting the same
  // query for the same biller and category. Otherwise each render would log another page view.
  const query = billerInfo({ billerId: biller.billerId, subCategory });
  const { data: info, hasFailed } = query.useData();
  const { billPayload, group: chosenGroup } = useBBPSStore();
  const { isBusy, run } = useTask();
  useEffect(() => {
    EventLogger.pageEvent({ pageName });
    query.fetchIfNeeded();
  }, [query]);

  const groups = Object.keys(info?.groupData ?? {});
  // The first group counts as chosen until the customer picks one. With the groups 'Mobile' and
  // 'Account' and no choice yet, the fields of 'Mobile' are shown. While the info is loading there
  // are no groups, so `inputs` is an empty list.
  const group = chosenGroup ?? groups[0] ?? '';
  const inputs = info?.groupData[group] ?? [];
  // Reads the payload from the store at the time of the change, not from the last render, so two
  // quick changes to different fields are both kept.
  const tell = (paramName: string, text: string) =>
    setState({ billPayload: { ...getState().billPayload, [paramName]: text } });

  async function goOn() {
    EventLogger.actionEvent({ action: 'Continue_Pressed', pageName, subCategoryFlowScreen: subCategory });
    // Gives `run` a function that navigates instead of navigating right here.
    if (info?.bbpsFlowType === bbpsFlowType.PREPAID) return () => navigation.navigate('BBPSPlans');
    if (info?.bbpsFlowType === bbpsFlowType.RECHARGE) {
      // No bill is fetched in this flow, so the bill data is built from the biller and its info.
      // It is stored before the payment step starts.
      setState({ billFetchData: ownAmount(biller, info) });
      return toPayment(navigation);
    }
    // The `await` has to stay inside the `try`, otherwise a failed request would skip the `catch`.
    // Any result other than 'due' returns undefined, so the customer stays on the form, where
    // `BillPage` can show the sheet about having no bill.
    try {
      return (await fetchBill()) === 'due' ? toPayment(navigation) : undefined;
    } catch (error) {
      // An expired session gets no toast here. For other errors the biller's own words are
      // preferred to the general text.
      if (!isSessionExpired(error)) showToast(billersWords(error) ?? 'Something went wrong');
    }
  }

  const isReady = info !== undefined && isComplete(inputs, billPayload);
  const type = isReady ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE;
  // While the info is loading, `footer` is false and not undefined, so `BillPage` leaves out its
  // logo bar as well. The error page appears only if there is no info at all; info that is already
  // loaded stays visible after a failed refresh.
  return (
    <BillPage
      title="Your Details"
      isError={!info && hasFailed}
      errorConfig={{ ...ErrorEnums.DATA_NOT_AVAILABLE, onRetryPress: query.fetchIfNeeded }}
      footer={
        info !== undefined && (
          <VynButton
            text="Continue"
            type={isBusy ? VynButtonTypes.LOADING : type}
            onPress={() => run(goOn)}
          />
        )
      }
    >
      {info ? (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
          <BillerHeader biller={biller} />
          {info.isGrouped && (
            <DropSelector
              type="group"
              label="How do you want to process"
              value={{ label: group }}
              selectorData={groups.map((label) => ({ label }))}
              // Clears the text fields when the customer chooses another group of fields, because the old values would
              // be sent to the biller too.
              setValue={({ label }) => label !== group && setState({ group: label, billPayload: {} })}
            />
          )}
          {inputs.map((input) =>
            input.values ? (
              <DropSelector
                key={`${group} ${input.paramName}`}
                type={input.paramName}
                label={input.paramName}
                value={{ label: billPayload[input.paramName] }}
                selectorData={input.values.map((label) => ({ label }))}
                setValue={({ label }) => tell(input.paramName, label)}
              />
            ) : (
              <BBPSInput
                key={`${group} ${input.paramName}`}
                input={input}
                value={billPayload[input.paramName]}
                onChange={(text) => tell(input.paramName, text)}
              />
            ),
          )}
        </ScrollView>
      ) : (
        <VynLoader />
      )}
    </BillPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.sm, paddingVertical: DIMENSIONS.SPACING.l },
});
