import { remoteConfigValues } from '../../core/config/remoteConfigValues';
import { useNavigation } from '../../core/navigation/useNavigation';
import { Icon } from '../../ui/icons/Icon';
import type { ScreenProps } from '../../ui/Screen';
import { ScreenWithHeader } from '../../ui/ScreenWithHeader';
import { THEME } from '../../ui/theme/THEME';

interface TripPageProps extends Omit<ScreenProps, 'navigation' | 'barStyle' | 'statusBgColor'> {
  title?: string;
  /** False hides the header's back button, for pages with their own button to leave the page, such as "Okay". */
  showBack?: boolean;
}

/** Layout of the travel planner's pages. The header has a help button. */
export function TripPage({ title = 'VynTrips', ...page }: TripPageProps) {
  const navigation = useNavigation();
  const openHelp = () =>
    navigation.navigate(
      'CustomerSupport',
      remoteConfigValues.vynTripFaqAdded ? { calledFrom: 'vynTrips' } : undefined,
    );
  return (
    <ScreenWithHeader
      {...page}
      navigation={navigation}
      title={title}
      right={<Icon name="help-outline" color={THEME.text_white} />}
      rightLabel="Help"
      onRightPress={openHelp}
    />
  );
}
