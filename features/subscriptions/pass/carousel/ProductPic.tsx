/*
 * Shows a picture centred in a square of 200 by 200, scaled to fit without being cropped.
 */
import { StyleSheet } from 'react-native';
import { VynStoreImage } from '../../../../ui/VynStoreImage';

/** A picture of something that is sold. */
export const ProductPic = ({ data }: { data: string }) => (
  <VynStoreImage uri={data} width={200} containerStyle={styles.picture} contentFit="contain" />
);

const styles = StyleSheet.create({ picture: { width: 200, height: 200, alignSelf: 'center' } });
