import { Alert } from 'react-native';

export interface AlertText {
  title: string;
  message?: string;
  /** The system's own word for "OK" when absent. */
  button?: string;
}

/** The system's own dialog, with one button that closes it. For news that no screen is there to tell. */
export const showAlert = ({ title, message, button }: AlertText) =>
  Alert.alert(title, message, button ? [{ text: button }] : undefined);
