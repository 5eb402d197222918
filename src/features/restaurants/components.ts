export { Map } from './map/Map';
