/*
 * Shows a drawn scene instead of the camera's picture and returns that scene as a JPEG when the
 * app takes a picture. `View` picks the real or the simulated camera, and `phone.scene` decides
 * what `Lens` shows and photographs. QR codes arrive as `code` events of the phone or from the
 * text field, and both ways end in `onCode`.
 */
import { useEffect, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { type Camera, type CameraProps, camera, type PictureWish } from '../../platform/camera';
import { finishPicture } from '../../platform/finishPicture';
import { TextInput } from '../../ui/TextInput';
import { phone } from './phone';
import { onPhone } from './phoneEvents';
import { drawScene, markScene, type Scene } from './scenes';

/**
 * A copy, so that `real.View` stays the platform's camera even if the properties of `camera` are
 * replaced later. Without it, `View` could then render itself.
 */
const real = { ...camera };
const canDraw = typeof document !== 'undefined';

/** Smallest possible JPEG (one grey pixel) for unit tests, which can't draw pictures. */
const smallestJpeg =
  '/9j/4AAQSkZJRgABAQEASABIAAD/2wBDAP//////////////////////////////////////////////////////////////////////////////////////wAALCAABAAEBAREA/8QAFAABAAAAAAAAAAAAAAAAAAAACf/EABQQAQAAAAAAAAAAAAAAAAAAAAD/2gAIAQEAAD8AVN//2Q==';

/**
 * The scene's name is added to the single-pixel picture too, so `sceneIn` can recognise pictures
 * in unit tests as well.
 */
async function photograph(scene: Scene, wish: PictureWish) {
  const dot = { uri: `data:image/jpeg;base64,${smallestJpeg}`, base64: smallestJpeg };
  const picture = canDraw ? await finishPicture(drawScene(scene), wish) : dot;
  return { ...picture, base64: markScene(picture.base64, scene) };
}

function Lens({ ref, side, onTaken, onCode, onFailure }: CameraProps) {
  const usual = onCode ? 'kit' : sceneOf[side];
  // A function, so that `take` reads the scene when the picture is taken and not when the
  // component was last rendered. Without a scene, `side: 'back'` shows "panCard", but a camera
  // with `onCode` shows "kit" on either side.
  const seen = () => (phone.scene === 'real' || !phone.scene ? usual : phone.scene);
  const [code, setCode] = useState('');
  useImperativeHandle(ref, () => ({
    async take(wish) {
      // Null simulates a broken camera. It throws before `onTaken`, so the app isn't told that a
      // picture was taken.
      if (phone.scene === null) throw new Error('The camera took nothing');
      onTaken?.();
      return photograph(seen(), wish);
    },
  }));
  useEffect(() => {
    if (phone.scene === null) onFailure?.();
  }, [onFailure]);
  // The effect returns the function that unsubscribes from `onPhone`. Without it, an old `onCode`
  // would still get codes after a change or after the camera has closed.
  useEffect(() => onCode && onPhone('code', onCode), [onCode]);
  return (
    <>
      <Image source={{ uri: drawScene(seen()).uri }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      {onCode && (
        <TextInput
          accessibilityLabel="Or type the code here"
          placeholder="Or type the code here"
          value={code}
          onChangeText={setCode}
          onSubmitEditing={() => onCode(code)}
          style={styles.code}
        />
      )}
    </>
  );
}

const sceneOf = { front: 'face', back: 'panCard' } as const;

/**
 * On real devices, the device's own camera is used. In browsers, the camera is simulated, except with
 * `?phone={"scene":"real"}` in the URL.
 */
function View(props: CameraProps) {
  // No `document` outside unit tests means a real device.
  const hasOwn = !canDraw && process.env.NODE_ENV !== 'test';
  return hasOwn || phone.scene === 'real' ? <real.View {...props} /> : <Lens {...props} />;
}

export const simulatedCamera: Camera = { View };

const styles = StyleSheet.create({
  code: { position: 'absolute', top: 8, left: 60, right: 60, padding: 8, backgroundColor: '#FFFFFFCC' },
});
