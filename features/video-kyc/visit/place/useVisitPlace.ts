import { useState } from 'react';
import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { objectsAt, stringAt } from '../../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import type { ScreenNavigation } from '../../../../core/navigation/useNavigation';
import { useTask } from '../../../../core/navigation/useTask';
import { fetchWithRetry } from '../../../../core/requests/fetchWithRetry';
import { getAddresses } from '../../../../shared/application/delivery/addressRequests';
import type { AddressRecord } from '../../../../shared/application/delivery/addressTexts';
import { logVisitPage } from '../logVisitPage';
import { setVisitAddress } from './setVisitAddress';

interface Options {
  fileName: string;
  /** True to keep the chosen address selected if no agent can visit it. */
  keepsChoice?: boolean;
  onUnanswered?: () => void;
}

/** Loads the applicant's addresses, and sets the chosen one as the address of the agent's visit. */
export function useVisitPlace(
  navigation: ScreenNavigation,
  { fileName, keepsChoice = false, onUnanswered }: Options,
) {
  const [addresses, setAddresses] = useState<AddressRecord[]>([]);
  const [chosen, setChosen] = useState<number | null>(null);
  const [isLoading, setIsLoading] = useState(true);
  const { isBusy, run } = useTask();
  const [isNotServiceable, setIsNotServiceable] = useState(false);

  useFocusEffect(() => {
    logVisitPage('PkycConfirmLocation');
    let isInFront = true;
    const load = async () => {
      // Clears the selection, because it is an index, and the addresses may be in another order after the refetch.
      setChosen(null);
      setIsLoading(true);
      try {
        const { status, data } = await fetchWithRetry(getAddresses);
        if (!isInFront) return;
        const found = objectsAt('customerAddresses', data);
        if (status !== 200) {
          sendErrorToFirebase(`Response ${status} in getAddresses in PkycConfirmLocation`);
          navigation.navigate('ErrorScreen', { errorCode: stringAt('message', data) });
        }
        // Replaces this page. Otherwise, the back button of `PkycAddLocation` would return to this page, which would
        // open `PkycAddLocation` again.
        else if (!found?.length) return navigation.replace('PkycAddLocation');
        else setAddresses(found);
      } catch (error) {
        if (isSessionExpired(error) || !isInFront) return;
        sendErrorToFirebase(`Error in getAddresses in PkycConfirmLocation ${error}`);
        navigation.navigate('ErrorScreen');
      }
      setIsLoading(false);
    };
    load();
    return () => {
      isInFront = false;
    };
  });

  const confirm = () =>
    run(async () => {
      const address = chosen === null ? undefined : addresses[chosen];
      if (!address) return;
      const isSet = await setVisitAddress({
        address,
        fileName,
        otherwise: 'Not able to set Visit Location',
        onNotServiceable() {
          setIsNotServiceable(true);
          if (!keepsChoice) setChosen(null);
        },
        onUnanswered,
      });
      if (isSet) return () => navigation.navigate('PkycChooseSlot', { pkycBack: true });
    });

  return {
    addresses,
    chosen,
    choose: setChosen,
    canConfirm: chosen !== null && !isLoading && !isBusy,
    confirm,
    isLoading: isLoading || isBusy,
    notServiceable: { isVisible: isNotServiceable, close: () => setIsNotServiceable(false) },
  };
}
