declare module '@/core/navigation' {
  interface RouteParams {
    QR_READER: { type: 'any' | 'pay&go' | 'menu' };
    INFO_ORDER: { source: 'pay&go'; unit: string; ticket: string; brand: string; ceco: string };
    PAYMENT_METHOD: undefined;
    PAYMENT: undefined;
    ADD_CARD: undefined;
    VALIDATE_CARD: undefined;
    APPLY_PROMOTION: undefined;
    PENDING_PAYMENT: undefined;
    SUCCESS_PAYMENT: undefined;
  }
}

export {};
