import { picture } from './icons/svg';

/** A covered plate on a calm ground, where a dish has no picture of its own. */
export const dishSvg = picture(
  184,
  184,
  '<path fill="#F5F5F5" d="M0 0h184v184h-184z"/>',
  '<ellipse cx="92" cy="134" rx="62" ry="7" fill="#DFDFDF"/>',
  '<path fill="#FFFFFF" stroke="#C4C4C4" stroke-width="3" stroke-linejoin="round" d="M28 122h128c0 6-9 10-20 10h-88c-11 0-20-4-20-10z"/>',
  '<path fill="#DFDFDF" stroke="#C4C4C4" stroke-width="3" stroke-linejoin="round" d="M40 118a52 52 0 0 1 104 0z"/>',
  '<circle cx="92" cy="60" r="6" fill="#FFFFFF" stroke="#C4C4C4" stroke-width="3"/>',
  '<path fill="none" stroke="#FFFFFF" stroke-width="4" stroke-linecap="round" d="M54 106a40 40 0 0 1 22-26"/>',
);
