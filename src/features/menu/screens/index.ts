export { Menu } from './Menu';
export { MenuSubcategorie } from './MenuSubcategorie';
