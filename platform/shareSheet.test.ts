/*
 * Checks which way `shareSheet.open` takes on each system: the simulated `RNShare` module on
 * Android, or React Native's `Share`. `shareOn` returns what `Share` got, and the two mocks record
 * the copied file and the native call.
 */
import { Platform, Share } from 'react-native';
import type { ShareContent, shareSheet } from './shareSheet';

const mockOpen = jest.fn();
const mockCopy = jest.fn();
jest.mock('./optionalNativeModule', () => ({
  optionalNativeModule: (name: string) => (name === 'RNShare' ? { open: mockOpen } : null),
}));
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  File: class {
    uri: string;
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
    get name() {
      return this.uri.split('/').at(-1);
    }
    copy = ({ uri }: { uri: string }) => mockCopy(this.uri, uri);
  },
}));

/**
 * Shares with the real share sheet instead of the simulated one, and returns the content that React Native's `Share`
 * got.
 */
async function shareOn(system: 'android' | 'ios', content: ShareContent) {
  let own: typeof shareSheet | undefined;
  jest.isolateModules(() => {
    own = require('./shareSheet').shareSheet;
  });
  jest.replaceProperty(Platform, 'OS', system);
  // The reset drops calls of earlier tests, so the first recorded call belongs to this one.
  const share = jest.spyOn(Share, 'share').mockReset().mockResolvedValue({ action: 'sharedAction' });
  await own?.open(content);
  return share.mock.calls[0]?.[0];
}

const content = {
  title: 'Share via',
  message: 'Join me',
  url: 'https://invite.example.com/ASHA10',
  imageUrl: 'file:///documents/images/card.png',
};
const message = 'Join me\nhttps://invite.example.com/ASHA10';

test('on Android, the app can share a text, a link and a picture in one message', async () => {
  // Undefined means that `Share` wasn't called, so the customer doesn't see a second share sheet.
  expect(await shareOn('android', content)).toBeUndefined();
  const url = 'file:///cache/shared-card.png';
  expect(mockCopy).toHaveBeenCalledWith(content.imageUrl, url);
  expect(mockOpen).toHaveBeenCalledWith({ title: 'Share via', message, url, type: 'image/*' });
});

test('on Android, a message is shared without its picture if the phone’s storage is full', async () => {
  // The failed copy makes `sharePictureOnAndroid` return false, and `open` goes on to `Share`.
  mockCopy.mockRejectedValueOnce(new Error('No space left'));
  expect(await shareOn('android', content)).toMatchObject({ message });
});

test('on iPhones, the app can share a text, a link and a picture in one message', async () => {
  // The link moves into the message, because `url` carries the picture.
  expect(await shareOn('ios', content)).toEqual({ message, url: content.imageUrl });
});
