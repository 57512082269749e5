/*
 * Plays the intro video and covers it with a poster until the video reports that it has loaded.
 * The poster has a fallback of its own, a drawn card that needs no network, so something is
 * visible even if neither file arrives.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G } from 'react-native-svg';
import { settings } from '../../../core/settings';
import { Video } from '../../../platform/video';
import { MetalCard } from '../../../ui/branding/MetalCard';
import { Image } from '../../../ui/Image';
import { palette } from '../../../ui/theme/palette';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';

const addressOf = (file: string) => `${settings.webUrl}/assets/splash/${file}`;

interface IntroVideoProps {
  isPaused: boolean;
  onLoaded: () => void;
  onProgress: (position: number) => void;
  onEnd: () => void;
}

/** Full-screen video of the card. Shows a picture until the video plays, and if the video can't be loaded. */
export function IntroVideo({ onLoaded, ...props }: IntroVideoProps) {
  const [isPlaying, setIsPlaying] = useState(false);
  // The parent's callback runs first, because it configures the layout animation that should cover
  // the removal of the poster.
  const show = () => {
    onLoaded();
    setIsPlaying(true);
  };
  return (
    <View style={StyleSheet.absoluteFill} aria-hidden importantForAccessibility="no-hide-descendants">
      <Video url={addressOf('offerscreen.mp4')} onLoaded={show} {...props} />
      {!isPlaying && <Poster />}
    </View>
  );
}

/** Picture to show while the video isn't playing. Until the picture is loaded, a drawing is visible instead. */
function Poster() {
  // Stays false if the picture fails to load, which keeps the drawing on screen.
  const [hasPicture, setHasPicture] = useState(false);
  return (
    <View style={[StyleSheet.absoluteFill, styles.poster]}>
      {!hasPicture && (
        <Svg width={SCREEN_WIDTH} height={SCREEN_WIDTH} viewBox="0 0 320 320" fill="none">
          <Circle cx="160" cy="160" r="150" fill={palette.blue} opacity="0.16" />
          <Circle cx="160" cy="160" r="108" fill={palette.blue} opacity="0.24" />
          <G transform="rotate(-14 160 160)">
            <MetalCard x={38} y={83} />
          </G>
        </Svg>
      )}
      <Image
        source={addressOf('start_application.png')}
        contentFit="contain"
        onLoad={() => setHasPicture(true)}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

/**
 * React Native measures percentage padding against the width, so 32% is 128 on a screen 400 wide.
 */
const styles = StyleSheet.create({
  poster: { paddingTop: '32%', backgroundColor: THEME.bg_black },
});
