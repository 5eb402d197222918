export { TourGuideProvider } from './TourGuideProvider';
export { TourGuideZone, type TourGuideZoneProps } from './TourGuideZone';
export { useTourGuide } from './useTourGuide';
