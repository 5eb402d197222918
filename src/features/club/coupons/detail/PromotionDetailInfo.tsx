/*
 * Lists a coupon's date, minimum spend, place and reading matter in a grey box, one icon line for
 * each that is present. Amounts are written with a decimal comma, so 12.5 becomes "12,5 €". The
 * two links do not carry their text to another screen; they put it in state, and a single modal
 * shows whatever is there.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/Components/Atoms/Icon';
import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { formatMadridDay } from '@/core/dates/madridClock';
import { BorderRadius, Colors, Spacer } from '@/theme';

import type { Coupon } from '../types';
import { SimpleModal } from '../notices/SimpleModal';

const { neutral, info } = Colors.general;

/** "ver condiciones", or the euros that it takes at least: 1500 is written "1500 €". */
const minimumSpend = (minimum: number | string) =>
  minimum === 'ver condiciones' ? minimum : `${String(minimum).replace('.', ',')} €`;

/** When, where and how the coupon counts. Lines without anything to say are left out. */
export function PromotionDetailInfo({ coupon, isLeisure }: { coupon: Coupon; isLeisure: boolean }) {
  // Holds the text being read, and undefined means that the modal is closed. The hook stands
  // before the early return below because hooks must run on every render.
  const [read, setRead] = useState<string>();
  const { consumoMinimo, aplicaEn, instruccionesDeRedencion, condicionesLegales } = coupon;
  // A date that cannot be read leaves this empty, and its line is then left out, as the test with
  // "pronto" shows.
  const date = formatMadridDay(coupon.fechaHasta);
  // Dropped here rather than at the line itself, so that a leisure coupon with nothing but a place
  // does not count as having something to say.
  const place = isLeisure ? undefined : aplicaEn;
  const told = [date, consumoMinimo, place, instruccionesDeRedencion, condicionesLegales];
  // Without this a coupon with no details would still draw the padded grey box, empty.
  if (!told.some(Boolean)) return null;
  return (
    <View style={styles.box}>
      {!!date && (
        <Line iconName="calendar">
          <Text.Body size="m">Disponible hasta el {date}</Text.Body>
        </Line>
      )}
      {consumoMinimo != null && consumoMinimo !== '' && (
        <Line iconName="ticket">
          <Text.Body size="m" numberOfLines={2}>
            Consumo mínimo {minimumSpend(consumoMinimo)}
          </Text.Body>
        </Line>
      )}
      {!!place && (
        <Line iconName="pin">
          <Text.Body size="m" numberOfLines={2}>
            {place}
          </Text.Body>
        </Line>
      )}
      {!!instruccionesDeRedencion && (
        <Line iconName="alert-circle" color={info[0]}>
          <Link
            label="Ver instrucciones de uso"
            onPress={() => setRead(instruccionesDeRedencion)}
          />
        </Line>
      )}
      {!!condicionesLegales && (
        <Line iconName="alert-circle">
          <Link
            label={isLeisure ? 'Condiciones de uso' : 'Términos y condiciones'}
            onPress={() => setRead(condicionesLegales)}
          />
        </Line>
      )}
      {read !== undefined && <SimpleModal content={read} onClose={() => setRead(undefined)} />}
    </View>
  );
}

/**
 * Only the icon takes the colour, grey unless given; the usage instructions pass another to stand
 * out from the conditions, which share their icon.
 */
interface LineProps {
  iconName: string;
  color?: string;
  children: ReactNode;
}

const Line = ({ iconName, color = neutral[600], children }: LineProps) => (
  <View style={styles.line}>
    <Icon iconName={iconName} fill={color} />
    <View style={styles.text}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  box: {
    marginTop: Spacer.spacer24,
    gap: Spacer.spacer8,
    padding: Spacer.spacer16,
    borderRadius: BorderRadius.border4,
    backgroundColor: neutral[200],
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacer.spacer8 },
  text: { flex: 1, alignItems: 'flex-start' },
});
