/*
 * Holds the starting bookings and the rules by which each restaurant has room. A restaurant has
 * the usual tables and zones unless its slug has exceptions, which are laid over them.
 */
import { day } from '../days';

export type Booking = {
  id_reserv: string;
  /** The restaurant's slug. */
  id_restaurant: string;
  date: string;
  time: string;
  for: number;
  first_name: string;
  last_name: string;
  email: string;
  user_phone: string;
  /**
   * The zone's name, a line break, then the guest's own remark, which may be missing.
   */
  commentary_client: string;
  /**
   * A key of the room's zones, such as '1' for Terraza.
   */
  id_zone: string;
  /** 1 stands, -2 was cancelled by the guest. */
  status: number;
};

export type Room = {
  /** Tables by zone; a party takes one. */
  tables: Record<string, number>;
  /** Empty where guests can't choose. */
  zones: Record<string, string>;
  /** Answers every booking with this. */
  refusal?: string;
};

const usual: Room = { tables: { 1: 1, 2: 2 }, zones: { 1: 'Terraza', 2: 'Salón' } };

const special: Record<string, Partial<Room>> = {
  'pellini-plaza': { zones: {} },
  'kiro-chamberi': { tables: {} },
  'dorrel-sol': { refusal: 'El restaurante no admite más reservas por internet' },
};

/**
 * The merge is shallow: an exception replaces the whole field. pellini-plaza keeps the usual
 * tables but loses its zones, and an unlisted slug gets the usual room.
 */
export const roomOf = (slug: string): Room => ({ ...usual, ...special[slug] });

const ana = {
  first_name: 'Ana',
  last_name: 'Núñez Peña',
  email: 'ana@example.com',
  user_phone: '612345678',
};

export const seedBookings = (): Booking[] => [
  {
    ...ana,
    id_reserv: '482913',
    id_restaurant: 'kiro-centro',
    date: day(3),
    time: '21:00',
    for: 4,
    commentary_client: 'Terraza\nVenimos con un carrito',
    id_zone: '1',
    status: 1,
  },
  {
    ...ana,
    id_reserv: '482900',
    id_restaurant: 'kiro-centro',
    date: day(2),
    time: '14:00',
    for: 2,
    commentary_client: 'Salón\n',
    id_zone: '2',
    status: -2,
  },
];
