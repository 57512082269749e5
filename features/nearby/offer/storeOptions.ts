/*
 * Builds a store's menu as plain data, in which each item carries its own action. The phone and
 * map links are composed up front for the current platform, but are opened only when the action is
 * called.
 */
import { links } from '../../../platform/links';
import { os } from '../../../platform/os';
import { toast } from '../../../platform/toast';
import type { Shop } from '../../../shared/nearby/Shop';
import { shareShop } from '../../../shared/sharing/shareShop';
import type { IconName } from '../../../ui/icons/Icon';

interface StoreOption {
  text: string;
  icon: IconName;
  action: () => void;
}

/**
 * Returns a function, so building the menu opens nothing. A rejected open ends in a toast instead
 * of an unhandled rejection.
 */
const open = (url: string, failure: string) => () => {
  links.open(url).catch(() => toast.show(failure, 'long'));
};

/** Returns the menu items of a store: call, get directions and share. Items whose data is missing are left out. */
export function storeOptions({ contact, place, merchantName }: Shop): StoreOption[] {
  const isIos = os.name === 'ios';
  const options: StoreOption[] = [];
  if (contact)
    options.push({
      text: 'Contact Store',
      icon: 'call',
      action: open(
        `${isIos ? 'telprompt' : 'tel'}:${contact.replace(/\s/g, '')}`,
        'Phone number not present',
      ),
    });
  if (place) {
    const { latitude, longitude } = place;
    // Encoding keeps characters such as `&` from splitting the query: "Cafe & Co" becomes
    // "Cafe%20%26%20Co". A missing name leaves the label empty, and the coordinates still set the
    // destination.
    const name = encodeURIComponent(merchantName ?? '');
    const url = isIos
      ? `maps:0,0?q=${name}@${latitude},${longitude}`
      : `geo:0,0?q=${latitude},${longitude}(${name})`;
    options.push({ text: 'Direction', icon: 'location-on', action: open(url, 'directionUrl not present') });
  }
  if (merchantName) options.push({ text: 'Share', icon: 'share', action: () => shareShop(merchantName) });
  return options;
}
