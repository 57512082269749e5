/*
 * Draws a store's square logo box, with the image at `url` if there is one and an icon otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/icons/Icon';
import { THEME } from '../../ui/theme/THEME';
import { VynStoreImage } from '../../ui/VynStoreImage';
import { emiStore } from './emiStore';

interface StoreLogoProps {
  url?: string;
  /** Category whose icon replaces a missing logo. */
  categoryCode?: string;
  size?: number;
}

export function StoreLogo({ url, categoryCode, size = 50 }: StoreLogoProps) {
  const box = [styles.box, { width: size, height: size }];
  // An empty `url` counts as missing too, so the box falls back to an icon.
  if (url) return <VynStoreImage uri={url} width={size} containerStyle={box} />;
  // Finds nothing if the code is missing or not listed; the general store icon is drawn then.
  const category = emiStore.find(({ code }) => code === categoryCode);
  return (
    <View style={[box, styles.category]}>
      {category ? category.logoIcon() : <Icon name="store" color={THEME.text_blue} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 12, overflow: 'hidden' },
  category: { alignItems: 'center', justifyContent: 'center', backgroundColor: THEME.bg_blue_tint },
});
