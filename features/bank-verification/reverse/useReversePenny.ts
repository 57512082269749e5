import { useEffect, useRef, useState } from 'react';
import { needed } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { statusOf } from '../../../core/errors/tellFailure';
import { recordAt, textAt } from '../../../core/helpers/lookups';
import { useReturnToApp } from '../../../core/helpers/useReturnToApp';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { links } from '../../../platform/links';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import { usePaymentSdk } from '../../repayment/payment/usePaymentSdk';
import { startSdk } from '../../upi/sdk/startSdk';
import { Penny } from '../Penny';
import { PennyApiService } from '../PennyApiService';
import { appsToChooseFrom, canOpen, linkFor } from './upiApps';

export const NONE_LEFT =
  'Please try again after 24 hrs. You can also try verifying via your bank account details.';
const pageName = 'ReversePennyDrop';

/** A payment of one rupee: for the phone's UPI apps, and as a page that opens one. */
interface PaymentLink {
  url?: string;
  shortUrl?: string;
}

const readPaymentLink = (): Promise<PaymentLink> =>
  new PennyApiService(API_URLS.reversePennyData, {
    validator(answer) {
      const response = needed(recordAt('RESPONSE', answer), 'RESPONSE');
      return { url: textAt('url', response), shortUrl: textAt('shortUrl', response) };
    },
  }).sendRequest();

/** Proves an account by one rupee that is paid from it. */
export function useReversePenny(vendor: string | undefined) {
  const navigation = useNavigation();
  const [isLoading, setIsLoading] = useState(false);
  const [isDisabled, setIsDisabled] = useState(false);
  /** Null until the phone has said which there are. */
  const [apps, setApps] = useState<string[] | null>(null);
  /** The apps that the customer may choose from, with the payment for each. */
  const [chooser, setChooser] = useState<{ name: string; link: string }[] | null>(null);
  const payment = useRef<PaymentLink>(undefined);
  const isAway = useRef(false);
  const usesSdk = vendor === 'JUSPAY';

  useEffect(() => {
    let isOpen = true;
    if (usesSdk) setApps([]);
    else appsToChooseFrom().then((names) => isOpen && setApps(names));
    return () => {
      isOpen = false;
    };
  }, [usesSdk]);

  useReturnToApp(() => {
    if (!isAway.current) return;
    isAway.current = false;
    setIsLoading(false);
    if (navigation.isFocused()) navigation.navigate('ReversePennyStatus');
  });

  const open = async (link: string, action: string) => {
    EventLogger.actionEvent({ pageName, action });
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
      setChooser(apps.map((name) => ({ name, link: linkFor(name, url) })));
      return setIsLoading(false);
    }
    if (os.name === 'android' && url && (await canOpen(url))) return open(url, 'UPI_LINK_OPENED');
    if (shortUrl && (await canOpen(shortUrl))) return open(shortUrl, 'SHORT_LINK_OPENED');
    throw new Error('Not able to open upiLink');
  }

  async function payByLink(): Promise<void> {
    setIsLoading(true);
    try {
      // The same payment again: it can be made once.
      payment.current ??= await readPaymentLink();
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
    });
    setIsLoading(false);
    if (status === undefined || status === 'backpressed') return;
    if (status === 'user_aborted') toast.show('Repayment Cancelled', 'long');
    else if (navigation.isFocused()) navigation.navigate('ReversePennyStatus');
  }

  return {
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
      EventLogger.actionEvent({ pageName, action: 'OPENED_UPI_APP', upiApp: name });
      open(link, 'UPI_LINK_OPENED').catch(() => toast.show('Something went wrong!', 'long'));
    },
  };
}
