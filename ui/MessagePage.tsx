/*
 * Places a `Message` in the middle of a `Screen`. The message scrolls if it is too long, while the
 * back arrow stands outside the scroll view and stays in place.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../core/navigation/useNavigation';
import { ARROW_TOP } from './headers/BackArrow';
import { Message, type MessageProps } from './Message';
import { Screen, type ScreenProps } from './Screen';
import { DIMENSIONS } from './theme/THEME';

export interface MessagePageProps
  extends MessageProps,
    Pick<ScreenProps, 'isLoading' | 'onBackPress' | 'footer'> {
  /** Back arrow at the top of the page. Only needed if the footer has no button that leaves the page. */
  back?: ReactNode;
}

/**
 * Whatever isn't named here goes on to `Message`, so a further prop for `Screen` has to be picked
 * out by name.
 */
export function MessagePage({ isLoading, onBackPress, footer, back, ...message }: MessagePageProps) {
  return (
    <Screen navigation={useNavigation()} isLoading={isLoading} onBackPress={onBackPress} footer={footer}>
      {back && <View style={styles.back}>{back}</View>}
      <ScrollView contentContainerStyle={styles.middle}>
        <Message {...message} />
      </ScrollView>
    </Screen>
  );
}

/**
 * `flexGrow` lets a short message fill the height and be centred, yet a long one can still outgrow
 * the screen and scroll.
 */
const styles = StyleSheet.create({
  back: { alignItems: 'flex-start', paddingTop: ARROW_TOP, paddingLeft: '7.5%' },
  middle: { flexGrow: 1, justifyContent: 'center', paddingVertical: DIMENSIONS.SPACING.l },
});
