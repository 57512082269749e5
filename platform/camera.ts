import { type ComponentType, lazy, type Ref } from 'react';

export interface Picture {
  /** URI to show the picture in the app. */
  uri: string;
  /** Picture to send to the backend: a JPEG in Base64. */
  base64: string;
}

export interface PictureWish {
  /** Maximum size in pixels. Larger pictures are scaled down and keep their proportions. */
  width: number;
  height: number;
  /** JPEG quality from 0 to 1. */
  quality?: number;
  mirrored?: boolean;
  /** EXIF orientation to write into `base64`. This value only changes the metadata and doesn't rotate the picture. */
  orientation?: number;
}

export interface CameraHandle {
  /** Takes a picture. If that fails, the promise rejects and the camera can still be used. */
  take(wish: PictureWish): Promise<Picture>;
}

export interface CameraProps {
  ref?: Ref<CameraHandle>;
  side: 'front' | 'back';
  flash?: boolean;
  /** True if the light stays on while the camera is open. */
  torch?: boolean;
  /** Called when the picture is taken, before the file is ready. */
  onTaken?: () => void;
  /** Called with the text of a QR code, repeatedly while the camera sees the code. */
  onCode?: (text: string) => void;
  /** Called if the camera can't be shown. */
  onFailure?: () => void;
}

export interface Camera {
  /** Shows the camera in the whole parent view. Request the camera permission before you render this component. */
  View: ComponentType<CameraProps>;
}

export const camera: Camera = { View: lazy(() => import('./CameraView')) };
