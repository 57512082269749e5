/** Pictures that the app stores on the phone and shares with other apps. */
export interface PictureFiles {
  /** Returns the URI of a stored picture, or null if there is none with this name. */
  find(name: string): Promise<string | null>;
  /** Stores a picture and returns its URI. If this fails, no incomplete file is left. */
  keep(name: string, bytes: Uint8Array): Promise<string>;
}

async function folder() {
  const { Directory, File, Paths } = await import('expo-file-system');
  const images = new Directory(Paths.document, 'images');
  return { images, fileNamed: (name: string) => new File(images, name) };
}

export const pictureFiles: PictureFiles = {
  async find(name) {
    const file = (await folder()).fileNamed(name);
    return file.exists ? file.uri : null;
  },
  async keep(name, bytes) {
    const { images, fileNamed } = await folder();
    images.create({ intermediates: true, idempotent: true });
    const [file, unfinished] = [fileNamed(name), fileNamed(`${name}.part`)];
    unfinished.write(bytes);
    await unfinished.move(file, { overwrite: true });
    return file.uri;
  },
};
