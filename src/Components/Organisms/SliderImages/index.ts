export { type BannerItem, SliderImages, type SliderImagesProps } from './SliderImages';
