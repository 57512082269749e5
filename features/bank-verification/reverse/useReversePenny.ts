import { useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { links } from '../../../platform/links';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import { type PaymentLink, Penny } from '../../../shared/bank-verification/Penny';
import type { PennyChannels } from '../../../shared/bank-verification/PennyApiService';
import { startSdk } from '../../../shared/paymentSdk/startSdk';
import { usePaymentSdk } from '../../../shared/repayment/payment/usePaymentSdk';
import { appsToChooseFrom, canOpen, linkFor } from './upiApps';

const NONE_LEFT = 'Please try again after 24 hrs. You can also try verifying via your bank account details.';
const pageName = 'ReversePennyDrop';

/** Requests the link to pay ₹1, and logs the request and the response. */
async function getPaymentLink(): Promise<PaymentLink> {
  const { REQUEST, RESPONSE } = EventLogger.apiEventType;
  const entry = { url: 'REVERSE_PENNY_DROP_DATA', method: 'GET' };
  EventLogger.logApi({ ...entry, type: REQUEST });
  try {
    const link = await Penny.getPaymentLink();
    EventLogger.logApi({ ...entry, type: RESPONSE, status: 200 });
    return link;
  } catch (error) {
    const status = httpStatusOf(error);
    if (status !== undefined) EventLogger.logApi({ ...entry, type: RESPONSE, status });
    throw error;
  }
}

export type ReversePenny = ReturnType<typeof useReversePenny>;

/** Verifies a bank account by a payment of ₹1 that the customer makes from the account (reverse penny drop). */
export function useReversePenny(offer: Omit<PennyChannels, 'navigateToscreen'> | undefined) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const [isDisabled, setIsDisabled] = useState(false);
  /** UPI apps on the phone. Null until the phone has been searched for them. */
  const [apps, setApps] = useState<string[] | null>(null);
  /** Apps in the app chooser, each with its payment link. Null while the chooser is closed. */
  const [chooser, setChooser] = useState<{ name: string; link: string }[] | null>(null);
  const payment = useRef<PaymentLink>(undefined);
  /**
   * Ends the wait in `payByLink`. Pass true if the customer has returned from the UPI app, to show the payment's
   * status. Pass false if the customer has closed the app chooser.
   */
  const endWait = useRef<(isBack: boolean) => void>(undefined);
  const isOffered = offer?.channels?.includes('REVERSE_PENNY') ?? false;
  const usesSdk = offer?.reversePennyVendor === 'JUSPAY';

  useEffect(() => {
    let isOpen = true;
    if (usesSdk || !isOffered) setApps([]);
    else appsToChooseFrom().then((names) => isOpen && setApps(names));
    return () => {
      isOpen = false;
    };
  }, [usesSdk, isOffered]);
  useFocusEffect(() => () => {
    // Clears the payment link, because a customer who returns from the result page needs a new payment.
    payment.current = undefined;
    // Closes the SDK, so that its pages don't open on top of another page.
    usePaymentSdk.getState().leave();
  });

  useOnForeground(() => endWait.current?.(true));
  const closeChooser = () => {
    setChooser(null);
    endWait.current?.(false);
  };

  const open = (link: string, event: { action: string; upiApp?: string }) => {
    EventLogger.actionEvent({ pageName, ...event });
    return links.open(link);
  };

  async function handOver({ url, shortUrl }: PaymentLink): Promise<void> {
    if (apps && apps.length > 0 && url) {
      const installedApps = apps.map((name) => `${name} | `).join('');
      EventLogger.pageEvent({ pageName: 'UPI_CHOOSER_MODAL', installedApps });
      return setChooser(apps.map((name) => ({ name, link: linkFor(name, url) })));
    }
    if (os.name === 'android' && url && (await canOpen(url))) return open(url, { action: 'UPI_LINK_OPENED' });
    if (shortUrl && (await canOpen(shortUrl))) return open(shortUrl, { action: 'SHORT_LINK_OPENED' });
    throw new Error('Not able to open upiLink');
  }

  async function payByLink(): Promise<(() => void) | undefined> {
    try {
      // Keeps the payment link for further attempts. The link can only be paid once, so the customer can't pay twice.
      payment.current ??= await getPaymentLink();
      const wait = new Promise<boolean>((resolve) => {
        endWait.current = resolve;
      });
      await handOver(payment.current);
      if (!(await wait)) return;
      setChooser(null);
      return () => navigation.navigate('ReversePennyStatus');
    } catch (error) {
      if (isSessionExpired(error)) return;
      if (httpStatusOf(error) === 429) {
        setIsDisabled(true);
        toast.show(NONE_LEFT, 'long');
        return;
      }
      const errMsg = 'Something went wrong!';
      EventLogger.errorLog({ errMsg, error, funcName: 'getReverseData', fileName: 'useReversePenny' });
    }
  }

  async function payBySdk(): Promise<(() => void) | undefined> {
    const status = await usePaymentSdk.getState().run({
      start: () =>
        startSdk({ purpose: 'PENNY_DROP', request: () => Penny.initiate() }).then(
          () => true,
          () => false,
        ),
      prepare: () => Penny.getProcessPayload(),
      follow: async (word) => word ?? 'unknown',
      refusal: 'Something went wrong. Please try again',
    });
    if (status === undefined || status === 'backpressed') return;
    if (status !== 'user_aborted') return () => navigation.navigate('ReversePennyStatus');
    toast.show('Repayment Cancelled', 'long');
  }

  return {
    isOffered,
    /**
     * Reason for the verification. If it is "EDD", the ₹1 is credited to the customer's new credit card. Otherwise it
     * is refunded.
     */
    reason: offer?.pennyDropReason ?? 'EDD',
    usesSdk,
    isLoading: isBusy,
    isDisabled,
    isReady: apps !== null,
    chooser,
    closeChooser,

    verify(): void {
      EventLogger.actionEvent({ pageName, action: 'Verify', disabled: isDisabled });
      if (isDisabled) toast.show(NONE_LEFT, 'long');
      else run(usesSdk ? payBySdk : payByLink);
    },
    openApp({ name, link }: { name: string; link: string }): void {
      setChooser(null);
      open(link, { action: 'OPENED_UPI_APP', upiApp: name }).catch(() => {
        toast.show('Something went wrong!', 'long');
        endWait.current?.(false);
      });
    },
  };
}
