import { TopHeader, type TopHeaderProps } from './headers/TopHeader';
import { Screen, type ScreenProps } from './Screen';
import { THEME } from './theme/THEME';

type Header = Pick<
  TopHeaderProps,
  'titleFontSize' | 'right' | 'onRightPress' | 'rightLabel' | 'showBack' | 'paddingBottom'
>;

export interface TopPageProps extends Omit<ScreenProps, 'barStyle' | 'statusBgColor'>, Header {
  title: string;
  /** Where the arrow leads, if not to where the back key does. */
  onArrowPress?: () => void;
}

/** A page below a coloured band, which holds its title and the way back. */
export function TopPage({
  title,
  titleFontSize,
  right,
  onRightPress,
  rightLabel,
  showBack,
  paddingBottom,
  onArrowPress,
  screenBgColor = THEME.bg_primary_background,
  children,
  ...screen
}: TopPageProps) {
  return (
    <Screen
      {...screen}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={screenBgColor}
    >
      <TopHeader
        text={title}
        titleFontSize={titleFontSize}
        onBackPress={onArrowPress ?? screen.onBackPress ?? screen.navigation.goBack}
        right={right}
        onRightPress={onRightPress}
        rightLabel={rightLabel}
        showBack={showBack}
        paddingBottom={paddingBottom}
      />
      {children}
    </Screen>
  );
}
