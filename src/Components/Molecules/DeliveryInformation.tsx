/*
 * Draws a grey block about an order's place: a pill with the heading, a title that may be edited,
 * a description with an optional phone and link, and an optional footer under a line. It holds no
 * state; each optional part shows when its text or icon name is given, and presses go straight to
 * the parent's callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { BorderRadius, Colors, Spacer } from '@/theme';

const { neutral } = Colors.general;

interface DeliveryInformationProps {
  icon: string;
  title: string;
  body: {
    /**
     * Stands above the title, in the same size and weight.
     */
    subtitle?: string;
    iconLeft?: string;
    title: string;
    iconRight?: string;
    /**
     * Called by the right-hand icon, which is read out as "Modificar". It has no effect without
     * iconRight, since no icon is drawn then.
     */
    onPressIconRight?: () => void;
    /**
     * Does more than add an icon: it also makes the description and phone larger and darker.
     */
    iconDesc?: string;
    description: string;
    /**
     * Limits the description only; the phone below it is a text of its own and is not cut with it.
     */
    nOfLinesDesc?: number;
    phone?: string;
    textLink?: string;
    /**
     * Needs textLink, which is both the label and the condition for drawing the link.
     */
    onPressLink?: () => void;
  };
  /**
   * The title and subtitle share a row, and the note goes beneath it in italics. An empty note is
   * left out.
   */
  footer?: { icon: string; title: string; subtitle: string; note?: string };
}

/** Where an order goes, or where it is picked up. */
export function DeliveryInformation({ icon, title, body, footer }: DeliveryInformationProps) {
  // One choice for the description, the phone and the footer's note, though the note takes only
  // the colour. With iconDesc they get size "m" in neutral[600], without it "s" in neutral[500].
  const details = body.iconDesc
    ? ({ size: 'm', color: neutral[600] } as const)
    : ({ size: 's', color: neutral[500] } as const);

  return (
    <View style={styles.block}>
      <View style={styles.pill}>
        <Icon iconName={icon} fill={neutral[600]} />
        <Text.Body size="l" strong style={styles.shrink}>
          {title}
        </Text.Body>
      </View>

      <View style={styles.head}>
        <View style={styles.fill}>
          {!!body.subtitle && (
            <Text.Body size="m" strong numberOfLines={1}>
              {body.subtitle}
            </Text.Body>
          )}
          <View style={styles.row}>
            {!!body.iconLeft && <Icon iconName={body.iconLeft} fill={neutral[600]} />}
            <Text.Body size="m" strong numberOfLines={1} style={styles.title}>
              {body.title}
            </Text.Body>
          </View>
        </View>
        {!!body.iconRight && (
          <Icon
            iconName={body.iconRight}
            fill={neutral[600]}
            accessibilityLabel="Modificar"
            onPress={body.onPressIconRight}
          />
        )}
      </View>

      <View style={styles.description}>
        {!!body.iconDesc && (
          <Icon iconName={body.iconDesc} width={18} height={18} fill={neutral[500]} />
        )}
        <View style={styles.fill}>
          <Text.Body {...details} numberOfLines={body.nOfLinesDesc}>
            {body.description}
          </Text.Body>
          {!!body.phone && <Text.Body {...details}>{body.phone}</Text.Body>}
        </View>
      </View>

      {!!body.textLink && (
        <View style={styles.link}>
          <Link label={body.textLink} rightIcon="chevron-right" onPress={body.onPressLink} />
        </View>
      )}

      {footer && (
        <View style={styles.footer}>
          <View style={[styles.row, styles.shrink]}>
            <Icon iconName={footer.icon} width={18} height={18} fill={neutral[600]} />
            <Text.Body size="m" style={styles.shrink}>
              {footer.title}
            </Text.Body>
          </View>
          <Text.Body size="m" strong style={styles.whole}>
            {footer.subtitle}
          </Text.Body>
        </View>
      )}
      {!!footer?.note && (
        <Text.Body size="s" color={details.color} style={styles.note}>
          {footer.note}
        </Text.Body>
      )}
    </View>
  );
}

/**
 * In the footer the title may shrink and wrap while the subtitle keeps its full width, so a long
 * title gives way first. The text column beside an icon fills what is left of its row, which
 * pushes the edit icon to the far end.
 */
const styles = StyleSheet.create({
  block: {
    padding: Spacer.spacer16,
    borderRadius: BorderRadius.border8,
    backgroundColor: neutral[200],
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: Spacer.spacer8,
    paddingVertical: Spacer.spacer8,
    paddingHorizontal: Spacer.spacer16,
    borderRadius: BorderRadius.border24,
    backgroundColor: neutral[100],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer4 },
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
  whole: { flexShrink: 0 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: Spacer.spacer16,
  },
  title: { maxWidth: '82%' },
  description: { flexDirection: 'row', gap: Spacer.spacer4, marginTop: Spacer.spacer4 },
  link: { alignItems: 'flex-start', marginTop: Spacer.spacer12 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacer.spacer8,
    marginTop: Spacer.spacer12,
    paddingTop: Spacer.spacer12,
    borderTopWidth: 2,
    borderTopColor: neutral[400],
  },
  note: { marginTop: Spacer.spacer8, fontStyle: 'italic' },
});
