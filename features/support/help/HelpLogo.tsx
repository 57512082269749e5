import { StyleSheet, View } from 'react-native';
import { Image } from '../../../ui/Image';
import { THEME } from '../../../ui/theme/THEME';

/** Shows an icon from a URL on a round background. If the icon can't be loaded, only the background is visible. */
export const HelpLogo = ({ url, size }: { url: string; size: number }) => (
  <View style={[styles.ground, { width: size, height: size, borderRadius: size / 2 }]}>
    {url !== '' && (
      <Image source={url} contentFit="contain" style={{ width: size * 0.55, height: size * 0.55 }} />
    )}
  </View>
);

const styles = StyleSheet.create({
  ground: { alignItems: 'center', justifyContent: 'center', backgroundColor: THEME.bg_blue_tint },
});
