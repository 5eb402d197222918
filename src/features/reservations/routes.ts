import type { ReservationDraft, ReservationRestaurantData } from './records';

declare module '@/core/navigation' {
  interface RouteParams {
    ORDERS_RESERVATIONS: undefined;
    SEARCH_RESERVE: undefined;
    /** Told nothing, it books at the restaurant that was chosen last. */
    RESERVATION_BOTTOM_SHEET: SheetPurpose | undefined;
    RESERVE_TERMS_CONDITIONS: undefined;
    RESERVE_CONFIRMATION: ConfirmationParams | undefined;
    MODIFY_RESERVATION: undefined;
  }
}

/** What a booking sheet has been opened for. */
export interface SheetPurpose {
  /** Its `reservationCode` names the booking that the new one takes the place of, if there is one. */
  restaurantData: ReservationRestaurantData;
  /** That booking. */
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
