/*
 * Offers a new attempt after a missed appointment. The working hours arrive as a route parameter
 * and are handed to checkforTime when the applicant starts a call. Without them the page can't
 * start a call, so it redirects to the start page. Scheduling for later is offered only if the
 * bank has switched it on.
 */
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { ApplicationStoppedPage } from '../../../shared/decision/ApplicationStoppedPage';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { Icon } from '../../../ui/icons/Icon';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { Strong, VynText } from '../../../ui/VynText';
import { isSwitchedOn } from '../isSwitchedOn';
import { CallButtons } from './CallButtons';
import { checkforTime } from './checkforTime';
import { logCallPage } from './logCallPage';

/** Tells the applicant that the booked video call was missed. The applicant can start or book another call. */
export default function AppointmentMissed() {
  const navigation = useNavigation();
  // Both the parameters and the hours in them may be missing. The two cases end in the same
  // redirect.
  const timeSlot = useParams('AppointmentMissed')?.timeSlot;
  useFocusEffect(() => logCallPage('AppointmentMissed'));
  // Comes after the hooks, so that their order stays the same on every render. Below this line,
  // `timeSlot` is known to be set, also inside the press handler.
  if (!timeSlot) return <Redirect to="StartVideoKyc" />;
  // The hint about rescheduling depends on the same switch as the second button in CallButtons, so
  // the two appear or disappear together. The note about the PAN card is shown in both cases.
  return (
    <ApplicationStoppedPage
      picture={<KycIllustration subject="call" mark="clock" />}
      title="Video KYC Appointment Missed"
      paragraphs={['No worries, we can try to find an agent instantly']}
      link={
        <>
          {isSwitchedOn('isRescheduleAvilable') && (
            <>
              <VynText size="r" fontStyle="bold">
                or
              </VynText>
              <VynText size="s" color={THEME.text_body_main}>
                You can reschedule it for later
              </VynText>
            </>
          )}
          <View style={styles.note}>
            <Icon name="credit-card" color={THEME.waitlist_blue} />
            <VynText textAlign="left" style={styles.text}>
              Keep your original <Strong>PAN Card</Strong>, <Strong>Paper</Strong> & <Strong>Pen</Strong>{' '}
              ready before getting on the call.
            </VynText>
          </View>
        </>
      }
    >
      <CallButtons onStart={() => checkforTime(navigation, timeSlot, true)} />
    </ApplicationStoppedPage>
  );
}

/**
 * `flex: 1` gives the text the width that the icon leaves free, so that long text wraps inside the
 * note.
 */
const styles = StyleSheet.create({
  note: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_update,
  },
  text: { flex: 1, lineHeight: 21 },
});
