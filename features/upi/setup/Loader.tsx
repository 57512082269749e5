/*
 * Fills the picture slot of StepView with the loading animation; both texts are required here,
 * although StepView itself accepts a step without them.
 */
import { StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { type StepTexts, StepView } from './StepView';

export const Loader = (texts: Required<StepTexts>) => (
  <StepView
    {...texts}
    picture={
      <View style={styles.box}>
        <LoaderAnimation width="60%" height="60%" />
      </View>
    }
  />
);

/**
 * On a screen 400 wide the box is 160, and the animation inside it takes 60% of that, 96.
 */
const SIZE = SCREEN_WIDTH * 0.4;
const styles = StyleSheet.create({
  box: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
});
