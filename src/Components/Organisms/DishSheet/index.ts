export { DishSheet, type DishSheetProps, TallSheet } from './DishSheet';
