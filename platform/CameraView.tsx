import { CameraView as LibraryView } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { CameraProps } from './camera';
import { finishPicture } from './finishPicture';
import { PlatformError } from './PlatformError';

export default function CameraView({ ref, side, flash, torch, onTaken, onCode, onFailure }: CameraProps) {
  const library = useRef<LibraryView>(null);
  useImperativeHandle(ref, () => ({
    async take(wish) {
      if (!library.current) throw new PlatformError('closed', 'The camera is closed');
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
      mute
      barcodeScannerSettings={onCode && { barcodeTypes: ['qr'] }}
      onBarcodeScanned={onCode && (({ data }) => onCode(data))}
      onMountError={onFailure}
      style={StyleSheet.absoluteFill}
    />
  );
}
