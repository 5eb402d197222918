/*
 * Works out a button's colours from its mode, its colour family, whether it is inactive, and the
 * brand's theme. Each mode settles the inactive case first, in neutral greys, and then picks its
 * colours for rest and press. Nothing is stored: the result depends on the arguments alone, and
 * Button turns it into the ink of the moment.
 */
import { Colors, type ThemeColors } from '@/theme';

export type ButtonMode = 'contained' | 'containedWhite' | 'outlined' | 'text' | 'fab';

export interface ButtonLook {
  mode: ButtonMode;
  /** Neutral cross-brand colours; they win over the club's. */
  duduv?: boolean;
  velari?: boolean;
  /** Disabled or waiting. */
  inactive?: boolean;
}

interface ButtonColors {
  ground: string;
  /** Pressed colours stay as they are where none is given. */
  groundPressed?: string;
  border?: string;
  label: string;
  labelPressed?: string;
  /**
   * Where this is missing, Button gives the icon the label's colour.
   */
  icon?: string;
  iconPressed?: string;
}

const {
  black,
  white,
  transparent,
  200: n200,
  300: n300,
  400: n400,
  600: n600,
} = Colors.general.neutral;
const { blue, bluedark } = Colors.club.primary;

export function buttonColors(look: ButtonLook, theme: Readonly<ThemeColors>): ButtonColors {
  const { mode, duduv, velari, inactive } = look;
  // Takes the neutral, the brand's and the club's value, in that order. duduv is asked first: with
  // both flags set, family(black, n400, n600) is black; with velari alone it is n600, with neither
  // n400.
  const family = <T>(cross: T, brand: T, club: T) => (duduv ? cross : velari ? club : brand);

  switch (mode) {
    case 'containedWhite':
      if (inactive) return { ground: n200, label: n400 };
      return {
        ground: white,
        groundPressed: family(black, n400, n600),
        label: black,
        labelPressed: family(white, white, blue),
      };

    case 'outlined': {
      const ground = family(white, transparent, white);
      if (inactive) return { ground, groundPressed: transparent, border: n400, label: n400 };
      // Kept apart from the ink below: a duduv button in Pellini has an n600 icon, but its border
      // and label take the theme's btnPressed.
      const icon = family(n600, theme.primary, bluedark);
      // Pellini draws lines and labels in its darker green, whatever the family.
      const ink = theme.name === 'Pellini' ? (theme.btnPressed ?? icon) : icon;
      // One colour for label and icon, so the two tones that Pellini has at rest become one during
      // a press.
      const pressed = family<string>(n600, white, bluedark);
      return {
        ground,
        groundPressed: family(n300, theme.primary, blue),
        border: ink,
        label: ink,
        labelPressed: pressed,
        icon,
        iconPressed: pressed,
      };
    }

    case 'text': {
      const ground = family(white, transparent, transparent);
      if (inactive) return { ground, label: n400 };
      return {
        ground,
        label: family(n600, theme.primary, bluedark),
        labelPressed: family(black, theme.btnPressed, bluedark),
      };
    }

    // The theme alone colours a fab; duduv and velari change nothing here.
    case 'fab':
      if (inactive) return { ground: n200, label: n400 };
      return { ground: theme.primary, groundPressed: theme.btnPressed, label: white };

    // "contained" ends up here, as would a mode added without a case of its own.
    default:
      if (inactive) return { ground: n200, label: n400 };
      return {
        ground: family(n600, theme.primary, bluedark),
        groundPressed: family(black, theme.btnPressed, bluedark),
        label: white,
        labelPressed: family(white, white, blue),
      };
  }
}
