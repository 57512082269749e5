import type { RefObject } from 'react';
import type { View } from 'react-native';

/** The tiles on the screen, by item number: a gift card is shared with the picture of its tile. */
const views = new Map<string, RefObject<View | null>>();

/** Returns how to forget it. */
export function keepTicketView(itemNo: string, view: RefObject<View | null>): () => void {
  views.set(itemNo, view);
  return () => {
    if (views.get(itemNo) === view) views.delete(itemNo);
  };
}

/** Nothing where no tile of it is on the screen. */
export const ticketViewOf = (itemNo: string): RefObject<View | null> | undefined => views.get(itemNo);
