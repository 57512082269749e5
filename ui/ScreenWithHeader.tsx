import { TopHeader, type TopHeaderProps } from './headers/TopHeader';
import { Screen, type ScreenProps } from './Screen';
import { THEME } from './theme/THEME';
import { VynLoader } from './VynLoader';

type Header = Pick<
  TopHeaderProps,
  'titleFontSize' | 'textAlign' | 'right' | 'onRightPress' | 'rightLabel' | 'showBack' | 'paddingBottom'
>;

export interface ScreenWithHeaderProps extends Omit<ScreenProps, 'barStyle' | 'statusBgColor'>, Header {
  title: string;
  /** Called when the customer taps the back arrow. By default, the arrow does the same as Android's back key. */
  onArrowPress?: () => void;
}

/**
 * Renders a page below a coloured header with the title and a back button. The header is also visible while the page
 * loads.
 */
export function ScreenWithHeader({
  title,
  titleFontSize,
  textAlign,
  right,
  onRightPress,
  rightLabel,
  showBack,
  paddingBottom,
  onArrowPress,
  screenBgColor = THEME.bg_primary_background,
  isLoading = false,
  isError = false,
  footer = false,
  children,
  ...screen
}: ScreenWithHeaderProps) {
  return (
    <Screen
      hasSafeArea
      {...screen}
      isError={isError && !isLoading}
      footer={!isLoading && footer}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={screenBgColor}
    >
      <TopHeader
        text={title}
        titleFontSize={titleFontSize}
        textAlign={textAlign}
        onBackPress={onArrowPress ?? screen.onBackPress ?? screen.navigation.goBack}
        right={!isLoading && right}
        onRightPress={onRightPress}
        rightLabel={rightLabel}
        showBack={showBack}
        paddingBottom={paddingBottom}
      />
      {isLoading ? <VynLoader /> : children}
    </Screen>
  );
}
