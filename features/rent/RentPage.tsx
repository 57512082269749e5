/*
 * Gives the rent pages a common frame: a header, a scrolling column and, on request,
 * pull-to-refresh. Props that it doesn't use itself go straight to `ScreenWithHeader`, while
 * `backTo` decides where the customer goes on leaving the page.
 */
import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import { PullToRefresh } from '../../ui/PullToRefresh';
import { ScreenWithHeader } from '../../ui/ScreenWithHeader';
import { DIMENSIONS } from '../../ui/theme/THEME';

interface RentPageProps
  extends Pick<
    ComponentProps<typeof ScreenWithHeader>,
    'title' | 'footer' | 'isLoading' | 'isError' | 'errorConfig' | 'screenBgColor'
  > {
  /**
   * Page that the back button opens, or a function that the button calls. Set this prop if the customer must not return
   * to a completed step. By default, the back button opens the previous page.
   */
  backTo?: 'RentDashboard' | 'RentHistory' | 'PrimaryControls' | (() => void);
  /**
   * Without this function, the page has no refresh control.
   */
  onRefresh?: ComponentProps<typeof PullToRefresh>['onRefresh'];
  isCentred?: boolean;
  children?: ReactNode;
}

export function RentPage({ backTo, onRefresh, isCentred, children, ...page }: RentPageProps) {
  const navigation = useNavigation();
  // Tries a function first, then a page name, then the previous page.
  const leave = () => {
    if (typeof backTo === 'function') backTo();
    else if (backTo) navigation.navigate(backTo);
    else navigation.goBack();
    // By React Native's convention for back handlers, true means that the press has been dealt
    // with.
    return true;
  };
  // `onErrorBackScreen` takes a name, so a function in `backTo` is replaced by 'pop' there.
  return (
    <ScreenWithHeader
      {...page}
      navigation={navigation}
      onBackPress={leave}
      onErrorBackScreen={typeof backTo === 'string' ? backTo : 'pop'}
    >
      <ScrollView
        contentContainerStyle={[styles.page, isCentred && styles.centred]}
        keyboardShouldPersistTaps="handled"
        refreshControl={onRefresh && <PullToRefresh title="Refreshing" onRefresh={onRefresh} />}
      >
        {children}
      </ScrollView>
    </ScreenWithHeader>
  );
}

/**
 * `flexGrow` stretches short content to the full height; without it, `centred` would have no spare
 * room to centre in.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  centred: { justifyContent: 'center' },
});
