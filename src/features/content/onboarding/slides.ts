/*
 * Holds the texts and pictures of the onboarding and assembles them into four slides. Two settings
 * choose a variant: the update flag picks the table and the edition picks the entry in it. A
 * variant fills the first slide and gives the second its text and logos, while the last two slides
 * are the same for everybody. The configuration is read on each call, not on import, so a caller
 * has to keep the result if it needs stable objects.
 */
import { type ImageSource } from 'expo-image';

import { config, isDorrelsEdition } from '@/core/config';

import { type LogoStripName } from './LogoStrip';

/** One run of a description; the runs follow each other as they are. */
export interface Run {
  /**
   * Also serves as the React key of the run in `OnboardingSlide`, so the runs of one description
   * must differ from each other.
   */
  text: string;
  bold?: boolean;
}

export interface OnboardingSlideContent {
  /**
   * Each key needs an entry in the table of `steps.ts`, whose type makes the compiler ask for it.
   */
  key: 'slide-1' | 'slide-2' | 'slide-3' | 'slide-4';
  title: string;
  desc: Run[];
  picture: ImageSource;
  logos?: LogoStripName;
}

/**
 * The picked fields belong to the first slide; `flavours` and `logos` go to the second.
 */
type Variant = Pick<OnboardingSlideContent, 'title' | 'desc' | 'picture'> & {
  flavours: string;
  logos: LogoStripName;
};

/**
 * Nothing is inserted between runs, so `before` has to end in its own space: 'Club Kiro es ahora '
 * and 'Velari' read "Club Kiro es ahora Velari.", with the news on the next line.
 */
const greeting = (before: string, club: string, news: string): Run[] => [
  { text: before },
  { text: club, bold: true },
  { text: `.\n${news}` },
];
const REINVENTED = '¡Descubre la nueva experiencia que hemos creado pensando en ti!';
const NEW = '¡Descubre una nueva experiencia gastronómica creada para ti!';
const concept = require('./pictures/slide-1.webp');

const formerClub: Record<'kiro' | 'dorrels', Variant> = {
  kiro: {
    title: 'Nos\nreinventamos',
    desc: greeting('Club Kiro es ahora ', 'Velari', REINVENTED),
    picture: require('./pictures/slide-1-kiro.webp'),
    flavours:
      '¡Kiro, Dizerev y Pellini se unen a Dorrel’s Sandera! Elige qué comer desde una única app.',
    logos: 'actualizacion-kiro',
  },
  dorrels: {
    title: 'Nos\nreinventamos',
    desc: greeting('Rorederivez es ahora ', 'Velari Dorrel', REINVENTED),
    picture: require('./pictures/slide-1-dorrels.webp'),
    flavours:
      '¡Dorrel’s Sandera se une a Kiro,\u00a0 Dizerev y Pellini! Elige qué comer desde una única app.',
    logos: 'dorrels',
  },
};

const newConcept: Record<'kiro' | 'dorrels', Variant> = {
  kiro: {
    title: 'Un nuevo\nconcepto',
    desc: greeting('Estás entrando a ', 'Velari', NEW),
    picture: concept,
    flavours:
      '¡Kiro,\u00a0 Dizerev, Pellini y Dorrel’s Sandera se unen! Elige qué comer desde una única app.',
    logos: 'kiro',
  },
  dorrels: {
    title: 'Prepárate para\nsorprenderte',
    desc: greeting('Estás entrando a ', 'Velari Dorrel', NEW),
    picture: concept,
    flavours:
      '¡Dorrel’s Sandera, Kiro,\u00a0 Dizerev y Pellini se unen! Elige qué comer desde una única app.',
    logos: 'dorrels',
  },
};

/** Members of a former club are told what became of it; everybody else what is new. */
export function onboardingSlides(): OnboardingSlideContent[] {
  // Only the exact value 'no' selects the former clubs; 'si' and an empty value both lead to the
  // new concept.
  const variants = config('ACTUALIZACION') === 'no' ? formerClub : newConcept;
  // What remains in `first` is title, description and picture, spread as they are into slide 1.
  const { flavours, logos, ...first } = variants[isDorrelsEdition() ? 'dorrels' : 'kiro'];
  return [
    { key: 'slide-1', ...first },
    {
      key: 'slide-2',
      title: 'Más sabores',
      desc: [{ text: flavours }],
      picture: require('./pictures/slide-2.webp'),
      logos,
    },
    {
      key: 'slide-3',
      title: 'Más opciones',
      desc: [
        { text: 'Explora restaurantes, reserva una mesa o visualiza las cartas.' },
        { text: ' ¡Todo en el mismo lugar!', bold: true },
      ],
      picture: require('./pictures/slide-3.webp'),
    },
    {
      key: 'slide-4',
      title: 'Más promos',
      desc: [
        { text: 'Suma puntos con Velari en nuestros miles de restaurantes, sube de nivel y' },
        { text: ' accede a nuevos beneficios exclusivos', bold: true },
        { text: '.' },
      ],
      picture: require('./pictures/slide-4.webp'),
    },
  ];
}
