import { useState } from 'react';
import { recordValidator, required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { API_URLS } from '../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { creditOffer } from '../../../shared/decision/offer/CreditOffer';
import { readFdTerms } from '../../../shared/decision/offer/readFdTerms';
import { FdApiService } from '../FdApiService';
import { readPaymentMethods } from '../payment/orders';

const readFdAccount = () =>
  new FdApiService(API_URLS.fdAccountDetails, {
    validator: recordValidator,
  }).sendRequest();

async function readAmount(): Promise<void> {
  const { fdAmount } = await creditOffer.refetch();
  required(fdAmount ?? undefined, 'deposit');
}

/** Returns true if the FD's interest rate and tenure come from `readFdTerms` instead of the credit offer. */
const hasOwnTerms = () => GLOBAL_DATA.product === PRODUCT_CONSTANTS.securedProducts.QVL;

/** Loads the data of the FD payment page: the amount, the payment methods and the bank account. */
export function useFirstDeposit(onTermsFailed: () => void) {
  const [methods, setMethods] = useState<string[]>();
  const [hasFailed, setHasFailed] = useState(false);

  /** Loads the interest rate and the tenure, which are shown on later pages. */
  async function getFdInterestAndTenure(onFailed = onTermsFailed): Promise<void> {
    if (!hasOwnTerms()) return;
    try {
      await readFdTerms();
    } catch (error) {
      if (isSessionExpired(error)) return;
      sendErrorToFirebase(`Error in CalculateFD V2, ${error}`);
      onFailed();
    }
  }

  /**
   * Loads the amount and the terms of the FD, the payment methods and the customer's bank account. The amount isn't
   * fetched again if it is already cached.
   */
  async function load(): Promise<void> {
    setHasFailed(false);
    try {
      const isKnown = creditOffer.getData()?.fdAmount;
      const amount = (isKnown ? Promise.resolve() : readAmount()).then(() => void getFdInterestAndTenure());
      if (methods) return await amount;
      const [read, account] = await Promise.all([readPaymentMethods(), readFdAccount(), amount]);
      GLOBAL_DATA.fdBankDetails[0] = account;
      setMethods(read);
    } catch (error) {
      if (isSessionExpired(error)) return;
      sendErrorToFirebase(`Error in getPaymentsAndFdAmount in FDcreation, ${error}`);
      setHasFailed(true);
    }
  }

  /**
   * Refetches the amount and the terms of the FD when the customer returns to the page. The page keeps the known data
   * until the requests have ended, and also if they fail.
   */
  async function renewAmount(): Promise<void> {
    const known = creditOffer.getData();
    try {
      await readAmount();
    } catch {
      return setHasFailed(!creditOffer.getData()?.fdAmount);
    }
    if (known && hasOwnTerms()) {
      const { fdInterestRate, tenureYears } = known;
      creditOffer.updateData((offer) => ({ ...offer, fdInterestRate, tenureYears }));
    }
    await getFdInterestAndTenure(() => {});
  }

  return { methods, hasFailed, load, renewAmount };
}
