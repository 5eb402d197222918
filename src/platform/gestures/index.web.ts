// Browsers tell every element of its gestures.
export { View as GestureRoot } from 'react-native';
