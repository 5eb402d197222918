export { getRandomValues as default } from 'expo-crypto';
