import { type ReactNode, useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen, type ScreenProps } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { useConsentFlow } from './useConsentFlow';
import { useExits } from './useExits';

interface ConsentFlowPageProps extends Pick<ScreenProps, 'footer' | 'isLoading' | 'screenBgColor'> {
  /** Title of the page. Pages without a title only show a loading indicator. */
  title?: string;
  subTitle?: string;
  /** True while a request is pending. The customer can't leave the page during that time. */
  isBusy?: boolean;
  children?: ReactNode;
}

/**
 * Layout of the pages with which the customer shares bank accounts. The customer can leave without a consent. If
 * sharing fails, an error page opens.
 */
export function ConsentFlowPage({
  title,
  subTitle,
  isBusy = false,
  isLoading = false,
  footer,
  screenBgColor,
  children,
}: ConsentFlowPageProps) {
  const navigation = useNavigation();
  const { BACK } = useExits();
  const hasFailed = useConsentFlow((state) => state.hasFailed);
  useEffect(() => {
    if (hasFailed) navigation.whenFocused(() => navigation.navigate('AccountAggregatorErrorScreen'));
  }, [hasFailed, navigation]);

  const isBarred = isBusy || isLoading || !title;
  const leave = () => {
    if (!isBarred) BACK();
    return true;
  };
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      onBackPress={leave}
      screenBgColor={screenBgColor}
      isLoading={isLoading}
      footer={footer}
    >
      {title && (
        <CommonHeader
          text={title}
          subText={subTitle}
          color={THEME.text_white}
          backgroundColor={THEME.tabs_top_primary}
          onBackPress={leave}
        />
      )}
      {children}
    </Screen>
  );
}
