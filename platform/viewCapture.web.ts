/*
 * Rejects each capture with an `unsupported` error, so callers must handle the failure.
 */
import { PlatformError } from './PlatformError';
import type { ViewCapture } from './viewCapture';

export const viewCapture: ViewCapture = {
  capture: () => Promise.reject(new PlatformError('unsupported', 'A browser can’t take a picture of a page')),
};
