export * from './SliderImages';
