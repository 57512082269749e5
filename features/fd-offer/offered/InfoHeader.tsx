/*
 * Lays out a card's title with a logo at its right, shared by the cards of this folder.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VynText } from '../../../ui/VynText';

export const InfoHeader = ({ text, logo }: { text: string; logo: ReactNode }) => (
  <View style={styles.row}>
    <VynText fontStyle="semiBold" textAlign="left" style={styles.text}>
      {text}
    </VynText>
    <View style={styles.logo}>{logo}</View>
  </View>
);

/**
 * At 130% of the row's 50, the logo is a square of 65 that extends 7.5 beyond the row above and
 * below.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 50, marginBottom: '7%' },
  text: { flex: 1, marginLeft: '5%' },
  logo: { height: '130%', aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
});
