/*
 * Reads a QR code with the camera and hands its content to `check`, which comes from
 * `usePayeeCheck` along with the progress and the hindrance shown here. One code is handled at a
 * time: the first report locks the reader, and it is unlocked when the page gains focus or the
 * hindrance sheet is closed. Over the camera lies a layer with either a notice, a loader or the
 * frame to aim with.
 */
import { Suspense, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { camera } from '../../../platform/camera';
import { vibration } from '../../../platform/vibration';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Icon } from '../../../ui/icons/Icon';
import { ScanFrame } from '../../../ui/ScanFrame';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { HindranceSheet } from './HindranceSheet';
import { RecentMerchants } from './RecentMerchants';
import { usePayeeCheck } from './usePayeeCheck';

/** Pays whoever the code before the camera belongs to. */
export default function QRCodeScan() {
  const navigation = useNavigation();
  const { isChecking, hindrance, check, close } = usePayeeCheck(navigation);
  const [flashOn, setFlashOn] = useState(false);
  // Nothing sets this back to false, so the notice stays until the page is opened anew, as its
  // text says.
  const [isBroken, setIsBroken] = useState(false);
  /** The camera goes on reporting a code as long as it sees it. */
  const hasRead = useRef(false);
  // The braces matter: an effect may only return a clean-up function or nothing, and the bare
  // assignment would return false.
  const rearm = () => {
    hasRead.current = false;
  };
  // Makes the reader work again when the customer comes back from another page, because the page
  // may have stayed mounted with `hasRead` still true.
  useFocusEffect(rearm);

  // The lock is a ref, because it must hold at once. A state would only change with the next
  // render, and a second report before that would vibrate and start the check again.
  const read = (qrData: string) => {
    if (hasRead.current) return;
    hasRead.current = true;
    vibration.vibrate(100);
    check({ qrData });
  };
  // The page keeps its focus under the sheet, so the focus effect doesn't run when the sheet
  // closes. Without unlocking here, the camera would ignore each further code. Unlocking earlier
  // would let the same code, still in view, start another check behind the sheet.
  const closeAndRearm = () => {
    close();
    rearm();
  };
  // The camera is loaded lazily under `Suspense` without a fallback, so the black background shows
  // until it is ready. The layer above it lets touches through. The frame gives way to the notice,
  // the loader and the sheet, so that it only invites a scan when one can be read.
  return (
    <Screen navigation={navigation} statusBgColor="white" barStyle="dark-content" hasSafeArea>
      <CommonHeader text="Scan any QR" onBackPress={navigation.goBack} />
      <View style={styles.view}>
        <Suspense>
          <camera.View side="back" torch={flashOn} onCode={read} onFailure={() => setIsBroken(true)} />
        </Suspense>
        <View style={styles.over} pointerEvents="none">
          {isBroken && (
            <VynText color="white" style={styles.notice}>
              The camera doesn’t work. Close other apps that use it, then open this page again.
            </VynText>
          )}
          {isChecking && <LoaderAnimation width={88} height={88} />}
          {!isBroken && !isChecking && !hindrance && <ScanFrame size={SCREEN_WIDTH * 0.62} />}
        </View>
      </View>
      <View style={styles.foot}>
        <RecentMerchants most={3} />
        <Touchable
          label="Torch"
          role="switch"
          state={{ checked: flashOn }}
          onPress={() => setFlashOn(!flashOn)}
          style={[styles.torch, flashOn && styles.torchOn]}
        >
          <Icon name="flash-on" />
        </Touchable>
      </View>
      <HindranceSheet hindrance={hindrance} onClose={closeAndRearm} />
    </Screen>
  );
}

/**
 * `over` fills `view` without taking part in its layout, so the notice, the loader and the frame
 * are centred on the camera picture and don't shift it.
 */
const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: THEME.bg_black, overflow: 'hidden' },
  over: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  notice: { width: '75%', lineHeight: 21 },
  foot: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    paddingVertical: DIMENSIONS.SPACING.r,
    backgroundColor: THEME.bg_white,
  },
  torch: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.featured_card_bg,
  },
  torchOn: { backgroundColor: THEME.rewards_yellow },
});
