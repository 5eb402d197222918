declare module '@/core/navigation' {
  interface RouteParams {
    ORDERS_RESERVATIONS: undefined;
    SEARCH_RESERVE: undefined;
    RESERVATION_BOTTOM_SHEET: undefined;
    RESERVE_TERMS_CONDITIONS: undefined;
    RESERVE_CONFIRMATION: undefined;
    MODIFY_RESERVATION: undefined;
  }
}

export {};
