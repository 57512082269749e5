import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA, useSession } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { vibration } from '../../../platform/vibration';
import { listedCards } from '../../../shared/card/details/CardDetailsList';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { activatePhysicalCard } from './activatePhysicalCard';
import { QrCodeScanCardActivate, type ScannerHandle } from './QrCodeScanCardActivate';
import { WrongQrSheet } from './WrongQrSheet';

const pageName = 'ActivateQuorvel';
/** Time in milliseconds for which the success message stays before the next page opens. */
const PAUSE_MS = 2000;
const SCAN_LATER = 'Please go back and start the scan again.';

/**
 * State of the page. After a wrong QR code, the state is SCANNING again, so that the customer can scan another code.
 * After any other failure, the state is STOPPED, and the customer must open the page again.
 */
type Stage = 'SCANNING' | 'ACTIVATING' | 'ACTIVATED' | 'STOPPED';

/** Page on which the customer activates the physical card by scanning the QR code that came with it. */
export default function ActivateQuorvel() {
  const navigation = useNavigation();
  const scanner = useRef<ScannerHandle>(null);
  const [stage, setStage] = useState<Stage>('SCANNING');
  const [showUnverifiedQr, setShowUnverifiedQr] = useState(false);
  const isPlastic = useSession((data) => data.virtual[0]) === false;
  const [wasPlastic] = useState(isPlastic);
  /**
   * True after a successful scan. Also true if the card becomes active while the page is open, because the result of an
   * earlier scan can arrive late.
   */
  const isActivated = stage === 'ACTIVATED' || (isPlastic && !wasPlastic);
  const showLoader = stage === 'ACTIVATING' || isActivated;

  useFocusEffect(() => {
    analytics.event('Page_ActivateQuorvel');
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: 'Page_ActivateQuorvel' });
    scanner.current?.reactivate();
    // The bank may have replaced the card since the login. The backend refuses a scan with the old card's token.
    listedCards.revalidate();
  });

  useFocusedTimeout(PAUSE_MS, () => navigation.navigate('QuorvelActivated'), isActivated);

  const activate = async (code: string) => {
    setStage('ACTIVATING');
    const activation = await activatePhysicalCard(code);
    if (activation === 'DONE') setStage('ACTIVATED');
    else if (activation === 'WRONG_CODE') {
      amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: 'Page_IncorrectQRScanned' });
      setStage('SCANNING');
      setShowUnverifiedQr(true);
    } else setStage('STOPPED');
  };

  const onRead = (text: string) => {
    EventLogger.actionEvent({ action: 'BAR_CODE_READ', pageName, type: 'QR_CODE' });
    if (stage !== 'SCANNING' || showUnverifiedQr) return;
    vibration.vibrate(100);
    const code = text.trim();
    if (code) {
      activate(code);
      return;
    }
    setStage('STOPPED');
    toast.show('Unable to read QR Code', 'long');
  };

  const scanAgain = () => {
    setShowUnverifiedQr(false);
    scanner.current?.reactivate();
  };

  const goHome = () => {
    // Applicants without a card can open this page with a link. They have another home page, so `Screen` handles the
    // back button.
    if (!GLOBAL_DATA.cardToken) return false;
    navigation.navigate('DashBoardHome');
    return true;
  };

  return (
    <Screen navigation={navigation} onBackPress={goHome}>
      <QrCodeScanCardActivate
        ref={scanner}
        onRead={onRead}
        showMarker={!showUnverifiedQr}
        notice={stage === 'STOPPED' ? SCAN_LATER : undefined}
      />
      {showLoader && (
        <View style={styles.loader}>
          <VynLoader />
        </View>
      )}
      <WrongQrSheet isVisible={showUnverifiedQr} onClose={scanAgain} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  loader: { ...StyleSheet.absoluteFill, backgroundColor: THEME.bg_white },
});
