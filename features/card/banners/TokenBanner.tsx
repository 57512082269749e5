/*
 * Offers two ways into the card tokens: the arrow opens the list, and the button starts the
 * creation of new ones. Both handlers come from `open`, which logs the action before it navigates.
 * Whether the banner appears is settled when it mounts, and that result is also reported whenever
 * the screen gains focus.
 */
import { useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { TokensPicture } from '../../../shared/card/banners/bannerPictures';
import { mayHaveTokens } from '../../../shared/card/manage/eligibilities';
import { tokenScreens } from '../manage/tokenScreens';
import { BannerButton } from './BannerButton';
import { BannerTexts } from './BannerTexts';
import { FeatureBanner } from './FeatureBanner';

const pageName = 'Page_MyQuorvel';

interface TokenBannerProps {
  navigation: Pick<AppNavigation, 'navigate'>;
}

/** Banner that opens the list of merchants that have saved the card. */
export function TokenBanner({ navigation }: TokenBannerProps) {
  // The function itself is passed, so React calls it only for the first render. A later change in
  // eligibility shows up only after the banner is mounted again.
  const [isVisible] = useState(mayHaveTokens);
  // Stands before the early return because hooks must run on every render. It therefore also
  // reports a hidden banner, with `TokenBannerVisible` set to false.
  useFocusEffect(() => EventLogger.pageEvent({ pageName, TokenBannerVisible: isVisible }));
  if (!isVisible) return null;

  const open = (screen: 'tokenDashboard' | 'tokenPush', action: string) => () => {
    EventLogger.actionEvent({ pageName, action });
    navigation.navigate(screen);
  };
  return (
    <FeatureBanner
      heading="My Card Tokens"
      picture={<TokensPicture />}
      onArrowPress={open(tokenScreens.tokenDashboard, 'view_token_pressed')}
      arrowLabel="See where my card is saved"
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
