import { useEffect, useRef, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { addressLine } from '../../../core/helpers/addressLine';
import { stringsAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { UrlHelper } from '../../../core/requests/UrlHelper';
import { pinCodeValidator } from '../../../core/validators/address';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { askPincode } from '../../../shared/application/address/askPincode';
import type { KnownAddress } from './knownAddresses';
import { reportAddress } from './reportAddress';

/** Locality or street. The applicant chooses it from `options`, or types it if `fallBackOn` is true. */
export interface Area {
  options: string[];
  selected: string;
  isLoading: boolean;
  fallBackOn: boolean;
}

const noArea: Area = { options: [], selected: '', isLoading: false, fallBackOn: false };
const isPinCode = (text: string) => !pinCodeValidator(text).isError;
const animate = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
const showMessage = (text: string) => toast.show(text, 'long');

interface Opened {
  pinCode?: string;
  /** Address that the applicant has typed on the previous page. */
  data?: KnownAddress;
}

/** Loads the city, the localities and the streets of a pincode, and sends the address that the applicant has chosen. */
export function useAddressAutofill(navigation: ScreenNavigation, { pinCode: given = '', data }: Opened = {}) {
  const [startTime] = useState(Date.now);
  const [typed, setTyped] = useState({ pinCode: given, flatNo: data?.line1 ?? '', landmark: '' });
  const [city, setCity] = useState('');
  const [locality, setLocality] = useState<Area>({ ...noArea, isLoading: given !== '' });
  const [subLocality, setSubLocality] = useState<Area>({ ...noArea, isLoading: given !== '' });
  const [modal, setModal] = useState<'final' | 'notFound' | null>(null);
  const { isBusy, run } = useTask();
  /** Pincode and locality of the latest requests. Responses for other pincodes and localities are ignored. */
  const requestedPinCode = useRef(given);
  const requestedLocality = useRef('');
  const isStarted = useRef(false);

  useEffect(() => {
    if (isStarted.current) return;
    isStarted.current = true;
    analytics.event('Page_AutoFillAddress');
    if (given) getLocalities(given);
  });

  /**
   * Stores the typed pincode and clears the city, locality and street of the previous pincode. Loads new lists if the
   * pincode is complete.
   */
  function typePinCode(pinCode: string): void {
    setTyped((before) => ({ ...before, pinCode }));
    if (pinCode === requestedPinCode.current) return;
    requestedPinCode.current = pinCode;
    requestedLocality.current = '';
    const isLoading = isPinCode(pinCode);
    setCity('');
    setLocality({ ...noArea, isLoading });
    setSubLocality({ ...noArea, isLoading });
    if (isLoading) getLocalities(pinCode);
  }

  async function getLocalities(pincode: string): Promise<void> {
    let place: Awaited<ReturnType<typeof askPincode>> = { localities: [] };
    try {
      place = await askPincode(pincode);
    } catch (error) {
      if (isSessionExpired(error)) return;
      // If the localities can't be loaded, the applicant can type the locality instead.
      sendErrorToFirebase(`Locality on address autofill, ${error}`);
    }
    if (pincode !== requestedPinCode.current) return;
    const { city: named, localities: options } = place;
    const found = named || (pincode === given && data?.city) || '';
    animate();
    setCity(found);
    setLocality({ ...noArea, options, selected: options[0] ?? '', fallBackOn: options.length === 0 });
    if (options.length > 0) return void getSubLocalities(options[0], found);
    setSubLocality(noArea);
    showMessage('Something went wrong. Please enter your details.');
  }

  /**
   * Fetches the streets of a locality. Returns true if there is no list of streets. The applicant then has to type the
   * street.
   */
  async function getSubLocalities(name: string, inCity = city): Promise<boolean> {
    const pincode = requestedPinCode.current;
    requestedLocality.current = name;
    // The locality has changed. Keeps the street if the applicant typed it themselves, because they may only have
    // corrected the locality's spelling.
    setSubLocality(({ fallBackOn, selected }) => ({
      ...noArea,
      selected: fallBackOn ? selected : '',
      isLoading: true,
    }));
    let options: string[] = [];
    let failure = 'Something went wrong. Please enter your details.';
    try {
      const place = { pincode, city: inCity, locality: name };
      const address = new UrlHelper(API_URLS.autofillSubLocality, { queryParams: place }).createUrl();
      const { status, data: answer } = await apiFetchInstance(address, 'GET');
      if (status === 200) options = stringsAt('subLocalities', answer) ?? [];
      else failure = 'Something went wrong. Please try again later.';
    } catch (error) {
      if (isSessionExpired(error)) return false;
      sendErrorToFirebase(`Subocality on address autofill, ${error}`);
      failure = 'Something went wrong. Please try again later.';
    }
    if (requestedLocality.current !== name || requestedPinCode.current !== pincode) return false;
    const fallBackOn = options.length === 0;
    setSubLocality((before) => ({
      options,
      selected: options[0] ?? before.selected,
      isLoading: false,
      fallBackOn,
    }));
    if (fallBackOn) showMessage(failure);
    return fallBackOn;
  }

  function selectLocality(selected: string): void {
    setLocality((before) => ({ ...before, selected }));
    if (selected !== requestedLocality.current) getSubLocalities(selected);
  }

  /** Loads the streets of a typed locality, when the field loses the focus or the return key is pressed. */
  function submitLocality(): void {
    const name = locality.selected.trim();
    if (!name) showMessage('Please Enter Valid Information');
    else if (name !== requestedLocality.current) getSubLocalities(name);
  }

  async function openFinalAddress(): Promise<void> {
    const name = locality.selected.trim();
    // Loads the streets of a typed locality if they aren't loaded yet. They normally load when the text field loses the
    // focus, but on a phone, a press on "Continue" doesn't blur the field.
    const isNew = locality.fallBackOn && name !== '' && name !== requestedLocality.current;
    if (!isNew || (await getSubLocalities(name))) setModal('final');
  }

  /** Sends the address. `onPincode` is called if the bank refuses the pincode. */
  const confirm = (onPincode: () => void) =>
    run(async () => {
      const { pinCode, flatNo, landmark } = typed;
      const line2 = `${locality.selected} ${subLocality.selected}`;
      try {
        const status = await reportAddress({ line1: flatNo, line2, line3: landmark, pinCode }, true);
        return takeAnswer(status, onPincode);
      } catch (error) {
        if (isSessionExpired(error)) return;
        sendErrorToFirebase(`Submit address in address autofill, ${error}`);
        return giveUp();
      }
    });

  const goOn = () => navigation.navigate('ApplicationStatus');

  function takeAnswer(status: number, onPincode: () => void): (() => void) | undefined {
    if (status === 417) animate();
    setModal(status === 417 ? 'notFound' : null);
    if (status === 422) {
      showMessage('Invalid pincode! Please enter a valid pincode.');
      onPincode();
    } else if (status === 200 || status === 206 || status === 409) {
      analytics.event('Value_AutoFillAddressTime', { totalTimeRequired: (Date.now() - startTime) / 1000 });
      return goOn;
    } else if (status !== 417) return giveUp();
  }

  function giveUp(): () => void {
    showMessage('Something went wrong. Please try again later!');
    setModal(null);
    return goOn;
  }

  return {
    typed,
    typePinCode,
    setTyped: (text: string, field: 'flatNo' | 'landmark') =>
      setTyped((before) => ({ ...before, [field]: text })),
    city,
    locality,
    selectLocality,
    typeLocality: (selected: string) => setLocality((before) => ({ ...before, selected })),
    submitLocality,
    subLocality,
    selectSubLocality: (selected: string) => setSubLocality((before) => ({ ...before, selected })),
    isReady: isPinCode(typed.pinCode) && !locality.isLoading && !subLocality.isLoading,
    finalAddress: addressLine([
      typed.flatNo,
      typed.landmark,
      locality.selected,
      subLocality.selected,
      city,
      typed.pinCode,
    ]),
    modal,
    openFinalAddress,
    closeModal: () => setModal(null),
    isProcessing: isBusy,
    confirm,
  };
}
