export { SliderDetail } from './banners/SliderDetail';
export { NotificationScreen } from './inbox/NotificationScreen';
