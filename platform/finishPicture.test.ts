/*
 * Checks that `finishPicture` leaves no temporary photo behind, whether it resolves or rejects.
 * The mocked image library and file system share `mockFiles`: saving adds a name and deleting
 * removes it. Each case sets `mockSaved` first, which decides how saving ends.
 */
import { finishPicture } from './finishPicture';

/** Names of the files that exist on the phone. */
const mockFiles = new Set<string>();
let mockSaved: { fails?: boolean; base64?: string } = {};

jest.mock('expo-file-system', () => ({
  File: function File(name: string) {
    return {
      delete() {
        if (!mockFiles.delete(name)) throw new Error('There is no such file');
      },
    };
  },
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg' },
  ImageManipulator: {
    manipulate: () => ({
      resize() {},
      flip() {},
      renderAsync: async () => ({
        async saveAsync() {
          // Throws before the second file is added, so only the camera's file is left to delete.
          if (mockSaved.fails) throw new Error('No room');
          mockFiles.add('file:///cache/ImageManipulator/2.jpg');
          return { uri: 'file:///cache/ImageManipulator/2.jpg', base64: mockSaved.base64 };
        },
      }),
    }),
  },
}));

test.each([
  ['was scaled', { base64: '/9j/2gA=' }, true],
  ['couldn’t be written', { fails: true }, false],
  ['turned out invalid', { base64: '%' }, false],
])(
  'the temporary file of a photo from the camera is deleted after the photo %s',
  async (_, saved, isTaken) => {
    mockSaved = saved;
    mockFiles.add('file:///cache/Camera/1.jpg').add('file:///documents/images/card.png');
    const taken = { uri: 'file:///cache/Camera/1.jpg', width: 100, height: 100 };
    const finished = finishPicture(taken, { width: 50, height: 50, orientation: 1 });
    // Waiting for the outcome, even a rejection, ensures that the deletion has ended before the
    // files are compared. The remaining card image proves that unrelated files stay.
    expect(await finished.then(Boolean, () => false)).toBe(isTaken);
    expect([...mockFiles]).toEqual(['file:///documents/images/card.png']);
  },
);
