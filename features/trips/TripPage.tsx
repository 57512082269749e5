import { remoteConfigValues } from '../../core/config/remoteConfigValues';
import { useNavigation } from '../../core/navigation/useNavigation';
import { Icon } from '../../ui/icons/Icon';
import type { ScreenProps } from '../../ui/Screen';
import { ScreenWithHeader } from '../../ui/ScreenWithHeader';
import { THEME } from '../../ui/theme/THEME';

interface TripPageProps extends Omit<ScreenProps, 'navigation' | 'barStyle' | 'statusBgColor'> {
  title?: string;
  /** False to hide the back button, so that the page only closes with its own button. */
  showBack?: boolean;
}

/** Frame of the travel planner's pages, with a help button in the header. */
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
