import { category, dish, extra, group } from './dishes';

const extras = group('G1', 'Extras', { kind: 'E', level: 2, min: 0, max: 3 }, [
  [extra('900', 'Queso extra', 2, 'leche'), 1.5],
]);

export const kiroMenu = () => [
  category('3', 'Entrantes', [dish('300', 'Jalapeños', 7.5, '', 'gluten leche', 'Picantes.')]),
  category('7', 'Hamburguesas', [
    dish('100', 'Hamburguesa de queso', 12.5, '', 'gluten leche', 'Ternera y queso', {
      options: [extras],
    }),
  ]),
  category('12', 'Postres', [
    dish('200', 'Helado', 4.5, '', 'leche', 'De vainilla', { notAt: ['UNI0101'] }),
  ]),
  category('B1', 'Bebidas', [dish('210', 'Refresco', 2.75, '', '', 'Cola, naranja o limón')]),
];
