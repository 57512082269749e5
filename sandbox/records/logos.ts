import { pictureAddress } from '../pictures';

/**
 * Logos by the merchant's name, such as "open-book-blue". Merchants that aren't listed have a logo with their initials.
 * Deccan Pharmacy has no logo, to test incomplete data.
 */
const logos: Readonly<Record<string, string | undefined>> = {
  'Annapurna Stores': 'basket-green',
  'Blue Lantern Cafe': 'hot-beverage-blue',
  'Bugle Rock Bikes': 'person-biking-green',
  'Deccan Mobiles': 'mobile-phone-green',
  'Deccan Pharmacy': undefined,
  'Kaveri Electronics': 'television-gold',
  'Konkan Stays': 'palm-tree-blue',
  'Lisboa Walks': 'tram-car-gold',
  'Lotus Sarees': 'sari-amber',
  'Malabar Furniture House': 'couch-and-lamp-amber',
  'Matinee Tickets': 'popcorn-blue',
  'Nilgiri Cycles': 'bicycle-gold',
  'Raga Music': 'guitar-blue',
  'Sahyadri Books': 'open-book-blue',
  'Skyway Lounges': 'airplane-gold',
  'Sri Padmanabhaswamy Silk, Gold & Diamond Jewellers and Sons': 'ring-amber',
  'Vindhya Bazaar': 'shopping-bags-green',
};

const initialsOf = (name: string) =>
  name
    .split(' ')
    .slice(0, 2)
    .map((word) => word[0])
    .join('');

/** Returns the URL of a merchant's logo. Undefined if the merchant has no logo. */
export function logoOf(merchantName: string, host: string | null): string | undefined {
  const logo = Object.hasOwn(logos, merchantName) ? logos[merchantName] : `${initialsOf(merchantName)}-blue`;
  return logo && pictureAddress(host, `logos/${logo}`);
}
