import { StyleSheet, View } from 'react-native';
import { openLink } from '../../../core/links/openLink';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynText } from '../../../ui/VynText';

export const OutsideLink = ({ text, url }: { text: string; url: string }) => (
  <View>
    <VynText size="xs">{text}</VynText>
    <Touchable role="link" onPress={() => openLink(url)} style={styles.link}>
      <VynText size="xs" fontStyle="semiBold" color="primary" underline>
        {url.replace('https://', '')}
      </VynText>
    </Touchable>
  </View>
);

/**
 * The minimum height keeps the small text easy to tap.
 */
const styles = StyleSheet.create({ link: { minHeight: 44, justifyContent: 'center' } });
