/*
 * Joins the push button and its two tiles under one name: Button, Button.Card and
 * Button.BrandTypo.
 */
import { BrandTypo } from './BrandTypo';
import { Button as PushButton } from './Button';
import { ButtonCard } from './ButtonCard';

export const Button = Object.assign(PushButton, { Card: ButtonCard, BrandTypo });
export type { ButtonProps, ButtonSize } from './Button';
export type { ButtonMode } from './colors';
