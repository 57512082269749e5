import { remoteConfigValues } from '../../../../core/config/remoteConfigValues';
import { checkForKey } from '../../../../core/helpers/lookups';
import { textAt } from '../../../../core/helpers/textAt';

/** A small entrance to some offers, as the remote configuration lists them. */
export interface OfferTile {
  title: string;
  iconUrl?: string;
  /** The tile's background. */
  shadowColorCode?: string;
  textColorCode?: string;
  redirectType?: unknown;
  redirectValue?: unknown;
  redirectParam?: unknown;
}

/** The tiles of the home tab; one without a title is left out. */
export function homeOfferTiles(): OfferTile[] {
  const items: unknown = remoteConfigValues.offersSectionConfig?.HomeScreen?.items;
  if (!Array.isArray(items)) return [];
  return items.flatMap((item) => {
    const title = textAt('title', item);
    if (!title) return [];
    return {
      title,
      iconUrl: textAt('iconUrl', item),
      shadowColorCode: textAt('shadowColorCode', item),
      textColorCode: textAt('textColorCode', item),
      redirectType: checkForKey('redirectType', item, true),
      redirectValue: checkForKey('redirectValue', item, true),
      redirectParam: checkForKey('redirectParam', item, true),
    };
  });
}
