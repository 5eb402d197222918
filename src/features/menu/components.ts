export { CategoryPills } from './components/CategoryPills';
export { MenuOutdated } from './components/MenuOutdated';
