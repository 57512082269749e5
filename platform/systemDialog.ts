import { Alert } from 'react-native';

export interface SystemDialog {
  /** Shows a text in a dialog with an OK button. */
  tell(text: string): void;
}

export const systemDialog: SystemDialog = { tell: (text) => Alert.alert('', text, [{ text: 'OK' }]) };
