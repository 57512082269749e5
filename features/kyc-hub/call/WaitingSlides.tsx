import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

const slides = [
  { text: "You're in a well lit room", subject: 'lamp' },
  { text: 'You have a good internet connection', subject: 'signal' },
  { text: 'You have the PAN card, pen and paper handy', subject: 'papers' },
] as const;

/** Shows tips for a successful video call, one after the other, while the applicant waits for an agent. */
export function WaitingSlides() {
  const [index, setIndex] = useState(0);
  useEffect(() => {
    const turning = setInterval(() => setIndex((now) => (now + 1) % slides.length), 2000);
    return () => clearInterval(turning);
  }, []);
  const { text, subject } = slides[index];
  return (
    <View style={styles.slide}>
      <VynText color={THEME.text_body_main}>For a smooth process, make sure</VynText>
      <VynText size="r" fontStyle="bold" numberOfLines={2} style={styles.text}>
        {text}
      </VynText>
      <KycIllustration subject={subject} width={SCREEN_WIDTH * 0.6} />
      <View style={styles.dots}>
        {slides.map((slide, place) => (
          <View key={slide.text} style={[styles.dot, place === index && styles.active]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slide: { alignItems: 'center', gap: 12 },
  // Space for two lines of text. Otherwise the picture below would move when the next tip has only one line.
  text: { width: SCREEN_WIDTH * 0.8, minHeight: 50 },
  dots: { flexDirection: 'row', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: THEME.bg_button_gray },
  active: { width: 22, backgroundColor: THEME.bg_button },
});
