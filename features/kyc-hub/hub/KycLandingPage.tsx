/*
 * Connects the page to the state in `useKycCards`, which loads on focus and is told when the
 * applicant leaves. While `session` is set, the web page of that KYC method replaces the whole
 * screen. Otherwise the page shows the cards, in the order of `kycCardList`, with the dialogs for
 * a second email ID, another KYC method and blocked permissions.
 */
import { ScrollView } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { links } from '../../../platform/links';
import { KycPermissionModal } from '../../../shared/kyc-hub/call/KycPermissionModal';
import { consumeKycError } from '../../../shared/kyc-hub/consumeKycError';
import { useKycData } from '../../../shared/kyc-hub/KycData';
import { isIn, kycConfig } from '../../../shared/kyc-hub/kycConfig';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { KycHeaderComponent } from '../KycHeaderComponent';
import { AlternateEmailModal } from './AlternateEmailModal';
import { AlternateKycModal } from './AlternateKycModal';
import { CardSection } from './CardSection';
import { useKycCards } from './useKycCards';
import { WebVewModal } from './WebVewModal';

/** Main page of the KYC. Shows a card for each KYC method that the bank requires, in the bank's order. */
export default function KycLandingPage() {
  const navigation = useNavigation();
  const page = useKycCards();
  const cardList = useKycData((known) => known.kycCardList);
  const { bottom } = useInsets();

  useFocusEffect(() => {
    page.enter(navigation);
    // Hands over `leave` as the cleanup instead of calling it here. Without it, a video call that
    // is about to start would still open after the applicant has left.
    return page.leave;
  });

  const openSettings = async () => {
    page.closePrompts();
    // The error is handled here, so a failure to open the settings ends in a message and not in a
    // rejected promise.
    await links.openAppSettings().catch((error) => consumeKycError({ error, showMessage: true }));
  };

  // This return must stay below the hooks, because React needs the same hooks in each render. Both
  // ways to close end in `handleWebViewClosing`, and 'left' tells it that the applicant closed the
  // page.
  if (page.session)
    return (
      <WebVewModal
        session={page.session}
        closeModal={(end) => page.handleWebViewClosing(navigation, end)}
        onLeave={() => page.handleWebViewClosing(navigation, 'left')}
      />
    );
  return (
    <Screen
      navigation={navigation}
      isLoading={page.isLoading}
      // The applicant can't go back before the KYC is complete.
      onBackPress={() => true}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
    >
      <ScrollView contentContainerStyle={{ paddingBottom: DIMENSIONS.SPACING.l + bottom }}>
        <KycHeaderComponent
          Header="Verify your identity"
          SubHeader="The bank must check your identity before it gives you a card."
        />
        {cardList.map((kycMode, index) =>
          isIn(kycConfig.VALID_CARD_LIST, kycMode) ? (
            <CardSection key={kycMode} kycMode={kycMode} index={index + 1} cardList={cardList} />
          ) : null,
        )}
      </ScrollView>
      <AlternateEmailModal />
      <AlternateKycModal />
      <KycPermissionModal
        isVisible={page.lacksPermission}
        modalType="blocked"
        handleGrantPermission={openSettings}
      />
    </Screen>
  );
}
