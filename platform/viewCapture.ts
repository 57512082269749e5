import type { RefObject } from 'react';
import type { View } from 'react-native';

export interface ViewCapture {
  /** Saves a screenshot of a view as a PNG file and returns the file's URI. Rejects if the view isn't on the screen. */
  capture(view: RefObject<View | null>, fileName: string): Promise<string>;
}

export const viewCapture: ViewCapture = {
  async capture(view, fileName) {
    const { captureRef } = await import('react-native-view-shot');
    const file = await captureRef(view, { format: 'png', result: 'tmpfile', fileName });
    // iPhones return a path without "file://".
    return file.startsWith('/') ? `file://${file}` : file;
  },
};
