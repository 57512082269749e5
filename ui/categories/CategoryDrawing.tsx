import Svg, { Path } from 'react-native-svg';
import { type CategoryGlyph, categoryGlyphs } from './categoryGlyphs';

interface CategoryDrawingProps {
  glyph: CategoryGlyph;
  colour: string;
  size: number;
}

/** Draws the icon of a spend category. Get `glyph` and `colour` from `categoryLook`. */
export const CategoryDrawing = ({ glyph, colour, size }: CategoryDrawingProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
    <Path
      d={categoryGlyphs[glyph]}
      stroke={colour}
      strokeWidth={1.8}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
