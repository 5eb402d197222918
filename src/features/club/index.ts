export * from './benefits';
export * from './couponChecks';
export * from './promotions';
export * from './qr';
