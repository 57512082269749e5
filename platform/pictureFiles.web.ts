import type { PictureFiles } from './pictureFiles';

/** They last as long as the page. */
const files = new Map<string, string>();

export const pictureFiles: PictureFiles = {
  find: async (name) => files.get(name) ?? null,
  async keep(name, bytes) {
    const address = URL.createObjectURL(new Blob([new Uint8Array(bytes)]));
    files.set(name, address);
    return address;
  },
};
