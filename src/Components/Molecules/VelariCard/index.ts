export { VelariCard } from './VelariCard';
