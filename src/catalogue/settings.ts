import { Colors, type Themes } from '@/theme';

/** What is on the preview and how. Plain data: a framed preview gets it as a message. */
export interface PreviewSettings {
  story: string;
  theme: string;
  background: string;
  edited: Record<string, unknown>;
}

export interface Action {
  name: string;
  details: string;
}

/** What a preview tells back. */
export interface PreviewEvents {
  onAction: (action: Action) => void;
  /** A story changed the theme by itself. */
  onTheme: (name: string) => void;
}

export const backgrounds = [
  { name: 'white', value: 'white' },
  { name: 'dorrels', value: Colors.dorrels.secondary.creamy[100] },
  { name: 'velari', value: Colors.club.neutral.gray },
] as const;

export const themeNames = [
  'Kiro',
  'Dorrels',
  'Pellini',
  'Dizerev',
  'Duduv',
] as const satisfies (keyof typeof Themes)[];
