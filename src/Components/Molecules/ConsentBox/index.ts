export { Consent } from './Consent';
export { ConsentBox } from './ConsentBox';
export { tagsStyles, tagsStylesCajetin } from './tagsStyles';
