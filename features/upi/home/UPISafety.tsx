/*
 * Renders a pill that opens safety tips about UPI. Remote config can replace its title and
 * destination, and built-in values fill the gaps.
 */
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { settings } from '../../../core/settings';
import { redirectTo } from '../../../shared/links/redirectTo';
import { ChipText } from '../../../shared/upi/home/ChipText';
import { Pill } from '../../../shared/upi/home/Pill';
import { THEME } from '../../../ui/theme/THEME';

export function UPISafety() {
  const tips = remoteConfigValues.paySectionConfig?.HomeScreen?.upi?.safetyTips;
  // The two defaults apply separately: a config with only a `redirectValue` still opens as "WEB".
  const { redirectType = 'WEB', redirectValue = `${settings.webUrl}/upi-safety` } = tips ?? {};
  return (
    <Pill
      backgroundColor={THEME.pl_border_blue}
      onPress={() => redirectTo(new NavigationService(), redirectType, redirectValue)}
    >
      <ChipText value={tips?.title ?? 'UPI Safety Tips'} />
    </Pill>
  );
}
