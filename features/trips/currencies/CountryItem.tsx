/*
 * Renders one country as a row with an arrow; a press logs the country code first and then hands
 * the whole country to `onSelect`.
 */
import { EventLogger } from '../../../core/logging/EventLogger';
import { CountryRow } from './CountryRow';
import type { Country } from './countries';

interface CountryItemProps {
  item: Country;
  onSelect: (country: Country) => void;
}

export function CountryItem({ item, onSelect }: CountryItemProps) {
  const choose = () => {
    EventLogger.actionEvent({ pageName: 'CountryList', action: 'SelectCountry', country: item.code });
    onSelect(item);
  };
  // Only the displayed name is cut to 30 characters; `choose` still passes on the full item.
  return <CountryRow text={item.name.slice(0, 30)} flagCode={item.code} onPress={choose} hasArrow />;
}
