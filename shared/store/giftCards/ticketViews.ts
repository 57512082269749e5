import type { RefObject } from 'react';
import type { View } from 'react-native';

/**
 * Views of the gift cards that are visible in a list, by item number. When the customer shares a gift card, the app
 * also sends a screenshot of its view.
 */
const views = new Map<string, RefObject<View | null>>();

/** Registers the view of a gift card. Returns a function that removes the view. */
export function keepTicketView(itemNo: string, view: RefObject<View | null>): () => void {
  views.set(itemNo, view);
  return () => {
    if (views.get(itemNo) === view) views.delete(itemNo);
  };
}

/** Returns the view of a gift card, to share a screenshot of it. Undefined if no list shows the gift card. */
export const ticketViewOf = (itemNo: string): RefObject<View | null> | undefined => views.get(itemNo);
