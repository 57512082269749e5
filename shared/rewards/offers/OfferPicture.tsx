import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '../../../ui/theme/palette';
import { VynStoreImage } from '../../../ui/VynStoreImage';

/** Pictures for offers without an image: a bag, a ticket, a parcel and a cup. `ground` is the background colour. */
const offerOutSideImages: readonly [ground: string, drawing: ReactElement][] = [
  [
    palette.blueTint,
    <>
      <Path d="M124 66H196L204 136H116Z" fill={palette.blue} />
      <Path
        d="M142 82V60A18 18 0 0 1 178 60V82"
        stroke={palette.deepBlue}
        strokeWidth={6}
        strokeLinecap="round"
      />
    </>,
  ],
  [
    palette.amberTint,
    <>
      <Path d="M104 62H216V84A12 12 0 0 0 216 108V130H104V108A12 12 0 0 0 104 84Z" fill={palette.gold} />
      <Path d="M180 68V124" stroke={palette.amber} strokeWidth={4} strokeDasharray="6 7" />
      <Circle cx={140} cy={96} r={12} fill={palette.amber} />
    </>,
  ],
  [
    palette.greenTint,
    <>
      <Rect x={112} y={76} width={96} height={60} rx={6} fill={palette.green} />
      <Path
        d="M106 64H214V84H106ZM160 64V136M160 64C130 60 136 34 160 62C184 34 190 60 160 64Z"
        fill={palette.green}
        stroke={palette.greenTint}
        strokeWidth={5}
      />
    </>,
  ],
  [
    palette.line,
    <>
      <Path d="M116 70H188V104A28 28 0 0 1 160 132H144A28 28 0 0 1 116 104Z" fill={palette.deepBlue} />
      <Path d="M188 80H198A12 12 0 0 1 198 104H188" stroke={palette.deepBlue} strokeWidth={6} />
      <Path
        d="M138 58C130 50 146 46 138 38M160 58C152 50 168 46 160 38"
        stroke={palette.muted}
        strokeWidth={5}
        strokeLinecap="round"
      />
    </>,
  ],
];

interface OfferPictureProps {
  url?: string;
  /** Accessibility label of the image. Leave it out if a text beside the image already names the offer. */
  label?: string;
  randomImageIndex?: number;
  style?: StyleProp<ViewStyle>;
}

/** Shows the image of an offer or a campaign. If there is no image, shows one of the app's own pictures. */
export function OfferPicture({ url, label, randomImageIndex = 0, style }: OfferPictureProps) {
  if (url)
    return <VynStoreImage uri={url} label={label} showPlaceholder containerStyle={[styles.box, style]} />;
  const [ground, drawing] = offerOutSideImages[randomImageIndex] ?? offerOutSideImages[0];
  return (
    <View style={[styles.box, { backgroundColor: ground }, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 320 180" fill="none">
        {drawing}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ box: { width: '100%', height: '100%', overflow: 'hidden' } });
