/*
 * Shows the booked agent's visit from two shared stores: VkycAppointmentState holds the
 * appointment, and visitTracking holds the steps of the visit. Both are loaded when the page gets
 * the focus and again when the applicant returns to the app, and the page redraws from whatever
 * they hold. The steps decide whether the visit is over, which hides the document list and the OTP
 * note and may add the bank's decision. Only the appointment is needed to leave the loading state,
 * so the page can appear before the steps are known.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { fetchWithRetry } from '../../../core/requests/fetchWithRetry';
import { InfoNoteContainer, type InfoNoteContainerProps } from '../../../ui/boxes/InfoNoteContainer';
import { TextList } from '../../../ui/boxes/TextList';
import { VynButton } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logVisitPage } from './logVisitPage';
import { PkycAddressCard } from './PkycAddressCard';
import { Subheader } from './Subheader';
import { RescheduleButton } from './tracker/RescheduleButton';
import { getInfoStatus, markOf, visitTracking } from './tracker/tracking';
import { VkycAppointmentState } from './VkycAppointmentState';

/** Message about the bank's decision after the agent's visit. */
const decisions: Record<ReturnType<typeof markOf>, InfoNoteContainerProps | undefined> = {
  warning: {
    header: 'The bank did not accept your documents',
    text: 'Tap “Track agent’s visit”, then “Book another visit”.',
  },
  check: {
    header: 'The bank has accepted your documents',
    text: 'To continue your application, tap “Track agent’s visit”, then “Continue”.',
    logoType: 'logo',
    logoData: { logo: () => <Icon name="check-circle" color={THEME.text_status_good} /> },
    style: { backgroundColor: THEME.bg_good },
  },
  clock: undefined,
};

/**
 * Invalidating first makes the store treat its steps as outdated. `fetchIfNeeded` alone could
 * settle for the steps already loaded.
 */
function readSteps(): void {
  visitTracking.invalidate();
  visitTracking.fetchIfNeeded();
}

/** Shows the time and the place of the agent's visit, and the documents that the applicant needs. */
export default function PkycAppointmentSummary() {
  const navigation = useNavigation();
  // The page only has a back button if a push notification has opened it. Push notifications don't pass `pkycBack`.
  const isOpenedByPush = useParams('PkycAppointmentSummary')?.pkycBack === undefined;

  useFocusEffect(() => {
    logVisitPage('PkycAppointmentSummary');
    // Turns false when the page loses the focus, so that a request failing late can't pull the
    // applicant away from another page. The failure is still reported.
    let isInFront = true;
    fetchWithRetry(VkycAppointmentState.refetch).catch((error) => {
      // An expired session is neither reported nor answered with the error page here.
      if (isSessionExpired(error)) return;
      sendErrorToFirebase(`Error in getApptSummary  in PkycAppointmentSummary ${error}`);
      // If there is no response, the page keeps showing the last known data.
      if (!isInFront || (VkycAppointmentState.getData() && httpStatusOf(error) === undefined)) return;
      // Reached if there is nothing to show yet or if the server did answer with an HTTP error.
      // For example, a 500 opens the error page even when an appointment is already loaded, while
      // a lost connection does so only without loaded data.
      navigation.navigate('ErrorScreen');
    });
    // Runs without waiting for the appointment request, so neither load delays the other.
    readSteps();
    return () => {
      isInFront = false;
    };
  });
  // Reloads the data of the visit when the applicant returns to the app, because the agent may have come or the bank
  // may have decided.
  useOnForeground(() => {
    // Unlike the load on focus, this one has no error handling here that opens the error page.
    VkycAppointmentState.invalidate();
    VkycAppointmentState.fetchIfNeeded();
    readSteps();
  });
  // Empty until the first load succeeds, which keeps the page in its loading state.
  const summary = VkycAppointmentState.useData(({ data }) => data);
  const steps = visitTracking.useData(({ data }) => data);
  // Undefined while the steps are unknown, and also for the mark 'clock', which has no message.
  const decision = steps && decisions[markOf(steps)];
  // A decision by the bank implies that the visit has taken place. Without one, the kycProcess
  // step tells. If the mark is 'clock' and that step is not reached, or if the steps haven't
  // loaded, the visit counts as still to come and the applicant sees the documents to prepare.
  const isOver = decision !== undefined || (steps !== undefined && getInfoStatus(steps, 'kycProcess'));

  // Opened by a push notification, the page leaves the back press to Screen. Otherwise, it handles
  // the press by returning true and stays open, in line with the hidden back button. The
  // reschedule button receives the whole summary as props and appears only if canReschedule is
  // set.
  return (
    <Screen
      navigation={navigation}
      isLoading={!summary}
      onBackPress={isOpenedByPush ? undefined : () => true}
      footer={
        summary && (
          <>
            <VynButton text="Track agent’s visit" onPress={() => navigation.navigate('TrackPKYC')} />
            {summary.canReschedule && <RescheduleButton {...summary} />}
          </>
        )
      }
    >
      {summary && (
        <>
          <CommonHeader text="Agent’s visit" showBack={isOpenedByPush} onBackPress={navigation.goBack} />
          <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
            {decision && <InfoNoteContainer {...decision} />}
            <View style={styles.time}>
              <Icon name="calendar-today" color={THEME.waitlist_blue} />
              <VynText size="r" fontStyle="bold">
                {summary.timeSlot ?? 'The bank will tell you when the agent will visit'}
              </VynText>
              {summary.orderNumber && (
                <VynText
                  size="xxs"
                  color={THEME.text_gray}
                >{`Booking number: ${summary.orderNumber}`}</VynText>
              )}
            </View>
            <Subheader text={isOver ? 'Address of the agent’s visit' : 'The agent will visit you at'} />
            <PkycAddressCard {...summary.pickUpAddress} />
            <Subheader text="Address on your documents" />
            <PkycAddressCard {...summary.verificationAddress} />
            {!isOver && summary.doclist.length > 0 && (
              <>
                <Subheader text="Keep these original documents ready" />
                <TextList
                  data={[{ comps: summary.doclist.map((text) => ({ text, ...documentLook })) }]}
                  extraStyles={styles.documents}
                />
              </>
            )}
            {!isOver && (
              <InfoNoteContainer text="Please confirm OTP with pick up Agent at the time of Pick up" />
            )}
          </ScrollView>
        </>
      )}
    </Screen>
  );
}

/**
 * Shared by all document rows. It may stand below the component because it is read only during
 * rendering, when the module has finished loading; reading it at the top level above this line
 * would throw. `as const` keeps logoType as the literal 'logo' instead of widening it to string.
 */
const documentLook = {
  logoType: 'logo',
  logoData: { logo: () => <Icon name="receipt" size={20} color={THEME.waitlist_blue} /> },
  style: { backgroundColor: THEME.bg_white, containerWidth: '100%' },
} as const;

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  time: { alignItems: 'center', gap: DIMENSIONS.SPACING.s, paddingBottom: DIMENSIONS.SPACING.s },
  documents: { marginVertical: 0, paddingVertical: 0 },
});
