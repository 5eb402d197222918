export { unreadCountSelector } from './inbox/slice';
export { ServiceProgress } from './services/ServiceProgress';
export { useRestaurantServices } from './services/useRestaurantServices';
