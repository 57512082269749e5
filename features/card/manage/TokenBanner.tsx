/*
 * Offers the customer two ways into TokenNavigator: the arrow opens the token dashboard and the
 * button opens the creation of tokens. Whether the banner appears is decided once, from the
 * networks of the customer's cards, and is reported at each focus.
 */
import { useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { BannerButton } from '../banners/BannerButton';
import { BannerTexts } from '../banners/BannerTexts';
import { FeatureBanner } from '../banners/FeatureBanner';
import { CardDetailsList } from '../details/CardDetailsList';
import { TokensPicture } from './bannerPictures';
import { tokenScreens } from './tokenScreens';

const pageName = 'Page_MyQuorvel';

interface TokenBannerProps {
  navigation: Pick<AppNavigator, 'navigate' | 'currentRouteName'>;
}

/** The way to the card's tokens at merchants. A RuPay card alone can have none. */
export function TokenBanner({ navigation }: TokenBannerProps) {
  // The initializer runs only at the first render, so the card list must be loaded before the
  // banner mounts, and later changes don't affect it. A list with RUPAY and VISA joins to
  // "RUPAY,VISA" and shows the banner, as does an empty list.
  const [isVisible] = useState(() => new CardDetailsList().getAllCardsNetworkList().join() !== 'RUPAY');
  // Stands before the early return, so that a hidden banner is reported too and the hooks run in
  // the same order.
  useFocusEffect(() => EventLogger.pageEvent({ pageName, TokenBannerVisible: isVisible }));
  if (!isVisible) return null;

  // Returns the press handler, so the current route is read at the press and not at the render.
  const open = (screen: keyof typeof tokenScreens, action: string) => () => {
    EventLogger.actionEvent({ pageName, action });
    navigation.navigate('TokenNavigator', { screen, params: { returnKey: navigation.currentRouteName } });
  };
  return (
    <FeatureBanner
      heading="My Card Tokens"
      picture={<TokensPicture />}
      onArrowPress={open(tokenScreens.tokenDashboard, 'view_token_pressed')}
      arrowLabel="Open my card tokens"
      action={
        <BannerButton
          text="Create New Tokens"
          onPress={open(tokenScreens.tokenPush, 'create_new_token_pressed')}
        />
      }
    >
      <BannerTexts
        title="Card Tokens"
        text="Save your Quorvel securely on your favourite merchants without entering card details."
      />
    </FeatureBanner>
  );
}
