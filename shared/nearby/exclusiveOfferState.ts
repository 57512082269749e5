/*
 * State names of exclusive offers; `activateStoreOffer` compares the backend's answer with
 * `ACTIVATED`.
 */
import { keysAsValues } from '../../core/helpers/keysAsValues';

export const exclusiveOfferState = keysAsValues(
  'EXCLUSIVE_OFFER_CONSTRUCT_GENERATED',
  'SWIPE_COMPLETE',
  'EXCLUSIVE_OFFER_ACTIVE',
  'ACTIVATED',
  'EXPIRED',
  'COUNT_EXCEEDED',
  'FAR_FROM_STORE',
  'SIMILAR_OFFER_ACTIVATED',
);
