const PARAMETERS: Record<string, string | undefined> = {
  Kiro: 'pedido_minimo_kiro',
  Dizerev: 'pedido_minimo_dizerev',
  Pellini: 'pedido_minimo_pellini',
};

/** The content parameter that tells a brand's smallest order. */
export const minimumParameter = (themeName: string) =>
  PARAMETERS[themeName] ?? 'pedido_minimo_dorrels';

/** In euros; 0 where any order is large enough. */
export const minimumOf = (text: string) => Number.parseFloat(text) || 0;
