export { ServiceProgress } from './services/ServiceProgress';
