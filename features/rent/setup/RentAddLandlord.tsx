/*
 * Collects the monthly rent and what it is paid for, then adds the landlord and goes on to the
 * address page. The limits come from two queries that are requested whenever the page gets the
 * focus, and the typed text is checked against them on each render. A rent above the limit takes
 * another path: the button stays usable, but pressing it can only lead to a loan offer, not to a
 * new landlord.
 */
import { useEffect, useState } from 'react';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { loanOffer } from '../../../shared/loans/loanOffer';
import { rentLockOf, rentTerms } from '../../../shared/rent/rentTerms';
import { ErrorLine } from '../../../ui/forms/FormCard';
import { InputField } from '../../../ui/forms/InputField';
import { RadioRows } from '../../../ui/forms/RadioRows';
import { RupeeField } from '../../../ui/forms/RupeeField';
import { VynText } from '../../../ui/VynText';
import { landlords } from '../landlords/landlords';
import { logRentPage } from '../logRent';
import { OneAssistBanner } from '../OneAssistBanner';
import { RenderPlccEligibleModal } from '../pan/RenderPlccEligibleModal';
import { RentPage } from '../RentPage';
import { readRent, rentErrorOf } from '../rentAmount';
import { StepButton } from '../StepButton';
import { addLandlord } from './addLandlord';

/**
 * The code below compares the chosen index with 2 to detect 'Other', so a change of this order
 * must be made there, too.
 */
const kinds = ['Home', 'Office', 'Other'] as const;

/** Asks for the rent amount and the rented property, and adds a new landlord. */
export default function RentAddLandlord() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const [typed, setTyped] = useState('');
  const [kind, setKind] = useState<number>();
  const [words, setWords] = useState('');
  /**
   * Highest loan that the customer can get if the typed rent is above the limit for rent payments. Null hides the loan
   * offer.
   */
  const [loanLimit, setLoanLimit] = useState<number | null>(null);
  // Undefined until the landlords are loaded. Until then no rent counts as above the limit.
  const rentLimit = landlords.useData(({ data }) => data?.amountLimit);
  const terms = rentTerms.useData(({ data }) => data);
  const lock = rentLockOf(terms);
  useEffect(() => logRentPage('RentAddLandlord'), []);
  useFocusEffect(() => {
    landlords.fetchIfNeeded();
    rentTerms.fetchIfNeeded();
  });

  // An input such as "1000.555" gives NaN. Comparisons with NaN are false, so `rentErrorOf` finds
  // no error, and it is `rentAmount > 0` that keeps the button from being ready.
  const rentAmount = readRent(typed);
  const bounds = { minAmount: terms?.minAmount, rentLimit };
  // A lock takes precedence over errors in the amount and is shown even while the field is empty.
  const errorMsg = lock ?? (typed === '' ? null : rentErrorOf(rentAmount, bounds));
  const isAboveLimit = rentLimit !== undefined && rentAmount > rentLimit;
  // False if nothing is chosen, and an empty string if 'Other' is chosen without a text. Index 0
  // gives 'home'.
  const paidFor = kind === 2 ? words.trim() : kind !== undefined && kinds[kind].toLowerCase();
  // With a limit of 50000, a typed 60000 shows an error but still counts as ready, so that the
  // press can reach the loan offer.
  const isReady =
    !lock && rentAmount > 0 && paidFor !== false && paidFor !== '' && (!errorMsg || isAboveLimit);

  const goOn = () =>
    run(async () => {
      // Besides stopping an incomplete form, this check narrows `paidFor` from `string | false` to
      // a string.
      if (!isReady) return;
      if (isAboveLimit) {
        // The rent is above the limit, and the text field already says so. Suggests a loan if the customer is eligible.
        const offer = await loanOffer.ensureData().catch(() => null);
        // If the offer can't be loaded or its limit is 0, no offer opens and only the error at the
        // field remains.
        if (offer?.eligible && offer.totalApprovedLimit > 0) setLoanLimit(offer.totalApprovedLimit);
        return;
      }
      const sent = await addLandlord({ rentAmount, paidFor });
      // The new landlord's id goes to the next page, which takes the place of this form.
      if (sent.is === 'made') return () => navigation.replace('SelectLandlordAddress', { id: sent.made });
      if (sent.is === 'refused')
        showErrorToast(sent.error, { 0: 'Error in Service' }, 'Please try after some time', 'long');
    });

  return (
    <RentPage
      title="Add Landlord"
      footer={<StepButton text="Next" isBusy={isBusy} isReady={isReady} onPress={goOn} />}
    >
      <VynText size="s" fontStyle="bold" textAlign="left">
        How much rent do you pay each month?
      </VynText>
      <RupeeField
        label="Monthly rent"
        value={typed}
        onChangeText={setTyped}
        isWrong={errorMsg !== null}
        maxLength={12}
      />
      {errorMsg && <ErrorLine text={errorMsg} />}
      <VynText size="s" fontStyle="bold" textAlign="left">
        What do you pay rent for?
      </VynText>
      <RadioRows label="What do you pay rent for?" options={kinds} chosen={kind} onChoose={setKind} />
      {kind === 2 && (
        // `autoFocus` makes the page scroll to this field, which would be below the visible part on small phones.
        <InputField
          label="What is this rent for?"
          value={words}
          setValue={setWords}
          maxLength={30}
          autoFocus
        />
      )}
      <OneAssistBanner />
      <RenderPlccEligibleModal
        navigation={navigation}
        openPlccModal={loanLimit !== null}
        closePlccModal={() => setLoanLimit(null)}
        maxEligibleAmount={loanLimit}
      />
    </RentPage>
  );
}
