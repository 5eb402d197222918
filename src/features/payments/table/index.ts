export { InfoOrder } from './InfoOrder';
