/*
 * Joins the store's feature flags and notice modal to a component: selectors bring the current
 * values in, and two callbacks dispatch the modal's opening and closing. The callbacks keep their
 * identity while `dispatch` does, so they can stand in dependency lists.
 */
import { useCallback } from 'react';

import { useAppDispatch, useAppSelector } from '../store';
import {
  closeModal,
  deliveryFlagSelector,
  type FlagNotice,
  modalDataSelector,
  openModal,
  payAndGoFlagSelector,
  restaurantsFlagSelector,
  showModalSelector,
  takeAwayFlagSelector,
} from './slice';

export function useFeatureFlags() {
  const dispatch = useAppDispatch();
  return {
    showModal: useAppSelector(showModalSelector),
    modalData: useAppSelector(modalDataSelector),
    payAndGoFlag: useAppSelector(payAndGoFlagSelector),
    takeAwayFlag: useAppSelector(takeAwayFlagSelector),
    deliveryFlag: useAppSelector(deliveryFlagSelector),
    restaurantsFlag: useAppSelector(restaurantsFlagSelector),
    onOpenModal: useCallback((flag: FlagNotice) => dispatch(openModal(flag)), [dispatch]),
    onCloseModal: useCallback(() => dispatch(closeModal()), [dispatch]),
  };
}
