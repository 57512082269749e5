import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useGoOnAfter } from '../../../core/navigation/useGoOnAfter';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { SimPicture } from '../../../shared/launch/binding/SimPicture';
import { Button } from '../../../ui/buttons/Button';
import { BackArrow } from '../../../ui/headers/BackArrow';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { attemptsExhausted, getNextStep, simStatuses } from './simStatuses';

const pageName = 'SimVerificationStatus';

/** How the binding of the SIM ended. A success goes on by itself. */
export default function SimVerificationStatus() {
  const navigation = useNavigation();
  const { status = '', screenData } = useParams('SimVerificationStatus') ?? {};
  const { attemptAllowed, attemptInfo } = screenData ?? {};
  const known = simStatuses[status.toUpperCase()];
  const isSuccess = known?.isSuccess === true;
  const subtitle = isSuccess || attemptAllowed === true ? known?.subtitle : attemptsExhausted;

  useEffect(() => {
    EventLogger.pageEvent({ pageName, simVerifyStatus: status });
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: pageName, simVerifyStatus: status });
  }, [status]);

  const openNextStep = () => navigation.navigate(getNextStep(), { otpPhoneNumber: GLOBAL_DATA.mobileNumber });
  useGoOnAfter(3000, openNextStep, isSuccess);

  const tryAgain = () => {
    EventLogger.actionEvent({ action: 'TryAgain', pageName });
    amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, {
      action_name: 'Action_TryAgain',
      screen_name: pageName,
    });
    navigation.navigate('MobileNumber');
  };

  return (
    <Screen navigation={navigation} hasSafeArea>
      {!isSuccess && (
        // The only way to another number for whoever has no attempts left and no back key.
        <BackArrow
          icon="arrow-back"
          color={THEME.text_black}
          onPress={navigation.goBack}
          style={styles.back}
        />
      )}
      <View style={styles.page}>
        {known && (
          <>
            <SimPicture mark={isSuccess ? 'check' : 'warning'} />
            <VynText size="xl" fontStyle="bold" accessibilityRole="header" style={styles.title}>
              {known.title}
            </VynText>
          </>
        )}
        <VynText size="s" color={THEME.text_body_main} style={styles.subtitle}>
          {subtitle}
        </VynText>
        {known && !isSuccess && (
          <>
            <Button
              text="Try Again"
              onPress={tryAgain}
              width={SCREEN_WIDTH * 0.4}
              disabled={!attemptAllowed}
              color={attemptAllowed ? THEME.bg_button : THEME.button_inactive}
              textColor={attemptAllowed ? THEME.text_white : THEME.text_inactive}
              shadow={false}
            />
            <VynText fontStyle="bold" color="error" style={styles.attempts}>
              {attemptInfo}
            </VynText>
          </>
        )}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  back: { position: 'absolute', top: DIMENSIONS.SPACING.s, left: '7.5%', zIndex: 1 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: '10%' },
  title: { width: SCREEN_WIDTH * 0.8, marginTop: DIMENSIONS.SPACING.xl, lineHeight: 32 },
  subtitle: {
    width: SCREEN_WIDTH * 0.8,
    marginTop: DIMENSIONS.SPACING.sm,
    marginBottom: DIMENSIONS.SPACING.xl,
    lineHeight: 22,
  },
  attempts: { marginTop: DIMENSIONS.SPACING.r },
});
