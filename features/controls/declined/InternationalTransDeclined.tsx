import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isRouteName } from '../../../core/navigation/navigate';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { capital } from '../../../shared/controls/questionTexts';
import { Button } from '../../../ui/buttons/Button';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { ErrorIllustration } from '../../../ui/illustrations/ErrorIllustration';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { ControlsContainer } from './ControlsContainer';
import { LimitsContainer } from './LimitsContainer';
import { SuccessModal } from './SuccessModal';
import { useInternationalDeclined } from './useInternationalDeclined';

/**
 * Page about a declined payment, which can also be domestic, despite the page's name. The customer can change the
 * control or limit that blocked the payment.
 */
export default function InternationalTransDeclined() {
  const navigation = useNavigation();
  const params = useParams('InternationalTransDeclined');
  const transactionData = params?.transactionData;
  const containerType = useInternationalDeclined((state) => state.containerType);
  const isUnsaved = useInternationalDeclined((state) => state.unsaved !== null);
  const domain = useInternationalDeclined((state) => state.notice?.domain);

  // If the customer opens the notification of another declined payment on this page, `returnScreen` is this page
  // itself. It is ignored then.
  const [returnScreen] = useState(() =>
    isRouteName(params?.returnScreen) && params.returnScreen !== 'InternationalTransDeclined'
      ? params.returnScreen
      : undefined,
  );

  useEffect(() => {
    const { setNotificationData, clean } = useInternationalDeclined.getState();
    setNotificationData(transactionData ?? {});
    return clean;
  }, [transactionData]);

  const { saveAgain } = useInternationalDeclined.getState();
  // The button "Retry Now" on the error page saves the changes again. If there are no unsaved changes, the button
  // leaves the page instead.
  const goBack = () => navigation.navigate(returnScreen ?? 'DashBoardHome');
  const leave = () => {
    navigation.navigate(returnScreen ?? 'HomeScreen');
    return true;
  };

  return (
    <Screen navigation={navigation} onBackPress={leave} screenBgColor={THEME.bg_primary_background}>
      <CommonHeader text={`${domain ? `${capital(domain)} ` : ''}Controls Update`} onBackPress={leave} />
      {containerType === 'LOADING' && <VynLoader />}
      {containerType === 'CONTROLS' && <ControlsContainer />}
      {containerType === 'LIMITS' && <LimitsContainer />}
      {containerType === 'ERROR' && <DeclineErrorView onRetry={isUnsaved ? saveAgain : goBack} />}
      <SuccessModal />
    </Screen>
  );
}

const DeclineErrorView = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.error}>
    <ErrorIllustration />
    <VynText size="m" fontStyle="bold" accessibilityRole="header">
      Something went wrong
    </VynText>
    <VynText color={THEME.text_body_main} style={styles.text}>
      {'Seems like our servers are having a bad day!\nMaybe some push might help?'}
    </VynText>
    <Button text="Retry Now" isFloating width={SCREEN_WIDTH * 0.6} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  error: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: '20%',
  },
  text: { lineHeight: 21 },
});
