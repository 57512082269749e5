import { useEffect, useRef, useState } from 'react';
import { required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { booleanAt, objectAt, stringAt, stringsAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { fetchWithRetry } from '../../../core/requests/fetchWithRetry';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { MeasuredPlace } from '../../../platform/position';
import { useStepDone } from '../../../shared/application/useStepDone';
import { useCustomerPlace } from '../../../shared/nearby/useCustomerPlace';

/** Delay before the location check, in milliseconds, so that the applicant first sees the page. */
const CHECK_DELAY_MS = 500;

/** Fetches the cities in which the card is available. */
async function fetchGoLiveCities(): Promise<string[]> {
  const { status, data } = await apiFetchInstance(API_URLS.fetch_golive_cities, 'GET');
  if (status !== 200) throw new Error(`Status ${status}`);
  return required(stringsAt('goliveCities', data), 'goliveCities');
}

/** Finds the applicant's city by the phone's location and confirms the city with the bank. */
export function useCityCheck(navigation: ScreenNavigation) {
  const [cities, setCities] = useState<string[] | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const isGone = useRef(false);
  const finishStep = useStepDone();
  const { isLooking, problem, clearProblem, look } = useCustomerPlace({ onFound: getLocationDetail });

  useEffect(() => {
    isGone.current = false;
    let start: ReturnType<typeof setTimeout>;
    fetchWithRetry(fetchGoLiveCities).then(
      (found) => {
        if (isGone.current) return;
        setCities(found);
        start = setTimeout(look, CHECK_DELAY_MS);
      },
      (error) => {
        if (isGone.current || isSessionExpired(error)) return;
        sendErrorToFirebase(`Error in fetchGoLiveCities in SelectCity ${error}`);
        navigation.whenFocused(() => navigation.navigate('ErrorScreen'));
      },
    );
    return () => {
      isGone.current = true;
      clearTimeout(start);
    };
  }, [navigation, look]);

  const requestLocationPermission = () => {
    setHasFailed(false);
    return look();
  };

  async function getLocationDetail({ latitude, longitude, ...measured }: MeasuredPlace): Promise<void> {
    try {
      const { altitude, accuracy, speed } = measured;
      const place = { lat: latitude, lng: longitude, altitude, accuracy, speed };
      const { status, data } = await apiFetchInstance(API_URLS.getLocationDetail, 'POST', place);
      const city = stringAt('cityName', data);
      if (status !== 200 || !city) setHasFailed(true);
      else if (booleanAt('cityMismatched', data)) explain('mismatch', city, data);
      else if (booleanAt('locationUnserviceable', data)) explain('unserviceable', city, data);
      else await updateCustomerCity(city);
    } catch (error) {
      if (!isSessionExpired(error))
        EventLogger.errorLog({ error, funcName: 'getLocationDetail', fileName: 'SelectCity' });
    }
  }

  async function updateCustomerCity(city: string): Promise<void> {
    const { status } = await apiFetchInstance(API_URLS.updateCustomerCity, 'POST', { city });
    if (status !== 200) setHasFailed(true);
    else finishStep();
  }

  /**
   * Replaces this page with a page that explains why the phone's location wasn't accepted. From there, the applicant
   * returns to a new `SelectCity`, which checks the location again.
   */
  function explain(reason: 'mismatch' | 'unserviceable', city: string, answer: unknown): void {
    navigation.whenFocused(() => {
      if (GLOBAL_DATA.family === true) {
        // Also passes on the main card holder's address, because add-on cards are delivered there.
        const primaryCardholderDetails = objectAt('primaryCardHolderAddress', answer);
        navigation.replace('FamilyLocationMisMatch', { reason, city, primaryCardholderDetails });
      } else navigation.replace('LocationNotServiceable', { reason, city });
    });
  }

  return {
    cities,
    isLoading: !cities || isLooking,
    /**
     * "denied" or "blocked" if the applicant has refused the location permission, otherwise null. If it isn't null, a
     * dialog asks for the permission.
     */
    refusal: problem === 'denied' || problem === 'blocked' ? problem : null,
    clearRefusal: clearProblem,
    hasFailed,
    clearFailure: () => setHasFailed(false),
    requestLocationPermission,
  };
}
