export { DishCard, type DishCardProps } from './DishCard';
export { DishList, type DishSection } from './DishList';
export { DishSearch } from './DishSearch';
