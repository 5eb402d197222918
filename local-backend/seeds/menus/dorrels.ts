import { category, dish } from './dishes';

export const dorrelsMenu = () => [
  category('1', 'Desayunos', [
    dish('410', 'Café con leche', 1.9, '', 'leche', 'Recién molido'),
    dish('411', 'Tostada con tomate', 2.6, '', 'gluten', 'Pan de hogaza y aceite de oliva'),
  ]),
];
