export interface Push {
  /** Whether notifications may be shown, after asking where that is still open. */
  requestPermission: () => Promise<boolean>;
  enable: () => void;
  disable: () => Promise<void>;
  /**
   * The data of the notification that launched the app, if one did. On Android the push service's
   * SDK follows the links of its own messages, which arrive as any link does.
   */
  launchingData: () => Promise<Record<string, unknown> | undefined>;
  contactKey: () => Promise<string | null>;
  setContactKey: (key: string) => void;
}
