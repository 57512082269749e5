/**
 * Copies and reads text through `expo-clipboard`, which is imported only when a method is called.
 */
export interface Clipboard {
  copy(text: string): Promise<void>;
  read(): Promise<string>;
}

const load = () => import('expo-clipboard');

export const clipboard: Clipboard = {
  copy: async (text) => {
    await (await load()).setStringAsync(text);
  },
  read: async () => (await load()).getStringAsync(),
};
