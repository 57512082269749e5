/*
 * Presents the card with an illustration, a list of topics and a button to go on. A tap on a topic
 * opens 'LiteAboutDetails' with the key of that topic, whose section is then open from the start.
 * Both pages read the same `topics` array, so the keys match. "Proceed" marks the applicant as
 * eligible in `GLOBAL_DATA` and moves on to 'StatusScreen'.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { Floating } from '../../../shared/decision/Floating';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton } from '../../../ui/buttons/VynButton';
import { ARROW_TOP, BackArrow } from '../../../ui/headers/BackArrow';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { topics } from './topics';

/** Introduces the card that is secured by a fixed deposit, with links to all topics about it. */
export default function QVLDetailsScreen() {
  const navigation = useNavigation();
  // The empty dependency list sends the page event once per mount and not on every render.
  useEffect(() => EventLogger.pageEvent({ pageName: 'LiteDetails' }), []);

  const proceed = () => {
    analytics.event('Action_GetQuorvelLite');
    // Set before the navigation, so that the flag already holds when 'StatusScreen' renders.
    GLOBAL_DATA.eligible = true;
    navigation.navigate('StatusScreen');
  };
  // The fade lies over the end of the list, and `pointerEvents="none"` lets touches through to the
  // topics beneath it. Its first colour appends the alpha value `00` to the theme colour, which
  // works only while `bg_white` is a hex colour with six digits.
  return (
    <Screen navigation={navigation} footer={<VynButton text="Proceed" onPress={proceed} />}>
      <View style={styles.fill}>
        <ScrollView contentContainerStyle={styles.page}>
          <BackArrow
            icon="arrow-back"
            color={THEME.text_black}
            onPress={navigation.goBack}
            style={styles.back}
          />
          <PageTitle size="r" fontStyle="bold" style={styles.title}>
            {'Create a refundable FD and activate \n your Quorvel instantly!'}
          </PageTitle>
          <Floating>
            <DecisionIllustration subject="card" />
          </Floating>
          <View>
            {topics.map(({ key, text, icon }) => (
              <DetailTab
                key={text}
                icon={icon}
                text={text}
                onPress={() => navigation.navigate('LiteAboutDetails', { openCollapseKey: key })}
              />
            ))}
          </View>
        </ScrollView>
        <LinearGradient
          pointerEvents="none"
          colors={[`${THEME.bg_white}00`, THEME.bg_white]}
          style={styles.fade}
        />
      </View>
    </Screen>
  );
}

/**
 * The text takes all the free width, which pushes the chevron to the right edge, so the chevrons
 * line up whatever the length of the text.
 */
const DetailTab = ({ icon, text, onPress }: { icon: IconName; text: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.tab}>
    <Icon name={icon} color={THEME.waitlist_blue} />
    <VynText size="xs" fontStyle="semiBold" textAlign="left" style={styles.text}>
      {text}
    </VynText>
    <Icon name="chevron-right" size={20} color={THEME.text_gray} />
  </Touchable>
);

/**
 * Height of the fade and also the bottom padding of the page, so the last topic can be scrolled
 * clear of the fade. The rows use the same value, so the fade covers the height of one row.
 */
const FADE = 65;
const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingTop: ARROW_TOP,
    paddingBottom: FADE,
  },
  back: { alignSelf: 'flex-start' },
  title: { lineHeight: 26 },
  tab: {
    height: FADE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    borderBottomWidth: 1,
    borderColor: THEME.divider_grey,
  },
  text: { flex: 1 },
  fade: { position: 'absolute', bottom: 0, width: SCREEN_WIDTH, height: FADE },
});
