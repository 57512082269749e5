/** Pictures that the app keeps on the phone, for other apps to read. */
export interface PictureFiles {
  /** The file of that name, or null. */
  find(name: string): Promise<string | null>;
  /** Returns the file. It is there whole or not at all. */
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
