/*
 * Shows a video's still picture above its title and passes the video's link to pressAction when
 * pressed. The video doesn't play in the card; what happens with the link is up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynStoreImage } from '../../../../ui/VynStoreImage';
import { VynText } from '../../../../ui/VynText';
import type { CardProps } from './CardProps';

/**
 * A video without a picture or title can still be opened, as the link is the one field required.
 */
export interface RepaymentVideo {
  image?: string;
  title?: string;
  link: string;
}

export function VideoCard({ data, pressAction }: CardProps<RepaymentVideo, [link: string]>) {
  const { image, title, link } = data;
  // Logged under an action name of its own, which keeps videos apart from articles in the same
  // page's events.
  const open = () => {
    EventLogger.actionEvent({ pageName: 'DashboardHome', action: 'RepaymentVideoClick', type: title });
    pressAction?.(link);
  };
  return (
    <Touchable onPress={open} style={styles.card}>
      <VynStoreImage uri={image} width="88.8%" containerStyle={styles.picture} showPlaceholder />
      <View style={styles.title}>
        <VynText size="xxs" fontStyle="semiBold" numberOfLines={1} adjustsFontSizeToFit>
          {title}
        </VynText>
      </View>
    </Touchable>
  );
}

/**
 * On a screen 400 wide the card is 152 wide. Picture and title share the width of 88.8% so that
 * their edges line up, and the title takes the height that the picture leaves.
 */
const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH * 0.38,
    height: 200,
    alignItems: 'center',
    paddingTop: '5%',
    borderRadius: 12,
    borderWidth: 2,
    borderColor: THEME.divider_grey,
    backgroundColor: THEME.bg_white,
  },
  picture: { width: '88.8%', height: '80%', borderRadius: 12 },
  title: { flex: 1, width: '88.8%', justifyContent: 'center' },
});
