import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useKycData } from '../../../shared/kyc-hub/KycData';
import { kyc } from '../../../shared/kyc-hub/kyc';
import { isIn } from '../../../shared/kyc-hub/kycConfig';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { AppointmentBox } from './AppointmentBox';
import { contentOf } from './cardContent';
import type { CardMode } from './cards';
import { KycProgressBar } from './KycProgressBar';
import type { CardState } from './UIConfig';
import { useKycCards } from './useKycCards';

interface CardBoxProps {
  kycMode: CardMode;
  cardKycStatus: string;
  cardStatus?: CardState;
}

/**
 * Statuses of the video call that the page `StartVideoKyc` explains. For these statuses, the card's button opens that
 * page.
 */
const explainedElsewhere = ['IN_CALL', 'DROPPED_AT_PREREQUISITES_PAGE', 'SOFT_REJECTED'];

/** Shows the instructions of a KYC method and a button to start it. */
export function CardBox({ kycMode, cardKycStatus, cardStatus }: CardBoxProps) {
  const navigation = useNavigation();
  const page = useKycCards();
  const known = useKycData();
  const { heading, text, button } = contentOf(kycMode, cardKycStatus, known);
  const isCall = kycMode === 'VIDEO_KYC';
  const isOpen = isCall && (cardStatus === 'ACTIVE' || cardStatus === 'FAILED');
  const hasOtherWays = known.isCkycEnabledFromBff || known.isPkycEnabledFromBff;
  const isBooked = cardKycStatus === 'APPOINTMENT_BOOKED';

  /**
   * Reloads the status of the KYC methods. If the applicant has left the page, the status is reloaded when they return.
   */
  const loadAnew = () => {
    if (navigation.isFocused()) page.setActiveMode(navigation);
    else kyc.setActiveMode(kycMode, { calledFrom: 'CardBox' });
  };
  const press = () => {
    if (isCall && isIn(explainedElsewhere, cardKycStatus)) navigation.navigate('StartVideoKyc');
    // If the video call is "INACTIVE", the applicant must verify the Aadhaar number first. `KycLandingPage` doesn't
    // offer this step, so another page opens.
    else if (cardStatus === 'INACTIVE') navigation.navigate('StartAadharWebEkyc');
    // Loads the status of the video call again, because the agents' working hours may have started in the meantime.
    else if (isCall && (!isOpen || cardKycStatus === 'OUTSIDE_WORKING_HOURS')) loadAnew();
    else if (isCall) page.DocReadyAndPermissionCheck(navigation);
    else if (cardStatus === 'PENDING') navigation.navigate('StatusScreen');
    else if (kycMode === 'DIGILOCKER') page.getDigiLockerLink();
    else page.aadharGetStarted(navigation);
  };

  return (
    <View style={styles.box}>
      {heading && (
        <VynText fontStyle="bold" textAlign="left">
          {heading}
        </VynText>
      )}
      <VynText
        textAlign="left"
        color={cardStatus === 'INACTIVE' ? THEME.text_inactive : THEME.text_body_main}
      >
        {text}
      </VynText>
      {isCall && page.isAboutToStart && (
        <View style={styles.starting}>
          <KycProgressBar />
          <VynText size="xxs" color={THEME.text_gray}>
            Starting your video call …
          </VynText>
        </View>
      )}
      {isCall && isBooked && <AppointmentBox appointment={known.appointment} onDue={loadAnew} />}
      {button && <VynButton text={button} type={VynButtonTypes.ACTIVE} width="100%" onPress={press} />}
      {isOpen && (known.scheduleOptionEnabled || hasOtherWays) && (
        <View style={styles.others}>
          {known.scheduleOptionEnabled && (
            <UnderlineButton
              text={isBooked ? 'Reschedule' : 'Schedule'}
              onPress={() => navigation.navigate('CallSchedule')}
            />
          )}
          {hasOtherWays && <UnderlineButton text="Other ways" onPress={() => page.showOtherWays(true)} />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  starting: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  others: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: DIMENSIONS.SPACING.l,
    rowGap: DIMENSIONS.SPACING.r,
  },
});
