/*
 * Runs the camera while the page has focus and passes the first code it reads to `check` from
 * `usePayeeCheck`. That hook receives `navigation` and reports back through `isChecking` and
 * `hindrance`. `hasRead` locks the reader after a scan, and it must be released by `rearm` before
 * another code is accepted. Customers without a readable code can go on to `GetUPIId` or pick a
 * recent payee.
 */
import { useIsFocused } from '@react-navigation/native';
import { Suspense, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { camera } from '../../../platform/camera';
import { vibration } from '../../../platform/vibration';
import { QuorvelLogo } from '../../../ui/branding/QuorvelLogo';
import { TorchButton } from '../../../ui/buttons/TorchButton';
import { tinted, VynButton, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { BackArrow } from '../../../ui/headers/BackArrow';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { ScanFrame } from '../../../ui/ScanFrame';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { HindranceSheet } from './HindranceSheet';
import { RecentMerchants } from './RecentMerchants';
import { usePayeeCheck } from './usePayeeCheck';

/** Scans a QR code and opens the page to pay the owner of the code. */
export default function QRCodeScan() {
  const navigation = useNavigation();
  const { isChecking, hindrance, check, close } = usePayeeCheck(navigation);
  /** False while another page is open above this page. The camera is then off. */
  const isFocused = useIsFocused();
  // Lives in the page rather than in the camera view, so the choice outlasts the camera being
  // unmounted when the page loses focus.
  const [flashOn, setFlashOn] = useState(false);
  // Nothing on this page sets it back to false, so the notice stays until the page is opened anew,
  // as its text tells the customer.
  const [isBroken, setIsBroken] = useState(false);
  /**
   * True after a QR code was scanned. Further scans are then ignored, because the camera reports a visible code again
   * and again.
   */
  const hasRead = useRef(false);
  const rearm = () => {
    hasRead.current = false;
  };
  // A scan that led to another page leaves `hasRead` true. Without this, the camera would ignore
  // all codes after the customer comes back.
  useFocusEffect(rearm);

  // The flag is a ref because it must change at once: a state would only be seen after the next
  // render, and a second report could start a second check. If the same code is reported three
  // times, the phone vibrates once and `check` runs once.
  const read = (qrData: string) => {
    if (hasRead.current) return;
    hasRead.current = true;
    vibration.vibrate(100);
    check({ qrData });
  };
  // Closing the sheet doesn't change the focus of the page, so the focus effect doesn't run and
  // the reader has to be released here.
  const closeAndRearm = () => {
    close();
    rearm();
  };
  return (
    <Screen navigation={navigation} statusBgColor="white" barStyle="dark-content" hasSafeArea>
      <View style={styles.bar}>
        <QuorvelLogo brandLogoSize={{ width: 84, height: 48 }} />
        <BackArrow
          icon="arrow-back"
          color={THEME.text_black}
          onPress={navigation.goBack}
          style={styles.back}
        />
      </View>
      <View style={styles.view}>
        <Suspense>
          {isFocused && (
            <camera.View side="back" torch={flashOn} onCode={read} onFailure={() => setIsBroken(true)} />
          )}
        </Suspense>
        <View style={styles.over} pointerEvents="box-none">
          <PageTitle size="r" fontStyle="bold" color="white">
            Scan any QR code
          </PageTitle>
          {isBroken && (
            <VynText color="white" style={styles.notice}>
              We couldn’t open your camera. Close other apps that use it, then open this page again.
            </VynText>
          )}
          {isChecking && <LoaderAnimation width={88} height={88} />}
          {!isBroken && !isChecking && !hindrance && <ScanFrame size={SCREEN_WIDTH * 0.62} />}
          <VynButton
            text="Enter UPI ID"
            {...tinted}
            width={VynButtonWidthSize.MEDIUM}
            onPress={() => navigation.navigate('GetUPIId')}
          />
        </View>
      </View>
      <View style={styles.footer}>
        <RecentMerchants most={3} />
        <TorchButton isOn={flashOn} onChange={setFlashOn} />
      </View>
      <HindranceSheet hindrance={hindrance} onClose={closeAndRearm} />
    </Screen>
  );
}

/**
 * `back` is positioned absolutely so that the logo stays centred in the bar. Its `left` matches
 * the edge of a centred container: a screen of 400 and a container of 360 would give 20. `over`
 * lies on top of the camera picture and centres the title, the frame and the button.
 */
const styles = StyleSheet.create({
  bar: { alignItems: 'center', paddingVertical: DIMENSIONS.SPACING.r },
  back: {
    position: 'absolute',
    top: DIMENSIONS.SPACING.r,
    left: (SCREEN_WIDTH - DIMENSIONS.CONTAINER_WIDTH) / 2,
  },
  view: { flex: 1, backgroundColor: THEME.bg_black, overflow: 'hidden' },
  over: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.l,
  },
  notice: { width: '75%', lineHeight: 21 },
  footer: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: DIMENSIONS.SPACING.r,
    backgroundColor: THEME.bg_white,
  },
});
