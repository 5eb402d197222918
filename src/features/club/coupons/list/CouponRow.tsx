/*
 * Two kinds of coupon row built on Card, one for coupons that are valid or lately expired and one
 * for those already used. Both take picture, title and brand line from one helper and add their
 * own date line and action. They are memoised, and memo compares props shallowly, so a row skips a
 * render only while it gets the same coupon object and the same callback.
 */
import { memo } from 'react';

import { Badge } from '@/Components/Atoms/Badge';
import { Link } from '@/Components/Atoms/Link';
import { Text } from '@/Components/Atoms/Text';
import { formatMadridDay } from '@/core/dates/madridClock';
import { Colors } from '@/theme';

import { PARTNERS } from '../names';
import type { Coupon } from '../types';
import { BrandLogo } from './BrandLogo';
import { Card } from './Card';

interface CouponRowProps {
  coupon: Coupon;
  imageSize: number;
  /** The member's, named on the coupons that are not a partner's. */
  level?: string;
  /** Brand and level on top. */
  isBranded?: boolean;
}

const { neutral } = Colors.general;

/**
 * The default for isBranded sits here, so a row that leaves it out gets the logo.
 */
const common = ({ coupon, imageSize, level, isBranded = true }: CouponRowProps) => {
  // A partner's coupon is labelled "Partner" whatever the level. The others show the level, and no
  // badge if there is none.
  const label = coupon.categoria === PARTNERS ? 'Partner' : level;
  return {
    imageSize,
    imageUrl: coupon.imagenPromocion,
    title: coupon.nombrePromocion,
    topContent: isBranded && (
      <>
        <BrandLogo brand={coupon.marca} />
        {!!label && <Badge outlined label={label} />}
      </>
    ),
  };
};

/** A coupon that can be used, or that has just expired. */
export const CouponRow = memo(function CouponRow({
  onOpen,
  ...row
}: CouponRowProps & { onOpen: (coupon: Coupon) => void }) {
  const { disabled, fechaHasta } = row.coupon;
  // A missing or unreadable date gives an empty string, and the whole line is then left out.
  const date = formatMadridDay(fechaHasta);
  return (
    <Card
      {...common(row)}
      grayscale={disabled}
      onPress={disabled ? undefined : () => onOpen(row.coupon)}
      content={
        !!date && (
          <Text.Body size="s" numberOfLines={2} color={neutral[disabled ? 400 : 500]}>
            {disabled ? 'Caducada el ' : 'Disponible hasta el '}
            {date}
          </Text.Body>
        )
      }
    />
  );
});

/**
 * The card gets no onPress, so the link is the one thing to press, and it appears only if the
 * coupon has conditions.
 */
export const UsedCouponRow = memo(function UsedCouponRow({
  onReadConditions,
  ...row
}: CouponRowProps & { onReadConditions: (coupon: Coupon) => void }) {
  const date = formatMadridDay(row.coupon.fechaUltimaRedencion);
  const conditions = row.coupon.ocio ? 'Condiciones de uso' : 'Términos y condiciones';
  return (
    <Card
      {...common(row)}
      grayscale
      content={
        <>
          {!!date && (
            <Text.Body size="s" numberOfLines={1} color={neutral[400]}>
              Usada el {date}
            </Text.Body>
          )}
          {!!row.coupon.condicionesLegales && (
            <Link
              size="s"
              label={conditions}
              accessibilityLabel={[conditions, row.coupon.nombrePromocion].join(', ')}
              onPress={() => onReadConditions(row.coupon)}
            />
          )}
        </>
      }
    />
  );
});
