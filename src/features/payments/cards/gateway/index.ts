export { AddCard } from './AddCard';
export { ValidateCard } from './ValidateCard';
