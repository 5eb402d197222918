import { config, type ConfigKey } from '../config';
import { type ReadBy, record, text } from '../http';
import { SCREEN_NAMES } from '../navigation/screenNames';
import { decodeReferences } from '../text';

export interface HyperlinkData {
  url: string;
  text: string;
}

/** A function of the app that the content service can switch off, with the notice shown instead. */
export interface FeatureFlag {
  screen: string;
  /** Of its control button in the content service. */
  id: string;
  boton: string;
  title: string;
  brand: string;
  /** HTML */
  body: string;
  /** HTML of a link under the notice. */
  url: string;
  button_text: string;
  enable: boolean;
  hyperlinkData?: HyperlinkData;
}

/** An entry of the content service's list: a function that is switched off. */
export const controlButton = record(
  { id: text, boton: text, title: text, brand: text, body: text, url: text, button_text: text },
  'id',
);
export type ControlButton = ReadBy<typeof controlButton>;

const website = config('KIRO_WEB_URL');
const domain = website.replace(/^https?:\/\//, '').replace(/\/.*$/, '');

const flag = (screen: string, key: ConfigKey, boton: string, title: string): FeatureFlag => ({
  screen,
  id: config(key),
  boton,
  title,
  brand: 'KIRO',
  body: '<p>Estamos trabajando para que puedas disfrutar</p>',
  url: `<a href="${website}">Ir a ${domain}</a>`,
  button_text: 'Continuar aquí',
  enable: true,
});

/** Everything on: at first, and whenever the list can't be had. */
export const INITIAL_FLAGS = {
  payAndGo: flag(SCREEN_NAMES.INFO_ORDER, 'BUTTON_FLAG_PAY_AND_GO', 'pay-and-go', 'Pay and Go'),
  takeAway: flag('TAKEAWAY', 'BUTTON_FLAG_TAKEAWAY', 'a-recoger', 'Recoge tu pedido'),
  delivery: flag('DELIVERY', 'BUTTON_FLAG_DELIVERY', 'a-domicilio', 'Próximamente'),
  restaurants: flag(
    SCREEN_NAMES.RESTAURANTS,
    'BUTTON_FLAG_RESTAURANTS',
    'restaurantes',
    'Reserva tu mesa',
  ),
};

export type Flags = typeof INITIAL_FLAGS;

/** Address and text of the first link in an HTML text. */
export function getHyperlinkData(html: string): HyperlinkData | undefined {
  const url = /<a\b[^>]*\bhref="([^"]*)"/i.exec(html)?.[1];
  const text = /<a\b[^>]*>(.*?)<\/a>/i.exec(html)?.[1];
  return url && text ? { url, text } : undefined;
}

function withButton(initial: FeatureFlag, buttons: ControlButton[]): FeatureFlag {
  const button = buttons.find(({ id }) => id === initial.id);
  if (!button) return initial;
  const url = button.url ?? '';
  return {
    ...initial,
    ...button,
    boton: decodeReferences(button.boton ?? initial.boton),
    title: decodeReferences(button.title ?? initial.title),
    button_text: decodeReferences(button.button_text ?? initial.button_text),
    screen: initial.screen,
    enable: false,
    url,
    hyperlinkData: getHyperlinkData(decodeReferences(url)),
  };
}

/** The flags for a brand whose switched-off functions are listed. */
export const flagsFrom = (buttons: ControlButton[]): Flags => ({
  payAndGo: withButton(INITIAL_FLAGS.payAndGo, buttons),
  takeAway: withButton(INITIAL_FLAGS.takeAway, buttons),
  delivery: withButton(INITIAL_FLAGS.delivery, buttons),
  restaurants: withButton(INITIAL_FLAGS.restaurants, buttons),
});
