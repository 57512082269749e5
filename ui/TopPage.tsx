import { TopHeader, type TopHeaderProps } from './headers/TopHeader';
import { Screen, type ScreenProps } from './Screen';
import { THEME } from './theme/THEME';

type Right = Pick<TopHeaderProps, 'right' | 'onRightPress' | 'rightLabel'>;

interface TopPageProps extends Omit<ScreenProps, 'barStyle' | 'statusBgColor' | 'screenBgColor'>, Right {
  title: string;
  /** Where the arrow leads, if not to where the back key does. */
  onArrowPress?: () => void;
}

/** A page below a coloured band, which holds its title and the way back. */
export function TopPage({
  title,
  right,
  onRightPress,
  rightLabel,
  onArrowPress,
  children,
  ...screen
}: TopPageProps) {
  return (
    <Screen
      {...screen}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
    >
      <TopHeader
        text={title}
        onBackPress={onArrowPress ?? screen.onBackPress ?? screen.navigation.goBack}
        right={right}
        onRightPress={onRightPress}
        rightLabel={rightLabel}
      />
      {children}
    </Screen>
  );
}
