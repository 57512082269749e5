/*
 * Tells the applicant when to come back if no agent can take the call. An outer component checks
 * the route parameters, and an inner one does the logging, the request and the display. The page
 * shows as loading until the request has settled, whether it succeeded or not. When the app
 * returns to the foreground, the start page opens, so the hours shown here don't have to be
 * refreshed.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { Routes } from '../../../core/navigation/Routes';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { KycAPI } from '../../../shared/kyc-hub/KycAPI';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { InfoContainer } from '../../../ui/boxes/InfoContainer';
import { Button } from '../../../ui/buttons/Button';
import { Redirect } from '../../../ui/Redirect';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { isSwitchedOn } from '../isSwitchedOn';

/**
 * Also the route name that useParams looks up, so it must stay equal to the key in Routes.
 */
const pageName = 'OutsideWorkingHours';
const HOLIDAY = 'Our Agents are not available today due to Bank Holiday. Apologies for the inconvenience';
/**
 * Used on a working day if the hours are incomplete.
 */
const AWAY = 'Our agents are not available right now.';

/** Shows when agents are available again, and what the applicant can do until then. */
export default function OutsideWorkingHours() {
  const params = useParams(pageName);
  // The check is made out here so that the hooks of ComeBackLater run only with valid parameters.
  // A redirect therefore logs no page event and sends no request.
  return params?.timeSlot ? <ComeBackLater {...params} /> : <Redirect to="StartVideoKyc" />;
}

/**
 * NonNullable removes the undefined that the route type allows, which the caller has already ruled
 * out.
 */
function ComeBackLater({ timeSlot, holidayCond }: NonNullable<Routes['OutsideWorkingHours']>) {
  const navigation = useNavigation();
  // Starts as true because the request is sent right after the first render.
  const [isLoading, setIsLoading] = useState(true);
  const { startTime, endTime } = timeSlot;
  // Both ends are needed. With only one of them, the page shows no hours at all.
  const hasHours = startTime !== '' && endTime !== '';

  // Runs once per mount. The dates in the answer are ignored.
  useEffect(() => {
    EventLogger.pageEvent({ pageName });
    // This request is only sent to find out if the session has expired. Otherwise, the customer would notice an expired
    // session only at the next video call.
    KycAPI.availableDates()
      .catch((error) => {
        // An expired session isn't logged as an error. The loading state still ends, because
        // `finally` also runs after this return.
        if (isSessionExpired(error)) return;
        const source = { funcName: 'getTheAvailableDates', fileName: pageName };
        const respStatus = httpStatusOf(error);
        // An error with an HTTP status, such as 500, is logged as 'API'. One without a status,
        // such as an exception in the code, is logged as 'CATCH'.
        EventLogger.errorLog({ ...source, error, respStatus, type: respStatus ? 'API' : 'CATCH' });
      })
      .finally(() => setIsLoading(false));
  }, []);
  useOnForeground(() => {
    // This page can stay mounted below another one, such as CallSchedule. Without the check, a
    // return to the app would pull the applicant away from there.
    if (navigation.isFocused()) navigation.navigate('StartVideoKyc');
  });

  const schedule = () => {
    EventLogger.actionEvent({ action: 'ScheduleVideoCall', pageName });
    navigation.navigate('CallSchedule');
  };
  // Reachable only if the bank has switched on the card for a physical KYC.
  const openVisit = () => {
    EventLogger.actionEvent({ action: 'pkycOnTimeOut', pageName });
    navigation.navigate('StartPkyc');
  };

  // On a holiday, the holiday text comes first and any known hours follow in bold. On other days,
  // the page shows either the sentence with the hours or the general one. The back handler opens
  // no page and just returns true.
  return (
    <Screen navigation={navigation} isLoading={isLoading} onBackPress={() => true} hasSafeArea>
      <ScrollView contentContainerStyle={styles.page}>
        <KycIllustration subject="call" mark="clock" width={SCREEN_WIDTH * 0.5} />
        <VynText size="xl" fontStyle="bold" accessibilityRole="header">
          Video KYC
        </VynText>
        <VynText size="xxs" fontStyle="semiBold" color={THEME.text_status_good} style={styles.badge}>
          Recommended
        </VynText>
        <VynText size="r" fontStyle="bold">
          Come back later
        </VynText>
        <VynText color={THEME.text_body_main} style={styles.text}>
          {holidayCond && HOLIDAY}
          {!holidayCond &&
            (hasHours ? `Our agents are available between\n${startTime} and ${endTime}` : AWAY)}
          {holidayCond && hasHours && (
            <VynText fontStyle="bold">{`\nWorking hours: ${startTime} To ${endTime}`}</VynText>
          )}
        </VynText>
        <InfoContainer>
          <VynText size="xxs" textAlign="left">
            Video KYC is a quick and easy process for KYC completion and Instant Approval
          </VynText>
        </InfoContainer>
        {isSwitchedOn('isRescheduleAvilable') && (
          <View style={styles.more}>
            <VynText>You can also pre schedule the appointment</VynText>
            <Button text="Schedule" onPress={schedule} />
          </View>
        )}
        {isSwitchedOn('isPkycCardOnTimeOut') && (
          <View style={styles.more}>
            <View style={styles.or}>
              <View style={styles.line} />
              <VynText size="xxs">OR</VynText>
              <View style={styles.line} />
            </View>
            <ActionRow
              icon="home"
              title="Schedule a Physical KYC"
              text="This entire process till KYC approval typically takes 3 to 5 days"
              onPress={openVisit}
            />
          </View>
        )}
      </ScrollView>
    </Screen>
  );
}

/**
 * `flexGrow` lets the content fill the screen, so that short content is centred while long content
 * can still scroll. The badge hides its overflow to clip the background to the round corners. The
 * two lines beside "OR" share the remaining width equally.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  badge: {
    overflow: 'hidden',
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 12,
    backgroundColor: THEME.bg_tint_green,
  },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 22 },
  more: { gap: DIMENSIONS.SPACING.r, marginTop: DIMENSIONS.SPACING.s },
  or: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
  },
  line: { flex: 1, height: 1, backgroundColor: THEME.bg_grey },
});
