/*
 * Lays out one page of the welcome slider from top to bottom: titles, animated scene, bullet
 * points and a control that the caller passes as children. The texts and the scene come from a
 * WelcomePage, while isPlaying comes from the slider and is handed on to the scene. The same flag
 * hides a page that isn't playing from screen readers, so they don't read pages that are out of
 * view.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SceneProps } from '../../../shared/launch/welcome/Layer';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { WelcomePage } from './welcomePages';

interface SliderCompProps extends WelcomePage, SceneProps {
  children: ReactNode;
}

/** Shows a page of the welcome slider. Its picture is animated each time the page scrolls into view. */
export const SliderComp = ({ title, subTitle, Scene, bullets, isPlaying, children }: SliderCompProps) => (
  <View style={styles.page} aria-hidden={!isPlaying}>
    <View style={styles.titles}>
      <VynText size="xl" fontStyle="bold" numberOfLines={2} adjustsFontSizeToFit accessibilityRole="header">
        {title}
      </VynText>
      {subTitle && (
        <VynText size="m" color={THEME.text_body_main} numberOfLines={1} adjustsFontSizeToFit>
          {subTitle}
        </VynText>
      )}
    </View>
    <View style={styles.scene}>
      <Scene isPlaying={isPlaying} />
    </View>
    <BulletPointList bullets={bullets} />
    <View style={styles.control}>{children}</View>
  </View>
);

/**
 * The text serves as the React key, so two bullets of one page must not have the same text.
 */
const BulletPointList = ({ bullets }: Pick<WelcomePage, 'bullets'>) => (
  <View style={styles.bullets}>
    {bullets.map(({ icon, text }) => (
      <View key={text} style={styles.bullet}>
        <RoundIcon name={icon} size={44} />
        <VynText size="s" textAlign="left" numberOfLines={2} adjustsFontSizeToFit style={styles.text}>
          {text}
        </VynText>
      </View>
    ))}
  </View>
);

/**
 * The scene is a square limited by both screen sides, so it leaves room for the texts on short
 * screens. On a screen of 400 by 800, the sides are 320 and 304, so the scene is 304 wide and
 * high.
 */
const SCENE = Math.min(SCREEN_WIDTH * 0.8, SCREEN_HEIGHT * 0.38);
const styles = StyleSheet.create({
  page: { flexGrow: 1, width: SCREEN_WIDTH, alignItems: 'center', justifyContent: 'space-evenly' },
  titles: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.xs },
  scene: { width: SCENE, height: SCENE },
  bullets: { width: SCREEN_WIDTH * 0.7, gap: DIMENSIONS.SPACING.sm },
  bullet: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { flex: 1 },
  control: { height: 56, justifyContent: 'center' },
});
