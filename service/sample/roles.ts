/*
 * Joins the sample characters of seven themed lists into one.
 */
import { city } from './roles/city';
import { creatures } from './roles/creatures';
import { fantasy } from './roles/fantasy';
import { hidden } from './roles/hidden';
import { mystery } from './roles/mystery';
import { stage } from './roles/stage';
import { stars } from './roles/stars';

/**
 * The lists follow each other in this order, with no sorting and no check for duplicates.
 */
export const sampleRoles = [...fantasy, ...city, ...stars, ...mystery, ...creatures, ...stage, ...hidden];
