/** What the app stands in, so that phones see its gestures. */
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
