import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Visible gift card tiles, by item number. Sharing a gift card includes a picture of its tile. */
const views = new Map<string, RefObject<View | null>>();

/** Registers a tile. Returns a function that removes it. */
export function keepTicketView(itemNo: string, view: RefObject<View | null>): () => void {
  views.set(itemNo, view);
  return () => {
    if (views.get(itemNo) === view) views.delete(itemNo);
  };
}

/** Returns the tile of a gift card, or undefined if the tile isn't visible. */
export const ticketViewOf = (itemNo: string): RefObject<View | null> | undefined => views.get(itemNo);
