/*
 * Builds the list of club benefits from three compact tables, one for each position in the app.
 * Each table holds rows by level, and `seedBenefits` flattens them into records with the field
 * names of the content service. A new benefit is therefore one more row, with its place in the
 * list as its order. The teasers at the end are a separate list, tied to the benefits only by the
 * level.
 */
import { type Member } from './members';

type Level = Member['tierLevel'];

/** A benefit of one level, in the words of the content service. */
export type Benefit = {
  Id: string;
  Name: string;
  OMN_AppPosition__c: 'General' | 'Tier-Level' | 'Valor consumos';
  OMN_SegmentationLevel__c: Level;
  /**
   * Counts from 1 within one position and level, so it is not unique in the whole list.
   */
  OMN_AppOrder__c: number;
  /** A path on this server; the answer needs the whole address. */
  OMN_Url__c: string;
  OMN_BenefitValue__c?: string;
};

/**
 * The icon is a file name without its ending; the value is given in the table of points.
 */
type Row = [name: string, icon: string, value?: string];

/**
 * Record<Level, …> makes a new level fail the type check until it has rows here and in the two
 * tables below.
 */
const GENERAL: Record<Level, Row[]> = {
  Bronce: [
    ['Suma puntos en todos los restaurantes', 'points'],
    ['Promociones solo para socios', 'discount'],
    ['Un regalo por tu cumpleaños', 'gift'],
  ],
  Plata: [
    ['Suma puntos más rápido', 'points'],
    ['Promociones Plata cada mes', 'discount'],
    ['Un regalo por tu cumpleaños', 'gift'],
    ['Café de cortesía en tu visita', 'coffee'],
  ],
  Oro: [
    ['Suma puntos el doble de rápido', 'points'],
    ['Promociones Oro cada semana', 'discount'],
    ['Un menú por tu cumpleaños', 'gift'],
    ['Café de cortesía en cada visita', 'coffee'],
    ['Reserva preferente los fines de semana', 'calendar'],
  ],
};

const IN_LEVEL_CARD: Record<Level, Row[]> = {
  Bronce: [
    ['100 pts. por comida o cena', 'meal'],
    ['Regalo de bienvenida', 'gift'],
  ],
  Plata: [
    ['120 pts. por comida o cena', 'meal'],
    ['Envío a domicilio gratis una vez al mes', 'delivery'],
    ['Sorteos para socios Plata', 'star'],
  ],
  Oro: [
    ['150 pts. por comida o cena', 'meal'],
    ['Envío a domicilio siempre gratis', 'delivery'],
    ['Invitaciones a estrenos de carta', 'star'],
  ],
};

/**
 * The values are texts to show, with their unit, not numbers to reckon with.
 */
const POINTS: Record<Level, Row[]> = {
  Bronce: [
    ['Comida o cena', 'meal', '100 pts.'],
    ['Desayuno', 'coffee', '20 pts.'],
    ['Merienda', 'coffee', '20 pts.'],
    ['A domicilio', 'delivery', '60 pts.'],
    ['A recoger', 'delivery', '60 pts.'],
  ],
  Plata: [
    ['Comida o cena', 'meal', '120 pts.'],
    ['Desayuno', 'coffee', '25 pts.'],
    ['Merienda', 'coffee', '25 pts.'],
    ['A domicilio', 'delivery', '75 pts.'],
    ['A recoger', 'delivery', '75 pts.'],
  ],
  Oro: [
    ['Comida o cena', 'meal', '150 pts.'],
    ['Desayuno', 'coffee', '30 pts.'],
    ['Merienda', 'coffee', '30 pts.'],
    ['A domicilio', 'delivery', '90 pts.'],
    ['A recoger', 'delivery', '90 pts.'],
  ],
};

/**
 * Ids are given after flattening, so they run through all tables: General takes B1 to B12,
 * Tier-Level B13 to B20, Valor consumos B21 to B35. Plata's "Desayuno" becomes B27 with order 2,
 * the value "25 pts." and /images/benefits/coffee.svg. A row added early shifts the ids behind it.
 */
export const seedBenefits = (): Benefit[] =>
  Object.entries({ General: GENERAL, 'Tier-Level': IN_LEVEL_CARD, 'Valor consumos': POINTS })
    .flatMap(([position, levels]) =>
      Object.entries(levels).flatMap(([level, rows]) =>
        rows.map(([Name, icon, value], i) => ({
          Name,
          OMN_AppPosition__c: position as Benefit['OMN_AppPosition__c'],
          OMN_SegmentationLevel__c: level as Level,
          OMN_AppOrder__c: i + 1,
          OMN_Url__c: `/images/benefits/${icon}.svg`,
          OMN_BenefitValue__c: value,
        })),
      ),
    )
    .map((benefit, i) => ({ Id: `B${i + 1}`, ...benefit }));

/** Pictures that lead to the club, one drawn at random from those of the member's level. */
export type Teaser = { tier_level: Level; image: string };

/**
 * Plata alone has two pictures to draw from; with one each, Bronce and Oro leave nothing to
 * chance.
 */
export const seedTeasers = (): Teaser[] => [
  { tier_level: 'Bronce', image: '/teasers/bronce-1.svg' },
  { tier_level: 'Plata', image: '/teasers/plata-1.svg' },
  { tier_level: 'Plata', image: '/teasers/plata-2.svg' },
  { tier_level: 'Oro', image: '/teasers/oro-1.svg' },
];
