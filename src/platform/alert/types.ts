export interface AlertButton {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
}

export interface AlertContent {
  title: string;
  message: string;
  buttons: AlertButton[];
}

/** The system's own alert. It closes with a press of one of its buttons. */
export type ShowAlert = (content: AlertContent) => void;
