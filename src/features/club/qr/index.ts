export { type PromoQrRequest, QRService } from './service';
export { useQR } from './useQR';
