/*
 * Draws one picture address as a rounded image, 90% of the screen wide, with a placeholder
 * requested from the image component.
 */
import { StyleSheet } from 'react-native';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../../ui/theme/THEME';
import { VynStoreImage } from '../../../../ui/VynStoreImage';
import type { CardProps } from '../cards/CardProps';

/** A large picture of a campaign page. */
export const PrimaryBannerCard = ({ data }: CardProps<string>) => (
  <VynStoreImage uri={data} width={SCREEN_WIDTH * 0.9} containerStyle={styles.picture} showPlaceholder />
);

const styles = StyleSheet.create({ picture: { borderRadius: DIMENSIONS.BORDER_RADIUS_3 } });
