import { type ComponentType, lazy, type Ref } from 'react';

export interface Picture {
  /** To show it. */
  uri: string;
  /** To send it: a JPEG. */
  base64: string;
}

export interface PictureWish {
  /** The picture gets no larger than this, and keeps its shape. */
  width: number;
  height: number;
  /** Of the JPEG, from 0 to 1. */
  quality?: number;
  mirrored?: boolean;
  /** What the sent picture's EXIF record says of how it is turned. It stands upright whatever this says. */
  orientation?: number;
}

export interface CameraHandle {
  /** Rejects when nothing could be taken; the camera stays usable. */
  take(wish: PictureWish): Promise<Picture>;
}

export interface CameraProps {
  ref?: Ref<CameraHandle>;
  side: 'front' | 'back';
  /** For the moment of the picture. */
  flash?: boolean;
  /** A light that stays on. */
  torch?: boolean;
  /** The picture is taken; it still has to be written. */
  onTaken?: () => void;
  /** The text of a QR code before the camera, again and again while it is there. */
  onCode?: (text: string) => void;
  /** The camera can't be shown. */
  onFailure?: () => void;
}

export interface Camera {
  /** Fills its parent. The permission is asked for before. */
  View: ComponentType<CameraProps>;
}

export const camera: Camera = { View: lazy(() => import('./CameraView')) };
