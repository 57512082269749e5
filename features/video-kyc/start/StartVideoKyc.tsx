/*
 * Renders what useStartVideoKyc reports and passes the applicant's presses back to it. A null view
 * means loading, a device error replaces the whole page with the retry message, and otherwise the
 * status selects the text, the steps and the footer buttons. Starting a call takes two steps: the
 * first button only opens the info modal, and confirming it there calls startCall. The hook does
 * the fetching and most of the navigation, so this component only owns the visibility of the
 * modal.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { VKYC_CONFIG } from '../../../shared/video-kyc/VKYC_CONFIG';
import { BrandAndBankFooter } from '../../../ui/branding/BrandAndBankFooter';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CallButtons } from './CallButtons';
import { InfoModal } from './InfoModal';
import { KycSteps } from './KycSteps';
import { RenderVkycNetworkDeviceModal } from './RenderVkycNetworkDeviceModal';
import { useStartVideoKyc } from './useStartVideoKyc';

const { initiate, pending } = VKYC_CONFIG.screenData.subHeaderObj;
const logAction = (action: string) => EventLogger.actionEvent({ action, pageName: 'StartVideoKyc' });

/** Start page of the video KYC. The applicant returns here after each call. */
export default function StartVideoKyc() {
  const navigation = useNavigation();
  const bankCode = useSession((data) => data.bankCode);
  const page = useStartVideoKyc(navigation);
  const [showInfoModal, setShowInfoModal] = useState(false);
  // While the view is null, the page falls back to 'initiate'.
  const status = page.view?.status ?? 'initiate';

  const start = () => {
    setShowInfoModal(true);
    logAction('StartVideoKyc');
  };
  // The modal has to be closed here. startCall clears the view, the status then falls back to
  // 'initiate', and a modal flag left on would keep the modal visible.
  const beReady = () => {
    logAction('VkycDocumentsReady');
    setShowInfoModal(false);
    page.startCall();
  };

  // Returning true from onBackPress marks the back press as handled, so the applicant stays on the
  // page. With the status 'approved', the footer has no button, because the hook opens
  // StatusScreen after a delay.
  return (
    <Screen
      navigation={navigation}
      isLoading={!page.view}
      onBackPress={() => true}
      footer={
        !page.view?.hasDeviceError && (
          <>
            {status === 'initiate' && <CallButtons onStart={start} onSchedule={page.scheduleCall} />}
            {status === 'pending' && <VynButton text="Check Status" {...tinted} onPress={page.checkStatus} />}
          </>
        )
      }
    >
      {page.view?.hasDeviceError ? (
        <RenderVkycNetworkDeviceModal canRetry={page.canRetry} onRetry={page.retryAfterDeviceError} />
      ) : (
        <>
          <ScrollView contentContainerStyle={styles.page}>
            <CommonHeader text="Video KYC" showBack={false} />
            <VynText color={THEME.text_body_main} style={styles.text}>
              {status === 'pending' ? pending : initiate}
            </VynText>
            <KycIllustration subject="call" width={SCREEN_WIDTH * 0.55} />
            <KycSteps status={status} />
            <BrandAndBankFooter bankCode={bankCode} />
          </ScrollView>
          <InfoModal isVisible={showInfoModal && status === 'initiate'} onReady={beReady} />
        </>
      )}
    </Screen>
  );
}

/**
 * `flexGrow` lets short content fill the height while longer content can still scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', gap: DIMENSIONS.SPACING.m, paddingBottom: DIMENSIONS.SPACING.l },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 21 },
});
