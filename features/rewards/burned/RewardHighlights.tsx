/*
 * Shows one tall picture in a scroll view, with a loader over it until it has loaded. On iOS, the
 * source is the URL from the first render on; elsewhere it stays unset until the caching attempt
 * has finished. From then on, the callbacks of the image drive the state to shown or failed, with
 * one detour from a cached file to the URL.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { analytics } from '../../../platform/analytics';
import { os } from '../../../platform/os';
import { cacheImage } from '../../../shared/sharing/cacheImage';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Image } from '../../../ui/Image';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';

const address = API_URLS.vynRewardsHighlightsUrl;

/** Page that consists of one long image about the rewards. On Android, the image is cached in a file. */
export default function RewardHighlights() {
  const navigation = useNavigation();
  // While this is undefined, no image is mounted, so neither of its callbacks can run and the
  // loader stays.
  const [source, setSource] = useState(os.name === 'ios' ? address : undefined);
  // A cached file that can't be shown leaves this at 'loading', because the URL is tried next. An
  // error with the URL itself sets 'failed', which also unmounts the image.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  useFocusEffect(() => analytics.event('Page_RewardHLs'));
  useEffect(() => {
    if (os.name === 'ios') return;
    let isShown = true;
    // Uses the URL if caching yields no file. The flag keeps a late result from setting state
    // after the page has been unmounted.
    cacheImage(address).then((file) => isShown && setSource(file ?? address));
    return () => {
      isShown = false;
    };
  }, []);

  const leave = () => {
    navigation.navigate('Rewards');
    return true;
  };
  return (
    <ScreenWithHeader
      navigation={navigation}
      onBackPress={leave}
      title="VynRewards Highlights"
      titleFontSize="m"
      screenBgColor={THEME.bg_white}
      footer={
        <VynButton
          text="Got It"
          onPress={() => {
            // Sent for the button alone, as the back action calls `leave` directly.
            analytics.event('Action_RewardsHLsGotIt');
            leave();
          }}
        />
      }
    >
      <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
        {state === 'failed' && <ListError hasFailed header="We couldn’t load this page." description="" />}
        {state !== 'failed' && (
          <View style={styles.picture}>
            {source && (
              <Image
                source={source}
                contentFit="contain"
                contentPosition="top"
                accessibilityLabel="How reward points work"
                onLoad={() => setState('shown')}
                // Loads the image from its URL if the cached file can't be shown.
                onError={() => (source === address ? setState('failed') : setSource(address))}
                style={StyleSheet.absoluteFill}
              />
            )}
            {state === 'loading' && <VynLoader />}
          </View>
        )}
      </ScrollView>
    </ScreenWithHeader>
  );
}

/**
 * The fixed height reserves the space before the image arrives, so the page doesn't grow on load.
 * The image is stretched over this box absolutely and needs the box to have a size of its own.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
  picture: { width: SCREEN_WIDTH, height: 803 },
});
