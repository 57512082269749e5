/*
 * Renders two stores of the simulated phone over the app: notifications as cards at the top, and
 * the first open question as a dialog or a full page. Nothing is changed here directly. A press on
 * a notification becomes a "notification" event through `phone.send`, and a press on a question's
 * button calls the question's `choose` with the label. What is on the screen changes when the
 * stores do.
 */
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { TapShield } from '../../ui/TapShield';
import { Text } from '../../ui/Text';
import { TopLayer } from '../../ui/TopLayer';
import { SCREEN_WIDTH } from '../../ui/theme/THEME';
import { PROVIDER } from '../partnerPage';
import { useBanners } from './banners';
import { PartnerPage } from './PartnerPage';
import { phone } from './phone';
import { type Question, useQuestions } from './questions';

/** Shows the system dialogs and notifications of the simulated phone above the app. */
export function PhoneOverlay() {
  // Questions are shown one at a time, and the later ones wait until the first has left the list.
  // With an empty list this is undefined, and no layer is rendered.
  const question = useQuestions(({ questions }) => questions[0]);
  const banners = useBanners((state) => state.banners);
  // Only the last two banners are shown: of A, B and C, these are B and C, while A stays in the
  // store. "box-none" lets touches beside the cards reach the app. Each event carries the banner's
  // id, and the rest tells the cases apart: nothing more for a press on the card, `action` for one
  // of its buttons, `dismissed` for "Clear". A question with a `back` label gets a full page,
  // others a dialog. The page's key is the question's id, so every new page starts with fresh
  // state, scrolled to the top.
  return (
    <>
      <View style={styles.banners} pointerEvents="box-none">
        {banners.slice(-2).map((banner) => (
          <View key={banner.id} style={styles.card}>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`Notification: ${banner.title ?? ''}`}
              onPress={() => phone.send('notification', { id: banner.id })}
            >
              <Text style={styles.title}>{banner.title}</Text>
              <Text style={styles.text}>{banner.body}</Text>
            </Pressable>
            <View style={styles.buttons}>
              {banner.android?.actions?.map(({ title, pressAction }) => (
                <Choice
                  key={pressAction.id}
                  text={title}
                  onPress={() => phone.send('notification', { id: banner.id, action: pressAction.id })}
                />
              ))}
              <Choice
                text="Clear"
                onPress={() => phone.send('notification', { id: banner.id, dismissed: true })}
              />
            </View>
          </View>
        ))}
      </View>
      {question && (
        // `TopLayer` shows the dialog above the app's open sheets.
        <TopLayer>
          {question.back ? <SdkPage key={question.id} question={question} /> : <Dialog question={question} />}
        </TopLayer>
      )}
    </>
  );
}

/** Shows a system dialog of the simulated phone. */
function Dialog({ question: { title, text, picture, choices, choose } }: { question: Question }) {
  // A choice is label, key and answer in one, so the texts of one question must differ. The
  // backdrop takes the touches around the dialog but has no handler, so the dialog can only be
  // left through one of its choices.
  return (
    <View style={styles.backdrop} pointerEvents="auto" role="dialog" aria-label={title}>
      <View style={styles.dialog}>
        <Text style={styles.title}>{title}</Text>
        {picture && <Image source={{ uri: picture }} resizeMode="cover" style={styles.picture} />}
        {text && <Text style={styles.text}>{text}</Text>}
        <View style={styles.choices}>
          {choices.map((choice) => (
            <Choice key={choice} text={choice} onPress={() => choose(choice)} />
          ))}
        </View>
      </View>
    </View>
  );
}

/** Shows a page of the payment SDK, which covers the whole app. */
function SdkPage({
  question: { title, text, rows, choices, blueButtons, back = '', choose },
}: {
  /**
   * `back` is optional in a question, and the default satisfies the type: `PhoneOverlay` renders
   * this page only if the label isn't empty.
   */
  question: Question;
}) {
  // Going back is an answer like any other: it calls `choose` with the back label. `PartnerPage`
  // expects pairs of label and function, so each choice is wrapped in a function that answers with
  // its own label. For pages of `askProvider`, the answer joins the list of choices that goes out
  // with the next request.
  return (
    <View style={styles.page} pointerEvents="auto" role="dialog" aria-label={title}>
      <View style={styles.pageHead}>
        <Choice text={back} onPress={() => choose(back)} />
      </View>
      <PartnerPage
        partner={PROVIDER}
        title={title}
        text={text}
        rows={rows}
        choices={choices.map((choice) => [choice, () => choose(choice)])}
        blueButtons={blueButtons}
      />
      <TapShield />
    </View>
  );
}

/**
 * Text button for all system parts of the overlay: notification actions, dialog choices and the
 * back button.
 */
const Choice = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.choice}>
    <Text style={styles.choiceText}>{text}</Text>
  </Pressable>
);

// These styles don't follow the app's design, because they represent the operating system and other apps.
const styles = StyleSheet.create({
  banners: { position: 'absolute', top: 8, left: 0, right: 0, alignItems: 'center', gap: 8, zIndex: 1000 },
  card: {
    width: '94%',
    maxWidth: 440,
    padding: 16,
    paddingBottom: 4,
    borderRadius: 20,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 4px 24px rgba(15, 27, 51, 0.24)',
  },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end' },
  backdrop: {
    position: 'absolute',
    inset: 0,
    zIndex: 1001,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(15, 27, 51, 0.48)',
  },
  page: {
    position: 'absolute',
    inset: 0,
    width: SCREEN_WIDTH,
    marginHorizontal: 'auto',
    zIndex: 1001,
    backgroundColor: '#FFFFFF',
  },
  pageHead: { flexDirection: 'row', paddingTop: 8, paddingHorizontal: 12 },
  dialog: {
    width: 320,
    maxWidth: '90%',
    padding: 24,
    paddingBottom: 12,
    borderRadius: 24,
    backgroundColor: '#FFFFFF',
  },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: '#1B1D21' },
  text: { marginTop: 4, fontSize: 14, lineHeight: 20, color: '#4B4F57' },
  picture: { height: 140, marginTop: 12, borderRadius: 12 },
  choices: { marginTop: 16 },
  choice: { minHeight: 44, paddingHorizontal: 12, alignItems: 'center', justifyContent: 'center' },
  choiceText: { fontSize: 15, fontWeight: '600', color: '#2A5BD7' },
});
