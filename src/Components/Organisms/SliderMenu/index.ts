export * from './SliderMenu';
