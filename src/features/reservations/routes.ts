import type { ReservationDraft, ReservationRestaurantData } from './records';

declare module '@/core/navigation' {
  interface RouteParams {
    ORDERS_RESERVATIONS: undefined;
    SEARCH_RESERVE: undefined;
    /** With parameters, the new booking takes the place of the one that they name. */
    RESERVATION_BOTTOM_SHEET: ReplacedReservation | undefined;
    RESERVE_TERMS_CONDITIONS: undefined;
    RESERVE_CONFIRMATION: ConfirmationParams | undefined;
    MODIFY_RESERVATION: undefined;
  }
}

export interface ReplacedReservation {
  /** Its `reservationCode` names the booking that is being replaced. */
  restaurantData: ReservationRestaurantData;
  reservationData?: ReservationDraft;
}

interface ConfirmationParams {
  /** The booking's; without it, the one that was made or found last is shown. */
  code?: string;
  from?: 'reserve' | 'code';
  /** The booking has taken the place of another one. */
  dataPrevious?: boolean;
  /** Asks at once whether to cancel it. */
  cancelReservation?: boolean;
}
