import { useEffect, useRef, useState } from 'react';
import { needed } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { flagAt, listAt, recordAt, textAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { type PermissionAnswer, permissions } from '../../../platform/permissions';
import { type MeasuredPlace, PositionError, position } from '../../../platform/position';
import { toast } from '../../../platform/toast';
import type { Unsubscribe } from '../../../platform/Unsubscribe';
import { useStepDone } from '../../../shared/application/useStepDone';

const POSITION_TIMEOUT = 60_000;
const KNOWN_POSITION_AGE = 10_000;
/** The applicant first sees what the page is about. */
const PAUSE_BEFORE_CHECK = 500;

const tell = (text: string) => toast.show(text, 'long');
const log = { funcName: 'requestGeoLocation', fileName: 'selectCityAndroid', showMessage: false };

/** The cities in which there is a card. */
async function fetchGoLiveCities(): Promise<string[]> {
  const { status, data } = await apiFetchInstance(API_URLS.fetch_golive_cities, 'GET');
  if (status !== 200) throw new Error(`Status ${status}`);
  return needed(listAt('goliveCities', data), 'goliveCities').filter((city) => typeof city === 'string');
}

/** Finds out by the phone's position in which city the applicant is, and has the bank confirm it. */
export function useCityCheck(navigation: ScreenNavigation) {
  const [cities, setCities] = useState<string[] | null>(null);
  const [isLoading, setIsLoading] = useState(true);
  /** Why the position can't be asked for, while the page explains it. */
  const [refusal, setRefusal] = useState<PermissionAnswer | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const isGone = useRef(false);
  const finishStep = useStepDone();
  const lastCheck = useRef(0);
  const isSecondTry = useRef(false);
  const wasUnauthorized = useRef(false);
  const stopListening = useRef<Unsubscribe>(undefined);

  useEffect(() => {
    isGone.current = false;
    let start: ReturnType<typeof setTimeout>;
    fetchGoLiveCities().then(
      (found) => {
        if (isGone.current) return;
        setCities(found);
        setIsLoading(false);
        start = setTimeout(() => newest.current(), PAUSE_BEFORE_CHECK);
      },
      (error) => {
        if (isGone.current || isSessionExpired(error)) return;
        sendErrorToFirebase(`Error in fetchGoLiveCities in SelectCity ${error}`);
        navigation.whenInFront(() => navigation.navigate('ErrorScreen'));
      },
    );
    return () => {
      isGone.current = true;
      clearTimeout(start);
      stopListening.current?.();
    };
  }, [navigation]);

  async function requestLocationPermission(): Promise<void> {
    const check = ++lastCheck.current;
    const isOver = () => isGone.current || check !== lastCheck.current;
    setRefusal(null);
    setHasFailed(false);
    const answer = await permissions.request('LOCATION').catch((): PermissionAnswer => 'unavailable');
    if (isOver()) return;
    // A check that began with a first one's failure finds the page still loading.
    setIsLoading(false);
    if (answer === 'denied' || answer === 'blocked') return setRefusal(answer);
    if (answer === 'unavailable') return tell('Location feature not available on this device.');
    setIsLoading(true);
    try {
      const place = await position.current({
        highAccuracy: !isSecondTry.current,
        timeoutMs: POSITION_TIMEOUT,
        maxAgeMs: KNOWN_POSITION_AGE,
      });
      wasUnauthorized.current = false;
      if (!isOver()) await getLocationDetail(place);
    } catch (error) {
      if (!isOver()) await handlePositionError(error);
    }
    if (!isOver()) setIsLoading(false);
  }
  const newest = useRef(requestLocationPermission);
  newest.current = requestLocationPermission;

  async function handlePositionError(error: unknown): Promise<void> {
    EventLogger.errorLog({ ...log, error });
    const kind = error instanceof PositionError ? error.kind : undefined;
    if (kind === 'UNAUTHORIZED') {
      // The permission was given a moment ago: asking without end would help nobody.
      if (wasUnauthorized.current) return setRefusal('denied');
      wasUnauthorized.current = true;
      return requestLocationPermission();
    }
    if (kind === 'UNAVAILABLE') return waitForLocation();
    if (kind === 'TIMEOUT' && !isSecondTry.current) {
      isSecondTry.current = true;
      return requestLocationPermission();
    }
    tell('Please try again.');
  }

  /** Goes on by itself once the phone's location is switched on. */
  async function waitForLocation(): Promise<void> {
    stopListening.current?.();
    stopListening.current = position.onSwitched((isOn) => {
      stopListening.current?.();
      if (isOn) newest.current();
    });
    setIsLoading(false);
    await position.askToSwitchOn().catch(() => {}); // A no leaves the page as it is.
  }

  async function getLocationDetail({ latitude, longitude, ...measured }: MeasuredPlace): Promise<void> {
    try {
      const { altitude, accuracy, speed } = measured;
      const place = { lat: latitude, lng: longitude, altitude, accuracy, speed };
      const { status, data } = await apiFetchInstance(API_URLS.getLocationDetail, 'POST', place);
      const city = textAt('cityName', data);
      if (status !== 200 || !city) setHasFailed(true);
      else if (flagAt('cityMismatched', data)) explain('mismatch', city, data);
      else if (flagAt('locationUnserviceable', data)) explain('unserviceable', city, data);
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

  function explain(reason: 'mismatch' | 'unserviceable', city: string, answer: unknown): void {
    navigation.whenInFront(() => {
      if (GLOBAL_DATA.family === true) {
        // An add-on card goes to the address of who holds the first one.
        const primaryCardholderDetails = recordAt('primaryCardHolderAddress', answer);
        navigation.navigate('FamilyLocationMisMatch', { reason, city, primaryCardholderDetails });
      } else navigation.navigate('LocationNotServiceable', { reason, city });
    });
  }

  return {
    cities,
    isLoading,
    refusal,
    clearRefusal: () => setRefusal(null),
    hasFailed,
    clearFailure: () => setHasFailed(false),
    requestLocationPermission,
  };
}
