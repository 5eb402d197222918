/*
 * Draws a coloured card with an icon and, beside it, a title, a description and a link, any of
 * which may be left out. The mode picks a set of colours from one table, and the card falls back
 * on that set wherever the caller gives no colour of its own. The table also yields the type of
 * the modes, so an entry added there is at once a mode that callers may name.
 */
import { type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { type BodySize, BorderRadius, Colors, Spacer } from '@/theme';

const { success, danger, warning, info, neutral } = Colors.general;

/**
 * Text takes the icon's colour unless a third argument is given. So mode(warning[100],
 * warning[300]) writes in warning[300], while the error entry keeps danger[300] for its icon and
 * writes in danger[0].
 */
const mode = (backgroundColor: string, fillIcon: string, textColor = fillIcon) => ({
  backgroundColor,
  fillIcon,
  titleColor: textColor,
  descriptionColor: textColor,
});

export const modesMap = {
  success: mode(success[100], success[300]),
  error: mode(danger[100], danger[300], danger[0]),
  warning: mode(warning[100], warning[300]),
  info: mode(info[100], info[300]),
  generic: mode(neutral[200], neutral[600]),
};

export type AlertMode = keyof typeof modesMap;

interface AlertCardProps {
  mode: AlertMode;
  icon?: string;
  /**
   * Replaces the mode's colour for the icon alone; title and description have their own overrides.
   */
  fillIcon?: string;
  iconStyle?: StyleProp<ViewStyle>;
  title?: string;
  sizeTitle?: BodySize;
  titleColor?: string;
  /** A text, or an element that may stand inside one. */
  description?: ReactNode;
  sizeDescription?: BodySize;
  descriptionColor?: string;
  descriptionStyle?: StyleProp<TextStyle>;
  /**
   * The label of the link. Without it no link is drawn, even when handleLinkPress is given.
   */
  link?: string;
  handleLinkPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function AlertCard(props: AlertCardProps) {
  const colors = modesMap[props.mode];
  const { title, description, link } = props;

  // The double negation matters: a bare empty string before && would itself become a child of the
  // View, where React Native expects no loose text. With no text at all the whole column goes, and
  // its margin with it.
  return (
    <View
      role={props.mode === 'error' ? 'alert' : undefined}
      style={[styles.card, { backgroundColor: colors.backgroundColor }, props.containerStyle]}
      testID={props.testID}
    >
      <View style={props.iconStyle}>
        <Icon
          iconName={props.icon ?? 'info'}
          width={ICON_SIZE}
          height={ICON_SIZE}
          fill={props.fillIcon ?? colors.fillIcon}
        />
      </View>
      {(!!title || !!description || !!link) && (
        <View style={styles.texts}>
          {!!title && (
            <Text.Body
              size={props.sizeTitle ?? 'l'}
              strong
              color={props.titleColor ?? colors.titleColor}
            >
              {title}
            </Text.Body>
          )}
          {!!description && (
            <Text.Body
              size={props.sizeDescription ?? 'm'}
              color={props.descriptionColor ?? colors.descriptionColor}
              style={[styles.description, props.descriptionStyle]}
            >
              {description}
            </Text.Body>
          )}
          {!!link && <Link label={link} onPress={props.handleLinkPress} />}
        </View>
      )}
    </View>
  );
}

/**
 * Read only while a card renders, by which time the module has run to its end, so it may stand
 * below the component.
 */
const ICON_SIZE = 22;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: Spacer.spacer16,
    borderRadius: BorderRadius.border8,
  },
  texts: { flex: 1, marginLeft: Spacer.spacer12 },
  description: { paddingRight: Spacer.spacer16 },
});
