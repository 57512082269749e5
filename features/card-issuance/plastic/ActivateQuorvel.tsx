import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { Screen } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { activatePhysicalCard } from './activatePhysicalCard';
import { QrCodeScanCardActivate, type ScannerHandle } from './QrCodeScanCardActivate';
import { WrongQrSheet } from './WrongQrSheet';

const pageName = 'ActivateQuorvel';
/** So long the success can be seen before the page changes. */
const PAUSE_MS = 2000;
const SCAN_LATER = 'To scan once more, go back and open this page again.';

/** The plastic card has come: the code in its kit activates it. */
export default function ActivateQuorvel() {
  const navigation = useNavigation();
  const scanner = useRef<ScannerHandle>(null);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** One code for each opening of the page, unless it was only the wrong one. */
  const [isActive, setIsActive] = useState(true);
  const [showLoader, setShowLoader] = useState(false);
  const [showUnverifiedQr, setShowUnverifiedQr] = useState(false);

  useFocusEffect(() => {
    analytics.event('Page_ActivateQuorvel');
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: 'Page_ActivateQuorvel' });
    scanner.current?.reactivate();
    return () => {
      clearTimeout(leaving.current);
      setShowLoader(false);
    };
  });

  const activate = async (code: string) => {
    setShowLoader(true);
    const activation = await activatePhysicalCard(code);
    if (activation === 'DONE') {
      analytics.event('Conversion_CardActivated');
      // Who went elsewhere meanwhile finds the card active at home.
      if (navigation.isFocused())
        leaving.current = setTimeout(() => navigation.navigate('QuorvelActivated'), PAUSE_MS);
      return;
    }
    setShowLoader(false);
    if (activation === 'WRONG_CODE') {
      amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: 'Page_IncorrectQRScanned' });
      setIsActive(true);
      setShowUnverifiedQr(true);
    }
  };

  const onRead = (text: string) => {
    EventLogger.actionEvent({ action: 'BAR_CODE_READ', pageName, type: 'QR_CODE' });
    if (!isActive || showUnverifiedQr) return;
    setIsActive(false);
    const code = text.trim();
    if (code) activate(code);
    else toast.show('Unable to read QR Code', 'long');
  };

  const scanAgain = () => {
    setShowUnverifiedQr(false);
    scanner.current?.reactivate();
  };

  const goHome = () => {
    navigation.navigate('DashBoardHome');
    return true;
  };

  return (
    <Screen navigation={navigation} onBackPress={goHome}>
      <QrCodeScanCardActivate
        ref={scanner}
        onRead={onRead}
        showMarker={!showUnverifiedQr}
        notice={isActive || showLoader ? undefined : SCAN_LATER}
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
