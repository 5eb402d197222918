export { HistoricScreen } from './HistoricScreen';
