export { CategoryPills } from './components/CategoryPills';
