import { useEffect, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { statusOf } from '../../../core/errors/tellFailure';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { makeChange } from '../../../core/requests/makeChange';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import {
  addressScoreStrength,
  checkAddressValidation,
  line1Validator,
  line2Validator,
  line3Validator,
  pinCodeValidator,
} from '../../../core/validators/address';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { type Checks, useForm } from '../../../ui/forms/useForm';
import { getAddressScoreInfo } from '../../application/address/getAddressScoreInfo';

interface NewAddress {
  line1: string;
  line2: string;
  line3: string;
  pinCode: string;
}
const empty: NewAddress = { line1: '', line2: '', line3: '', pinCode: '' };

const checks: Checks<NewAddress> = {
  line1: ({ line1 }) => line1Validator(line1),
  line2: ({ line2 }) => line2Validator(line2),
  line3: ({ line3 }) => line3Validator(line3),
  pinCode: ({ pinCode }) => pinCodeValidator(pinCode),
};

/** After the last key, until the address is judged anew. */
const SCORE_PAUSE = 1000;
const invalidPincode = { errType: 'pinCodeError', isError: true, errMsg: 'Invalid Pincode' };

const send = (addressDetails: NewAddress) => () =>
  new APIService(API_URLS.changeAddress, {
    method: 'POST',
    body: { addressDetails },
    successResp: [201],
  }).sendRequest();

/** Another address for the card: what is typed, how good it looks, and how the bank takes it. */
export function useNewAddress(navigation: ScreenNavigation) {
  const { form, setValue, showVerdict } = useForm(empty, checks);
  const [addressScore, setAddressScore] = useState(0);
  const [lowScoreCount, setLowScoreCount] = useState(0);
  const [lowAddressModalVisible, setLowAddressModalVisible] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const { line1, line2, line3, pinCode } = form;

  useEffect(() => {
    const timer = setTimeout(() => setAddressScore(addressScoreStrength(line1, line2, line3)), SCORE_PAUSE);
    return () => clearTimeout(timer);
  }, [line1, line2, line3, pinCode]);

  async function submitDetails(): Promise<void> {
    setIsLoading(true);
    const outcome = await makeChange(send({ line1, line2, line3, pinCode }), async () => {});
    // The visit of an agent goes to the address that the bank has now.
    GLOBAL_DATA.customerAddress = null;
    setIsLoading(false);
    if (!navigation.isFocused()) return;
    if (outcome.is === 'made') return navigation.navigate('OfferLoading');
    // There it reads the address that holds.
    if (outcome.is === 'unknown') return navigation.navigate('AddressSelect');

    const { error } = outcome;
    if (isSessionExpired(error)) return;
    const isPincode = statusOf(error) === 422;
    const errMsg = isPincode ? invalidPincode.errMsg : 'Something went wrong. Please try again later.';
    toast.show(errMsg, 'long');
    const { ERROR } = EventLogger.errorTypes;
    EventLogger.errorLog({ type: ERROR, error, fileName: 'ReChangeAddressNew', showMessage: false });
    if (isPincode) showVerdict(invalidPincode);
    else navigation.navigate('ErrorScreen');
  }

  function onConfirmBtnPress(): void {
    const page = { action: 'Action_AddressSubmitted', pageName: 'ReChangeAddressNew' };
    EventLogger.actionEvent({ ...page, addressScore });
    const verdict = checkAddressValidation(form);
    if (verdict.isError) {
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
      showVerdict(verdict);
    } else if (getAddressScoreInfo(addressScore)?.scoreType === 'LOW') {
      analytics.event('Page_LowAddScore');
      setLowScoreCount(lowScoreCount + 1);
      setLowAddressModalVisible(true);
    } else submitDetails();
  }

  return {
    form,
    setValue,
    addressScore,
    isLoading,
    onConfirmBtnPress,
    lowScore: {
      isVisible: lowAddressModalVisible,
      lowScoreCount,
      closeModal: () => setLowAddressModalVisible(false),
    },
  };
}
