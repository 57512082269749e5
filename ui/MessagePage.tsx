import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../core/navigation/useNavigation';
import { Message, type MessageProps } from './Message';
import { Screen, type ScreenProps } from './Screen';
import { DIMENSIONS } from './theme/THEME';

export interface MessagePageProps
  extends MessageProps,
    Pick<ScreenProps, 'isLoading' | 'onBackPress' | 'foot'> {}

/** A page that has nothing but something to say, and the ways on at its foot. */
export function MessagePage({ isLoading, onBackPress, foot, ...message }: MessagePageProps) {
  return (
    <Screen navigation={useNavigation()} isLoading={isLoading} onBackPress={onBackPress} foot={foot}>
      <ScrollView contentContainerStyle={styles.middle}>
        <Message {...message} />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', paddingVertical: DIMENSIONS.SPACING.l },
});
