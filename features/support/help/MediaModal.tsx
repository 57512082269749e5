/*
 * Full-screen viewer for one picture or video on a dark backdrop. It is open as long as `media`
 * isn't null, and the close button and the layer itself both report through `onClose`; the parent
 * must then set `media` to null. `Content` picks the picture, the video player or an error text.
 */
import { StyleSheet, View } from 'react-native';
import { webOriginOf } from '../../../core/links/addresses';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import type { FaqMediaItem } from './faq';
import { VideoWebView } from './VideoWebView';

/**
 * A media item from the help data together with its kind, which the code that opens the modal has
 * to supply.
 */
export interface Media extends FaqMediaItem {
  type: 'video' | 'picture';
}

export function MediaModal({ media, onClose }: { media: Media | null; onClose: () => void }) {
  // `media` becomes null as soon as the modal is closed. The last item is kept so that picture and
  // title don't vanish while the layer fades out.
  const shown = useLastNonNull(media);
  return (
    <ModalLayer
      isVisible={media !== null}
      onClose={onClose}
      entrance="fade"
      swipe="upOrDown"
      label={shown?.title}
      backdropColor={`${THEME.bg_black}E6`}
      style={styles.middle}
    >
      <Touchable label="Close" onPress={onClose} style={styles.close}>
        <Icon name="close" color={THEME.text_white} />
      </Touchable>
      {shown && <Content {...shown} />}
      <VynText color="white" numberOfLines={4} style={styles.title}>
        {shown?.title}
      </VynText>
    </ModalLayer>
  );
}

function Content({ type, url }: Media) {
  if (type === 'picture')
    return <VynStoreImage uri={url} width={SCREEN_WIDTH} containerStyle={styles.picture} showPlaceholder />;
  // A video is only handed to the web view if `webOriginOf` returns an origin for its URL. For any
  // other URL the customer sees the message below.
  if (webOriginOf(url)) return <VideoWebView url={url} />;
  return (
    <View style={styles.unplayable}>
      <VynText color="white">We couldn’t play this video.</VynText>
    </View>
  );
}

/**
 * A picture is limited to 70% of the screen height, for example 560 of 800, which leaves room for
 * the close button and the title.
 */
const styles = StyleSheet.create({
  middle: { justifyContent: 'center' },
  close: {
    alignSelf: 'flex-end',
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    marginRight: DIMENSIONS.SPACING.s,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { maxHeight: SCREEN_HEIGHT * 0.7 },
  title: { alignSelf: 'center', maxWidth: DIMENSIONS.CONTAINER_WIDTH, marginTop: DIMENSIONS.SPACING.r },
  unplayable: { padding: DIMENSIONS.SPACING.xl },
});
