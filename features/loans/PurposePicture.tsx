import { StyleSheet, View } from 'react-native';
import { CategoryDrawing } from '../../ui/categories/CategoryDrawing';
import { categoryLook } from '../../ui/categories/categoryLook';

/** Icon categories by loan purpose. Purposes that aren't in this list show a wallet icon. */
const categories: Readonly<Record<string, string>> = {
  Travel: 'travel',
  Shopping: 'shopping',
  Gadget: 'electronics',
  Education: 'education',
  Healthcare: 'med',
};

interface PurposePictureProps {
  /** Purpose from the backend, such as "Travel". */
  purpose: string;
  size?: number;
}

export function PurposePicture({ purpose, size = 44 }: PurposePictureProps) {
  const category = Object.hasOwn(categories, purpose) ? categories[purpose] : 'wallet';
  const { glyph, colour, tint } = categoryLook(category);
  return (
    <View
      style={[styles.badge, { width: size, height: size, borderRadius: size / 2, backgroundColor: tint }]}
    >
      <CategoryDrawing glyph={glyph} colour={colour} size={size / 2} />
    </View>
  );
}

const styles = StyleSheet.create({ badge: { alignItems: 'center', justifyContent: 'center' } });
