import { category, dish } from './dishes';

export const pelliniMenu = () => [
  category('5', 'Pizzas', [
    dish('510', 'Margarita', 10.9, '', 'gluten leche', 'Tomate, mozzarella y albahaca'),
  ]),
];
