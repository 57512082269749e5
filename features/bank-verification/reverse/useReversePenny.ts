import { useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { statusOf } from '../../../core/errors/tellFailure';
import { useReturnToApp } from '../../../core/helpers/useReturnToApp';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { links } from '../../../platform/links';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import { type PaymentLink, Penny } from '../../../shared/bank-verification/Penny';
import type { PennyChannels } from '../../../shared/bank-verification/PennyApiService';
import { usePaymentSdk } from '../../../shared/repayment/payment/usePaymentSdk';
import { startSdk } from '../../../shared/upi/sdk/startSdk';
import { appsToChooseFrom, canOpen, linkFor } from './upiApps';

const NONE_LEFT = 'Please try again after 24 hrs. You can also try verifying via your bank account details.';
const pageName = 'ReversePennyDrop';

export type ReversePenny = ReturnType<typeof useReversePenny>;

/** Proves an account by one rupee that is paid from it, where the bank offers that. */
export function useReversePenny(offer: Omit<PennyChannels, 'navigateToscreen'> | undefined) {
  const navigation = useNavigation();
  const [isLoading, setIsLoading] = useState(false);
  const [isDisabled, setIsDisabled] = useState(false);
  /** Null until the phone has said which there are. */
  const [apps, setApps] = useState<string[] | null>(null);
  /** The apps that the customer may choose from, with the payment for each. */
  const [chooser, setChooser] = useState<{ name: string; link: string }[] | null>(null);
  const payment = useRef<PaymentLink>(undefined);
  /** The customer may pay outside: on the return it is time to ask. */
  const isAway = useRef(false);
  const isOffered = offer?.channels.includes('REVERSE_PENNY') ?? false;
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
    // Whoever comes back from the outcome has paid, or has failed to: that payment is over.
    payment.current = undefined;
    // The SDK's pages open over no other page.
    usePaymentSdk.getState().leave();
  });

  useReturnToApp(() => {
    if (!isAway.current) return;
    isAway.current = false;
    setIsLoading(false);
    setChooser(null);
    navigation.whenInFront(() => navigation.navigate('ReversePennyStatus'));
  });

  const open = async (link: string, event: { action: string; upiApp?: string }) => {
    EventLogger.actionEvent({ pageName, ...event });
    isAway.current = true;
    try {
      await links.open(link);
    } catch (error) {
      isAway.current = false;
      throw error;
    }
  };

  async function handOver({ url, shortUrl }: PaymentLink): Promise<void> {
    if (apps && apps.length > 0 && url) {
      const installedApps = apps.map((name) => `${name} | `).join('');
      EventLogger.pageEvent({ pageName: 'UPI_CHOOSER_MODAL', installedApps });
      isAway.current = true;
      setChooser(apps.map((name) => ({ name, link: linkFor(name, url) })));
      return setIsLoading(false);
    }
    if (os.name === 'android' && url && (await canOpen(url))) return open(url, { action: 'UPI_LINK_OPENED' });
    if (shortUrl && (await canOpen(shortUrl))) return open(shortUrl, { action: 'SHORT_LINK_OPENED' });
    throw new Error('Not able to open upiLink');
  }

  async function payByLink(): Promise<void> {
    setIsLoading(true);
    try {
      // The same payment again: it can be made once.
      payment.current ??= await Penny.getPaymentLink();
      await handOver(payment.current);
    } catch (error) {
      setIsLoading(false);
      if (isSessionExpired(error)) return;
      if (statusOf(error) === 429) {
        setIsDisabled(true);
        return toast.show(NONE_LEFT, 'long');
      }
      const errMsg = 'Something went wrong!';
      EventLogger.errorLog({ errMsg, error, funcName: 'getReverseData', fileName: 'useReversePenny' });
    }
  }

  async function payBySdk(): Promise<void> {
    setIsLoading(true);
    const status = await usePaymentSdk.getState().run({
      start: () =>
        startSdk({ purpose: 'PENNY_DROP', request: () => Penny.initiate() }).then(
          () => true,
          () => false,
        ),
      prepare: () => Penny.getProcessPayload(),
      follow: async (word) => word ?? 'unknown',
      refusal: 'something went wrong please try again',
    });
    setIsLoading(false);
    if (status === undefined || status === 'backpressed') return;
    if (status === 'user_aborted') toast.show('Repayment Cancelled', 'long');
    else navigation.whenInFront(() => navigation.navigate('ReversePennyStatus'));
  }

  return {
    isOffered,
    /** Why the bank wants to know decides where the rupee ends. */
    reason: offer?.pennyDropReason ?? 'EDD',
    usesSdk,
    isLoading,
    isDisabled,
    isReady: apps !== null,
    chooser,
    closeChooser: () => setChooser(null),

    verify(): void {
      EventLogger.actionEvent({ pageName, action: 'Verify', disabled: isDisabled });
      if (isDisabled) toast.show(NONE_LEFT, 'long');
      else if (!isLoading) usesSdk ? payBySdk() : payByLink();
    },
    openApp({ name, link }: { name: string; link: string }): void {
      setChooser(null);
      open(link, { action: 'OPENED_UPI_APP', upiApp: name }).catch(() =>
        toast.show('Something went wrong!', 'long'),
      );
    },
  };
}
