export { DishSheet, type DishSheetProps } from './DishSheet';
