export { unreadCountSelector } from './inbox/slice';
export { useRestaurantServices } from './services/useRestaurantServices';
