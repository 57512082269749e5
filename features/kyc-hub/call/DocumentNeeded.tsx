import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { KycPermissionModal } from '../../../shared/kyc-hub/call/KycPermissionModal';
import { useKycPermissions } from '../../../shared/kyc-hub/call/useKycPermissions';
import { useKycData } from '../../../shared/kyc-hub/KycData';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { useKycCards } from '../hub/useKycCards';
import { KycHeaderComponent } from '../KycHeaderComponent';
import { DoitLaterModal } from './DoitLaterModal';
import { WaitingSlides } from './WaitingSlides';

const checklist: readonly [IconName, string][] = [
  ['credit-card', 'Keep your original PAN Card handy'],
  ['edit', 'Keep a Blue/Black pen & a blank paper beside you'],
  ['person', 'Dress appropriately for the video call'],
  ['receipt', 'Share the right personal details including your income, occupation and address.'],
];

/** Delay before the permissions are requested, in milliseconds, so that the applicant can read the page first. */
const ASK_DELAY_MS = 2000;

/** Lists what to prepare for the video call, and then waits for an agent. */
export default function DocumentNeeded() {
  const navigation = useNavigation();
  const cardList = useKycData((known) => known.kycCardList);
  const [isStarted, setIsStarted] = useState(false);
  const [isDoLaterOpen, setIsDoLaterOpen] = useState(false);
  const getAgents = useKycCards((page) => page.getAgents);
  const permissions = useKycPermissions({
    pageName: 'DocumentNeeded',
    onGranted: () => getAgents(navigation),
    onUnavailable: () => navigation.whenFocused(() => navigation.navigate('KycLandingPage')),
  });

  useEffect(() => EventLogger.pageEvent({ pageName: 'DocumentNeeded' }), []);

  // Requests the permissions after a delay, and then searches for an agent. Both steps start again if the applicant
  // leaves the page and returns.
  useFocusedTimeout(ASK_DELAY_MS, permissions.askPermissions, isStarted);

  const goBack = () => {
    if (!isStarted) setIsDoLaterOpen(true);
    return true;
  };
  const closeDoLater = (allowAgain = true) => {
    setIsDoLaterOpen(false);
    if (!allowAgain) navigation.whenFocused(() => navigation.navigate('KycLandingPage'));
  };

  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      onBackPress={goBack}
      footer={
        !isStarted && <VynButton text="Yes, start video Verification" onPress={() => setIsStarted(true)} />
      }
    >
      {isStarted ? (
        <View style={styles.waiting}>
          <WaitingSlides />
          <AnnouncedText color={THEME.text_body_main} style={styles.connecting}>
            Connecting you to the next available specialist in about 30 seconds...
          </AnnouncedText>
        </View>
      ) : (
        <ScrollView contentContainerStyle={styles.page}>
          <KycHeaderComponent
            Header="Verify over a video call"
            RHS={() => (
              <Touchable label="Close" onPress={goBack} style={styles.close}>
                <Icon name="close" />
              </Touchable>
            )}
            LHS={() => (
              <VynText size="xxs" fontStyle="semiBold" numberOfLines={1} style={styles.badge}>
                {`${cardList.indexOf('VIDEO_KYC') + 1} of ${cardList.length}`}
              </VynText>
            )}
          />
          <VynText size="l" fontStyle="bold" accessibilityRole="header">
            Do you have the following?
          </VynText>
          <View style={styles.box}>
            {checklist.map(([icon, text]) => (
              <View key={text} style={styles.row}>
                <RoundIcon name={icon} color={THEME.text_blue} backgroundColor={THEME.bg_blue_tint} />
                <VynText textAlign="left" style={styles.text}>
                  {text}
                </VynText>
              </View>
            ))}
          </View>
        </ScrollView>
      )}
      <DoitLaterModal isVisible={isDoLaterOpen && !isStarted} handleCloseModal={closeDoLater} />
      <KycPermissionModal
        isVisible={permissions.devicePermissionModal !== null}
        modalType={permissions.devicePermissionModal}
        handleGrantPermission={permissions.handlePermissonModalAction}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.l },
  close: { width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE, justifyContent: 'center' },
  badge: {
    overflow: 'hidden',
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 12,
    backgroundColor: THEME.bg_blue_tint,
  },
  box: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.m,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { flex: 1 },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.xl },
  connecting: { width: DIMENSIONS.CONTAINER_WIDTH },
});
