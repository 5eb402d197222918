/** A setting that the content service gives the app. */
export type Parameter = { variable: string; valor: string };

export const seedParameters = (): Parameter[] =>
  Object.entries({
    shippingmethoddelivery: '001',
    shippingmethodtakeaway: 'pickup',
    ta_waiting: '20-30',
    delivery_waiting_time: '20-30',
    pedido_minimo_kiro: '12.5',
    pedido_minimo_dorrels: '15',
    pedido_minimo_pellini: '15',
    pedido_minimo_dizerev: '12.5',
    costo_envio_kiro: '2.5',
    costo_envio_dorrels: '2.5',
    costo_envio_pellini: '2.5',
    costo_envio_dizerev: '2.5',
    costo_envio_duduv: '2.5',
    plasticbagdorrels: '64-00005',
    plasticbagquentas: '31',
    plasticbagpellini: '33',
    plasticbagkiro: '32',
    notification_days: '30',
  }).map(([variable, valor]) => ({ variable, valor }));

/** Asks the user to update when `version` is newer than the app. Only the first one counts. */
export type VersionNotice = {
  version: string;
  enable: '0' | '1';
  required: '0' | '1';
  title: string;
  message: string;
};

export const seedVersionNotices = (): VersionNotice[] => [];

/** A function of the app that is switched off for one brand, and what to tell the user instead. */
export type ControlButton = {
  id: string;
  boton: string;
  title: string;
  brand: string;
  body: string;
  url?: string;
  button_text: string;
};

/** By brand id: Dorrels 6, Kiro 8, Pellini 9, Dizerev 10. Everything is on at first. */
export const seedControlButtons = (): Record<string, ControlButton[]> => ({
  6: [],
  8: [],
  9: [],
  10: [],
});
