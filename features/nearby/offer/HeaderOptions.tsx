/*
 * Renders two buttons for the header of a store's page and the menu that belongs to the second
 * one. The like state comes from `useShopLike`, while the menu entries are computed from the shop
 * on each render. The menu is drawn in a modal layer, so its position is set by padding from the
 * screen edges and not by the button. Each button logs its press before it acts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { Shop } from '../../../shared/nearby/Shop';
import { useShopLike } from '../../../shared/nearby/useShopLike';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, SHADOW, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';
import { storeOptions } from './storeOptions';

const pageName = 'AroundYouOfferDetails';

/**
 * Header buttons of a store's page: a heart to like the store, and a menu to call the store, get directions or share
 * it.
 */
export function HeaderOptions({ shop }: { shop: Shop }) {
  const { isLiked, toggle } = useShopLike(shop);
  // Set to true only by the menu button and back to false only by `onClose` of the layer.
  const [isOpen, setIsOpen] = useState(false);
  // The layer starts at the top of the screen, so the menu is moved down by this inset plus a
  // tenth of the screen height. With an inset of 40 and a height of 800, the padding is 40 + 80 =
  // 120.
  const { top } = useInsets();
  // May be empty, and then the menu button isn't rendered. The `text` of an option is also its
  // React key, so two options of a store must not have the same text.
  const options = storeOptions(shop);
  const like = () => {
    // The same action is logged for liking and for removing the like, because `toggle` handles
    // both directions.
    EventLogger.actionEvent({ pageName, action: 'LikeCtaClick' });
    toggle();
  };
  const openOptions = () => {
    EventLogger.actionEvent({ pageName, action: 'OptionsIconPress' });
    setIsOpen(true);
  };
  return (
    <View style={styles.buttons}>
      <Touchable
        label="Like this store"
        role="switch"
        state={{ checked: isLiked }}
        onPress={like}
        style={styles.button}
      >
        <Icon
          name="favorite"
          color={isLiked ? THEME.bg_brick_red : THEME.text_white}
          fill={isLiked ? THEME.bg_brick_red : 'none'}
        />
      </Touchable>
      {options.length > 0 && (
        <Touchable label="More" state={{ expanded: isOpen }} onPress={openOptions} style={styles.button}>
          <Icon name="more-vert" color={THEME.text_white} />
        </Touchable>
      )}
      <ModalLayer
        isVisible={isOpen}
        onClose={() => setIsOpen(false)}
        entrance="fromRight"
        backdropColor="transparent"
        label="More options for this store"
        style={[styles.corner, { paddingTop: top + SCREEN_HEIGHT * 0.1 }]}
      >
        <View style={styles.options}>
          {options.map(({ text, icon, action }) => (
            <Touchable key={text} onPress={action} style={styles.option}>
              <Icon name={icon} size={20} color={THEME.text_blue} />
              <VynText fontStyle="medium">{text}</VynText>
            </Touchable>
          ))}
        </View>
      </ModalLayer>
    </View>
  );
}

/**
 * The buttons and menu rows use `MIN_TOUCH_SIZE`, so they stay easy to hit even though the icons
 * are smaller. Rows set it as a minimum height and can grow with larger text. The menu also has
 * only a minimum width: on a screen 400 wide it is at least 180, and longer texts widen it.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row' },
  button: { width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
  corner: { justifyContent: 'flex-start', alignItems: 'flex-end', paddingRight: DIMENSIONS.SPACING.r },
  options: {
    minWidth: SCREEN_WIDTH * 0.45,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 12,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_3,
  },
  option: {
    minHeight: MIN_TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
  },
});
