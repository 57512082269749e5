import type { PictureFiles } from './pictureFiles';

/** Object URL of each stored picture, by file name. The URLs are lost when the page reloads. */
const files = new Map<string, string>();

export const pictureFiles: PictureFiles = {
  find: async (name) => files.get(name) ?? null,
  async keep(name, bytes) {
    const address = URL.createObjectURL(new Blob([new Uint8Array(bytes)]));
    files.set(name, address);
    return address;
  },
};
