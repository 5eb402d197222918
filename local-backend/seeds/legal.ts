/*
 * Puts together the legal texts, taking titles and summaries from the code and bodies from HTML
 * files in the `legal` folder beside the running module. The files are read synchronously on each
 * call of `seedLegalTexts`, so an edited body shows up at the next call, and one missing file
 * makes the whole call throw. Each key holds a list, here with a single text.
 */
import { readFileSync } from 'fs';
import { join } from 'path';

/** A legal text as the content service sends it: `summary` and `body` are HTML. */
export type LegalText = { title: string; summary: string; body: string };

/**
 * Adds the paragraph on rights to the summary, so callers must not include it. `file` has no
 * extension: 'club' reads `legal/club.html`, and it need not match the key, which is 'tycclub'.
 */
const document = (file: string, title: string, summary: string): LegalText => ({
  title,
  summary: `${summary}<p><b>Derechos:</b> acceso, rectificación, supresión, oposición, limitación y portabilidad, en privacidad@velari.test.</p>`,
  body: readFileSync(join(__dirname, 'legal', `${file}.html`), 'utf8'),
});

/** By the last part of the document's path. */
export const seedLegalTexts = (): Record<string, LegalText[]> => ({
  tycclub: [
    document(
      'club',
      'Términos y condiciones de Velari',
      '<p><b>Responsable:</b> Velari Club, S.L.</p><p><b>Finalidad:</b> gestionar tu alta en el club, tus puntos y tus promociones y, si lo autorizas, enviarte novedades de las marcas que elijas.</p><p><b>Destinatarios:</b> los restaurantes del club y quienes nos prestan servicios. No vendemos tus datos.</p>',
    ),
  ],
  'tyc-fidelizacion': [
    document(
      'fidelity',
      'Bases del programa de fidelización',
      '<p><b>Puntos:</b> sumas con cada consumo en el que te identificas y caducan a los doce meses.</p><p><b>Niveles:</b> Bronce, Plata desde 801 puntos y Oro desde 2.001.</p>',
    ),
  ],
  tycreservas: [
    document(
      'reservation',
      'Condiciones de las reservas',
      '<p><b>Responsable:</b> Velari Club, S.L.</p><p><b>Finalidad:</b> gestionar tu reserva y avisarte de cualquier cambio.</p><p><b>Destinatarios:</b> el restaurante en el que reservas.</p>',
    ),
  ],
  tycecommerce: [
    document(
      'purchase',
      'Condiciones de compra',
      '<p><b>Responsable:</b> Velari Club, S.L.</p><p><b>Finalidad:</b> preparar, cobrar y entregar tu pedido.</p><p><b>Destinatarios:</b> el restaurante, el servicio de reparto y la entidad de pago.</p>',
    ),
  ],
});
