/*
 * Turns a pill's flags into the colours of its ground, border, text and icons, taken from the
 * current theme.
 */
import {
  Colors,
  duduvTheme,
  kiroTheme,
  type PillColors,
  type PillVariant,
  useCustomTheme,
} from '@/theme';

interface PillLook {
  variant: PillVariant;
  disabled?: boolean;
  /** Only these show that they are selected. */
  pressable?: boolean;
  selected?: boolean;
  duduv?: boolean;
  info?: boolean;
}

const { white, 600: n600 } = Colors.general.neutral;

export function usePillStyles({ variant, disabled, pressable, selected, duduv, info }: PillLook) {
  const { theme } = useCustomTheme();
  // Must stay below the hook, which has to run at every render.
  if (info) return { ground: n600, border: n600, text: white, icon: disabled ? undefined : white };

  const { pillTheme } = (duduv ? duduvTheme : (theme ?? kiroTheme)).colors;
  // Disabled outranks selected, and a selected pill that is not `pressable` looks merely enabled.
  const state = disabled ? 'disabled' : pressable && selected ? 'selected' : 'enabled';
  // A theme without pill colours leaves them undefined instead of failing.
  const colors: Partial<PillColors> = pillTheme?.[variant][state] ?? {};
  return {
    ground: colors.backgroundColor,
    border: colors.borderColor,
    text: colors.color ?? colors.textColor,
    // A disabled pill's icons are drawn in the icons' own grey.
    icon: disabled ? undefined : (colors.fill ?? colors.iconsColor),
  };
}
