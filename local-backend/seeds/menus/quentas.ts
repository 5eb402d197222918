import { category, dish } from './dishes';

export const quentasMenu = () => [
  category('8', 'Tacos', [
    dish('610', 'Tacos de cochinita', 9.8, '', '', 'Tres tortillas de maíz y cebolla morada'),
  ]),
];
