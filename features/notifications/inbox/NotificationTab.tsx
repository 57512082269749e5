/*
 * Renders one inbox message as a card, with an icon at the side and the texts and buttons beside
 * it. Parts that the message lacks are left out. The card keeps no message state and decides
 * nothing about links: a press hands the whole item and the kind of button to the parent. The only
 * state belongs to the icon, which falls back to the app's symbol if its image can't be loaded.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { CtaButton } from '../../../shared/notifications/CtaButton';
import { QuorvelSymbol } from '../../../ui/branding/QuorvelLogo';
import { Image } from '../../../ui/Image';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { InboxNotification } from './InboxNotification';

interface NotificationTabProps {
  item: InboxNotification;
  /**
   * Receives the item as an argument, so that the list can give all cards the same function. A new
   * closure for each card would make `memo` useless.
   */
  onPress: (item: InboxNotification, ctaType: 'primary' | 'secondary') => void;
}

/** Shows one message of the inbox. The customer can press its buttons, but not the message itself. */
export const NotificationTab = memo(function NotificationTab({ item, onPress }: NotificationTabProps) {
  const { title, body, time, read, categoryIcon, ctaText1, ctaText2, analyticsLabel } = item;
  // Logs a view when the card mounts, and again only if the label changes. A reload that puts a
  // message with the same label at this position logs nothing, but a card that the list unmounts
  // while scrolling logs again when it returns.
  useEffect(() => {
    const pageName = 'NotificationsScreen';
    EventLogger.actionEvent({ action: 'InboxNotificationViewed', pageName, analyticsLabel });
  }, [analyticsLabel]);

  return (
    <View style={[styles.card, !read && styles.unread]}>
      <View style={styles.side}>
        <CategoryIcon address={categoryIcon} />
      </View>
      <View style={styles.texts}>
        {title && (
          <VynText size="m" fontStyle="semiBold" textAlign="left">
            {title}
          </VynText>
        )}
        {body && (
          <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.body}>
            {body}
          </VynText>
        )}
        {time && (
          <VynText size="xxs" fontStyle="semiBold" color={THEME.text_slate_gray} textAlign="left">
            {time}
          </VynText>
        )}
        {(ctaText1 || ctaText2) && (
          <View style={styles.buttons}>
            {ctaText2 && (
              <CtaButton
                text={ctaText2}
                color={THEME.bg_less_prone}
                textColor={THEME.text_black}
                onPress={() => onPress(item, 'secondary')}
              />
            )}
            {ctaText1 && (
              <CtaButton
                text={ctaText1}
                color={THEME.waitlist_blue}
                onPress={() => onPress(item, 'primary')}
              />
            )}
          </View>
        )}
      </View>
    </View>
  );
});

function CategoryIcon({ address }: { address?: string }) {
  // Holds the address that failed instead of a flag. If "a.png" fails and a reload gives this card
  // "b.png", the two differ and the new image is tried, while "a.png" isn't requested again.
  const [missing, setMissing] = useState<string>();
  return address && address !== missing ? (
    <View style={styles.icon}>
      <Image source={address} style={styles.picture} onError={() => setMissing(address)} />
    </View>
  ) : (
    <View style={[styles.icon, styles.badge]}>
      <QuorvelSymbol size={14} />
    </View>
  );
}

/**
 * The picture repeats the radius of 15, because the icon view doesn't clip its children and square
 * corners would stick out of the circle.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    paddingVertical: DIMENSIONS.SPACING.r,
    paddingRight: DIMENSIONS.SPACING.r,
    backgroundColor: THEME.bg_update,
  },
  unread: { backgroundColor: THEME.notification_unread_cyan },
  side: { width: '15%', alignItems: 'center' },
  icon: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  picture: { width: 30, height: 30, borderRadius: 15 },
  badge: { borderWidth: 3, borderColor: THEME.bg_black },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  body: { lineHeight: 18 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 15, marginTop: DIMENSIONS.SPACING.s },
});
