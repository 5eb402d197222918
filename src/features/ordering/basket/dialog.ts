/*
 * Gives basket code an action that carries a cart modal, and a ready-made call for the generic
 * error.
 */
import { createAction } from '@reduxjs/toolkit';

import type { CartModal } from '@/Components/Organisms/Modal';
import { showFailure } from '@/core/utils';

import { modalType } from './modals';

export const openModalcart = createAction<CartModal>('shoppingCart/openModalcart');

export const showGenericError = () => showFailure(openModalcart(modalType('GENERIC_ERROR')));
