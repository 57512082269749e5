/*
 * Shows one offer detail of a campaign as a tile, with an optional picture above a bold title and
 * a smaller description.
 */
import { StyleSheet, View } from 'react-native';
import { stringAt } from '../../../core/helpers/lookups';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';

export function DetailsContainer({ detail }: { detail: Record<string, unknown> }) {
  const imageUrl = stringAt('imageUrl', detail);
  return (
    <View style={styles.tile}>
      {imageUrl && <VynStoreImage uri={imageUrl} contentFit="contain" containerStyle={styles.picture} />}
      <VynText fontStyle="bold">{stringAt('title', detail)}</VynText>
      <VynText size="xxs" color={THEME.text_body_main}>
        {stringAt('description', detail)}
      </VynText>
    </View>
  );
}

/**
 * At a width of 45%, two tiles fit side by side in the wrapping row on the jackpot page, which
 * leaves 10% between them.
 */
const styles = StyleSheet.create({
  tile: { width: '45%', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  picture: { width: 64, height: 64 },
});
