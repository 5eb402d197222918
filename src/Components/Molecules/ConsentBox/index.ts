export { ConsentBox, type ConsentText } from './ConsentBox';
export { tagsStyles, tagsStylesCajetin } from './tagsStyles';
