/*
 * Tests when the shutter works, with the camera and image libraries replaced by mocks. MockCamera
 * never reports by itself that it is ready: a test does this by calling `mockOpenCamera`.
 * `mockTake` then tells whether a picture was requested, and `mockResize` tells its final size.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type Ref, useImperativeHandle } from 'react';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import { phone, signInAs } from '../../../sandbox/testing';
import { renderScreen } from '../../../ui/testing/renderScreen';
import DocumentScan from './DocumentScan';

interface LibraryProps {
  ref: Ref<object>;
  onCameraReady: () => void;
}

let mockOpenCamera = () => {};
const mockTake = jest.fn(async () => ({ uri: 'data:,', width: 3024, height: 4032 }));
const mockResize = jest.fn();
function MockCamera({ ref, onCameraReady }: LibraryProps) {
  // Keeps the callback of the latest render, so a test doesn't call an outdated one.
  mockOpenCamera = onCameraReady;
  useImperativeHandle(ref, () => ({ takePictureAsync: mockTake }));
  return null;
}
// Jest moves these calls above the imports, and lets their factories use only outer variables
// whose names start with "mock", in upper or lower case.
jest.mock('expo-camera', () => ({ CameraView: MockCamera }));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate: () => ({
      resize: mockResize,
      renderAsync: async () => ({ saveAsync: async () => ({ uri: 'data:,', base64: '/9j/2gA=' }) }),
    }),
  },
}));

const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
const pressShutter = async () => fireEvent.press(await screen.findByRole('button', { name: 'Take picture' }));

beforeEach(async () => {
  jest.clearAllMocks();
  await signInAs('suhana');
  phone.scene = 'real';
});

test('the camera for the PAN card takes no picture until it is ready', async () => {
  renderScreen(DocumentScan);
  await pressShutter();
  await waitFor(() => expect(show).toHaveBeenLastCalledWith('Please try again.'));
  expect(mockTake).not.toHaveBeenCalled();

  act(mockOpenCamera);
  await pressShutter();
  // The photo of 3024 x 4032 is scaled to the width of 500: 4032 * 500 / 3024 = 666.7, rounded to
  // 667. The maximum height of 1500 isn't reached.
  await waitFor(() => expect(mockResize).toHaveBeenCalledWith({ width: 500, height: 667 }));
});

test('after returning to the app on an iPhone, the customer can take a picture only when the camera has restarted', async () => {
  os.name = 'ios';
  renderScreen(DocumentScan);
  await screen.findByRole('button', { name: 'Take picture' });
  act(mockOpenCamera);
  await act(async () => {
    await phone.send('appState', 'background');
    await phone.send('appState', 'active');
  });
  await pressShutter();
  await waitFor(() => expect(show).toHaveBeenLastCalledWith('Please try again.'));
  expect(mockTake).not.toHaveBeenCalled();

  // `mockOpenCamera` isn't called again, so this wait alone has to make the shutter work.
  await act(() => new Promise((resolve) => setTimeout(resolve, 1100)));
  await pressShutter();
  await waitFor(() => expect(mockTake).toHaveBeenCalled());
});
