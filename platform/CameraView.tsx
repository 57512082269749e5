import { CameraView as LibraryView } from 'expo-camera';
import { modelId } from 'expo-device';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { CameraProps } from './camera';
import { finishPicture } from './finishPicture';
import { onForeground } from './onForeground';
import { os } from './os';
import { PlatformError } from './PlatformError';

/** Time that an iPhone's camera needs to restart after the app returns from the background, in milliseconds. */
const RESTART_MS = 1000;

/**
 * True for the iPhone 13 Pro ("iPhone14,2") and newer models. Their main lens can't focus on a card or QR code that is
 * nearer than 15 to 20 cm.
 */
const isBlurredFromNear = Number(/^iPhone(\d+),/.exec(modelId ?? '')?.[1]) >= 14;
/**
 * Zoom that shows QR codes almost twice as large, so that customers hold the phone farther away and the lens can focus.
 */
const NEAR_ZOOM = 0.12;

export default function CameraView({ ref, side, flash, torch, onTaken, onCode, onFailure }: CameraProps) {
  const library = useRef<LibraryView>(null);
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    // When the app returns from the background, iOS restarts the camera but doesn't call `onCameraReady` again.
    if (os.name !== 'ios') return;
    let restart: ReturnType<typeof setTimeout>;
    const stop = onForeground(() => {
      setIsReady(false);
      clearTimeout(restart);
      restart = setTimeout(() => setIsReady(true), RESTART_MS);
    });
    return () => {
      stop();
      clearTimeout(restart);
    };
  }, []);

  useImperativeHandle(ref, () => ({
    async take(wish) {
      // Before the camera is open, `takePictureAsync` never settles on Android and can crash an iPhone.
      if (!library.current || !isReady) throw new PlatformError('closed', 'The camera is closed');
      const taken = await library.current.takePictureAsync();
      onTaken?.();
      return finishPicture(taken, wish);
    },
  }));
  return (
    <LibraryView
      ref={library}
      facing={side}
      flash={flash ? 'on' : 'off'}
      enableTorch={torch}
      // Sets the zoom only when the camera is ready, because the start of the camera resets the zoom.
      zoom={side === 'back' && isBlurredFromNear && isReady ? NEAR_ZOOM : undefined}
      mute
      barcodeScannerSettings={onCode && { barcodeTypes: ['qr'] }}
      onBarcodeScanned={onCode && (({ data }) => onCode(data))}
      onCameraReady={() => setIsReady(true)}
      onMountError={onFailure}
      style={StyleSheet.absoluteFill}
    />
  );
}
