import { useIsFocused } from '@react-navigation/native';
import { type Ref, Suspense, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCameraAccess } from '../../../core/helpers/useCameraAccess';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { camera } from '../../../platform/camera';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { TorchButton } from '../../../ui/buttons/TorchButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { ScanFrame } from '../../../ui/ScanFrame';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';

export interface ScannerHandle {
  /**
   * Lets the scanner read the next QR code immediately. Without this call, the scanner pauses for a moment after each
   * code.
   */
  reactivate(): void;
}

interface QrCodeScanCardActivateProps {
  ref?: Ref<ScannerHandle>;
  /** Called with the text of the QR code, which can be "". */
  onRead: (text: string) => void;
  showMarker: boolean;
  /** Message that explains why the scanner has stopped. */
  notice?: string;
}

/**
 * Delay before the scanner reads the next QR code, in milliseconds. Without this delay, the camera would report the
 * same code again and again.
 */
const REARM_MS = 2000;

const BROKEN = 'Your camera isn’t working. Close other apps that use the camera, then open this page again.';
const REFUSED = 'To scan the QR code, allow Quorvel to use the camera in your phone’s settings.';

/** Camera view that scans the QR code on the card's envelope. */
export function QrCodeScanCardActivate({ ref, onRead, showMarker, notice }: QrCodeScanCardActivateProps) {
  const navigation = useNavigation();
  const { bottom } = useInsets();
  /** False while another page is open. The camera is then turned off. */
  const isFocused = useIsFocused();
  // Asks for the camera permission here too, because links skip the page that normally asks for it.
  const { access } = useCameraAccess();
  const [flashOn, setFlashOn] = useState(false);
  const [isBroken, setIsBroken] = useState(false);
  const rearming = useRef<ReturnType<typeof setTimeout>>(undefined);

  const reactivate = () => {
    clearTimeout(rearming.current);
    rearming.current = undefined;
  };
  useImperativeHandle(ref, () => ({ reactivate }));
  useEffect(() => () => clearTimeout(rearming.current), []);

  const read = (text: string) => {
    if (rearming.current !== undefined) return;
    rearming.current = setTimeout(reactivate, REARM_MS);
    onRead(text);
  };

  const isRefused = access === 'denied' || access === 'blocked';
  const hindrance = isRefused ? REFUSED : isBroken ? BROKEN : notice;
  return (
    <View style={styles.page}>
      <CommonHeader text="Scan QR" onBackPress={navigation.goBack} />
      <View style={styles.view}>
        <Suspense>
          {isFocused && access !== null && !isRefused && (
            <camera.View side="back" torch={flashOn} onCode={read} onFailure={() => setIsBroken(true)} />
          )}
        </Suspense>
        {hindrance ? (
          <View style={styles.notice}>
            <AnnouncedText color="white" style={styles.noticeText}>
              {hindrance}
            </AnnouncedText>
          </View>
        ) : (
          showMarker && (
            <View style={styles.marker} pointerEvents="box-none">
              <ScanFrame size={SCREEN_WIDTH * 0.62} />
              <TorchButton isOn={flashOn} onChange={setFlashOn} />
            </View>
          )
        )}
      </View>
      <View style={[styles.footer, { paddingBottom: DIMENSIONS.SPACING.l + bottom }]}>
        <VynText size="s" fontStyle="semiBold" style={styles.instruction}>
          {'Please scan QR code sent\n to you in your card kit.'}
        </VynText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  view: { flex: 1, backgroundColor: THEME.bg_black, overflow: 'hidden' },
  marker: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.l,
  },
  notice: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#000000E6',
  },
  noticeText: { width: '75%', lineHeight: 21 },
  footer: { alignItems: 'center', paddingTop: DIMENSIONS.SPACING.l, backgroundColor: THEME.bg_white },
  instruction: { width: '65%', lineHeight: 22 },
});
