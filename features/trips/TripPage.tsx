import { remoteConfigValues } from '../../core/config/remoteConfigValues';
import { useNavigation } from '../../core/navigation/useNavigation';
import { Icon } from '../../ui/icons/Icon';
import type { ScreenProps } from '../../ui/Screen';
import { ScreenWithHeader } from '../../ui/ScreenWithHeader';
import { THEME } from '../../ui/theme/THEME';

interface TripPageProps extends Omit<ScreenProps, 'navigation' | 'barStyle' | 'statusBgColor'> {
  title?: string;
  /** False: the page ends by its own button alone. */
  showBack?: boolean;
}

/** A page of the travel planner, with the way to its help. */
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
