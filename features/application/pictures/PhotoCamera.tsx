import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { type CameraHandle, camera, type Picture, type PictureWish } from '../../../platform/camera';
import { toast } from '../../../platform/toast';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';

interface PhotoCameraProps {
  side: 'front' | 'back';
  flash?: boolean;
  wish: PictureWish;
  title: string;
  hint: string;
  /** Width of the frame divided by its height. */
  frameRatio: number;
  isRound?: boolean;
  /** Called when the photo is taken, before its data is available. */
  onTaken: () => void;
  onPicture: (picture: Picture) => void;
  onFailure: () => void;
  /** Content beside the shutter button. */
  children?: ReactNode;
}

/** Full-screen camera with a shutter button, and a frame that shows where to hold the face or the PAN card. */
export function PhotoCamera({
  side,
  flash,
  wish,
  title,
  hint,
  frameRatio,
  isRound = false,
  onTaken,
  onPicture,
  onFailure,
  children,
}: PhotoCameraProps) {
  const { bottom } = useInsets();
  const handle = useRef<CameraHandle>(null);
  const isTaking = useRef(false);
  const [isBroken, setIsBroken] = useState(false);
  // Opens the camera again when the customer returns to the app, because another app may have used the camera before.
  useOnForeground(() => setIsBroken(false));

  const takePhoto = async () => {
    if (isTaking.current || !handle.current) return;
    isTaking.current = true;
    try {
      onPicture(await handle.current.take(wish));
    } catch (error) {
      sendErrorToFirebase(`Error in takePhoto in PhotoCamera ${error}`);
      toast.show('Please try again.');
      onFailure();
    }
    isTaking.current = false;
  };

  return (
    <View style={styles.page}>
      {/* Stops the camera while another page is open above this one. */}
      {useIsFocused() && !isBroken && (
        <camera.View
          ref={handle}
          side={side}
          flash={flash}
          onTaken={onTaken}
          onFailure={() => setIsBroken(true)}
        />
      )}
      <View style={styles.band}>
        <VynText size="r" fontStyle="bold" color="white" accessibilityRole="header">
          {title}
        </VynText>
      </View>
      <View style={[styles.frame, { aspectRatio: frameRatio }, isRound && styles.round]} />
      <View style={[styles.band, styles.footer, { paddingBottom: DIMENSIONS.SPACING.l + bottom }]}>
        <VynText color="white" style={styles.hint}>
          {isBroken ? 'We couldn’t open the camera. Please close other apps that use the camera.' : hint}
        </VynText>
        <View style={styles.controls}>
          <Touchable label="Take picture" disabled={isBroken} onPress={takePhoto} style={styles.shutter}>
            <View style={[styles.disc, isBroken && styles.off]} />
          </Touchable>
          {children}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    // On tablets, the app is a narrow column. Without this limit, the photo would be so high that the PAN card would be
    // tiny in it. Phones are never that high, so the camera fills their screen.
    maxHeight: SCREEN_WIDTH * 2.8,
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: THEME.bg_black,
  },
  band: {
    width: SCREEN_WIDTH,
    alignItems: 'center',
    paddingVertical: DIMENSIONS.SPACING.r,
    backgroundColor: `${THEME.bg_black}99`,
  },
  footer: { gap: DIMENSIONS.SPACING.r },
  hint: { width: SCREEN_WIDTH * 0.85 },
  frame: {
    flexShrink: 1,
    width: SCREEN_WIDTH * 0.85,
    borderWidth: 3,
    borderColor: THEME.bg_white,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
  },
  round: { width: SCREEN_WIDTH * 0.72, borderRadius: SCREEN_WIDTH },
  controls: { width: SCREEN_WIDTH, alignItems: 'center', justifyContent: 'center' },
  shutter: {
    width: 72,
    height: 72,
    borderRadius: 36,
    borderWidth: 4,
    borderColor: THEME.bg_white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { width: 56, height: 56, borderRadius: 28, backgroundColor: THEME.bg_white },
  off: { opacity: 0.4 },
});
