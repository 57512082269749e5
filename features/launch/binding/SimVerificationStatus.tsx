import { useEffect } from 'react';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { settings } from '../../../core/settings';
import { SimIllustration } from '../../../shared/launch/binding/SimIllustration';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { BackArrow } from '../../../ui/headers/BackArrow';
import { MessagePage } from '../../../ui/MessagePage';
import { IS_SMALL_PHONE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { attemptsExhausted, getNextStep, simStatuses } from './simStatuses';

const pageName = 'SimVerificationStatus';

/** Width of the picture. On small phones, the footer would otherwise hide the paragraph. */
const PICTURE_WIDTH = IS_SMALL_PHONE ? 120 : undefined;

/** Support's phone number with non-breaking spaces, so that the number isn't split across two lines. */
const supportPhone = settings.supportPhone.replaceAll(' ', '\u00a0');

/** Page with the result of the SIM verification. If the SIM card is verified, the next page opens automatically. */
export default function SimVerificationStatus() {
  const navigation = useNavigation();
  const { status = '', screenData } = useParams('SimVerificationStatus') ?? {};
  const { attemptAllowed, attemptInfo } = screenData ?? {};
  const known = simStatuses[status.toUpperCase()];
  const isSuccess = known?.isSuccess === true;
  // If the response doesn't contain `attemptAllowed`, the customer can try again.
  const mayTryAgain = attemptAllowed !== false;
  const paragraphs = isSuccess || mayTryAgain ? known && [known.subtitle] : [attemptsExhausted];

  useEffect(() => {
    EventLogger.pageEvent({ pageName, simVerifyStatus: status });
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: pageName, simVerifyStatus: status });
  }, [status]);

  const openNextStep = () => navigation.navigate(getNextStep(), { otpPhoneNumber: GLOBAL_DATA.mobileNumber });
  useFocusedTimeout(3000, openNextStep, isSuccess);

  const tryAgain = () => {
    EventLogger.actionEvent({ action: 'TryAgain', pageName });
    amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, {
      action_name: 'Action_TryAgain',
      screen_name: pageName,
    });
    navigation.navigate('MobileNumber');
  };

  return (
    <MessagePage
      picture={known && <SimIllustration mark={isSuccess ? 'check' : 'warning'} width={PICTURE_WIDTH} />}
      title={known?.title}
      paragraphs={paragraphs}
      // iPhones have no back key. With this arrow, customers without further attempts can go back and enter another
      // mobile number.
      back={
        !isSuccess && <BackArrow icon="arrow-back" color={THEME.text_black} onPress={navigation.goBack} />
      }
      footer={
        !isSuccess && (
          <>
            {known && (
              <VynButton
                text="Try Again"
                type={mayTryAgain ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
                onPress={tryAgain}
              />
            )}
            {known && attemptInfo && (
              <VynText fontStyle="bold" color="error">
                {attemptInfo}
              </VynText>
            )}
            {/* Customers whose phone was stolen together with their card can't log in to block the card. */}
            <VynText>If you have lost your credit card, call us at {supportPhone}.</VynText>
          </>
        )
      }
    />
  );
}
