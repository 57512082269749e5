import { Alert } from 'react-native';

export interface SystemDialog {
  /** Says something that waits for an OK. */
  tell(text: string): void;
}

export const systemDialog: SystemDialog = { tell: (text) => Alert.alert('', text, [{ text: 'OK' }]) };
