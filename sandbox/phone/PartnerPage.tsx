/*
 * Draws a partner's page as one scrolling column with two parts. The first part has the texts,
 * rows, children and main buttons and fills the view except for a narrow strip. The second part
 * has the remaining choices and starts in that strip, so that the user sees there is more below.
 * `sortChoices` decides which button goes where, and a press runs the function that the caller has
 * paired with the label.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '../../ui/Text';
import { type Choice, type PartnerPage as Content, look, sortChoices } from '../partnerPage';
import type { SdkRow } from '../sdkPages';

/**
 * Each choice of this page carries a function without arguments, which runs when its button is
 * pressed.
 */
interface Props extends Content<() => void> {
  rows?: readonly SdkRow[];
  /** Data for tests and developers, which the page shows below the edge of the screen. */
  data?: string;
  /** Content above the buttons. */
  children?: ReactNode;
}

/** Simulates a page of a partner's native SDK. `page` in `webPage.ts` renders web pages in the same way. */
export function PartnerPage({ rows = [], data, children, ...content }: Props) {
  // `content` holds whatever isn't named in the parameters, including the choices, so it can go to
  // `sortChoices` as it is.
  const { partner, title, text } = content;
  const { blue, cancel, others } = sortChoices(content);
  // The window's height is only the first guess. `onLayout` replaces it with the scroll view's own
  // height, which is smaller where something stands above the page, such as the head with the back
  // button in `PhoneOverlay`.
  const [height, setHeight] = useState(useWindowDimensions().height);
  // With a view of 800 and an edge of 40, the first part is at least 760 high, and the line "Other
  // choices ↓", whose line height is also `look.edge`, fills the last 40. Longer content pushes
  // the footer further down. `data` is part of the footer, so it appears only together with other
  // choices.
  return (
    <ScrollView onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={styles.page}>
      <View style={[styles.first, { minHeight: height - look.edge }]}>
        <Text style={styles.partner}>{partner}</Text>
        {title && <Text style={styles.title}>{title}</Text>}
        {text && <Text style={styles.text}>{text}</Text>}
        {rows.map((row, index) => (
          <View key={index} style={styles.row}>
            <View style={styles.rowTexts}>
              <Text style={styles.rowName}>{row.name}</Text>
              <Text style={styles.rowDetails}>{row.details}</Text>
            </View>
            {row.amount && <Text style={styles.rowName}>{row.amount}</Text>}
          </View>
        ))}
        {children}
        <View style={styles.buttons}>
          <Buttons choices={blue} kind="blue" />
          <Buttons choices={cancel} kind="cancel" />
        </View>
      </View>
      {others.length > 0 && (
        <View style={styles.footer}>
          <Text style={styles.more}>Other choices ↓</Text>
          {data && <Text style={styles.others}>{data}</Text>}
          <Buttons choices={others} kind="others" />
        </View>
      )}
    </ScrollView>
  );
}

/**
 * `kind` is also the name of the text style, so a new kind needs a style of the same name. Labels
 * serve as React keys and must differ within one list.
 */
const Buttons = ({ choices, kind }: { choices: Choice<() => void>[]; kind: 'blue' | 'cancel' | 'others' }) =>
  choices.map(([label, onPress]) => (
    <Pressable
      key={label}
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.button, kind === 'blue' && styles.blueButton]}
    >
      <Text style={styles[kind]}>{label}</Text>
    </Pressable>
  ));

// These styles don't follow the app's design, because they represent other companies.
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  first: { padding: 24 },
  partner: { fontSize: 16, lineHeight: 24, fontWeight: '700', color: look.ink },
  title: { marginTop: 24, fontSize: 28, lineHeight: 36, fontWeight: '700', color: look.ink },
  text: { marginTop: 8, fontSize: 16, lineHeight: 24, color: look.text },
  row: { flexDirection: 'row', gap: 16, marginTop: 16 },
  rowTexts: { flex: 1 },
  rowName: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: look.ink },
  rowDetails: { fontSize: 14, lineHeight: 20, color: look.text },
  buttons: { marginTop: 32 },
  button: { padding: 12 },
  blueButton: { marginBottom: 8, borderRadius: 12, backgroundColor: look.blue },
  blue: { fontSize: 16, lineHeight: 24, fontWeight: '600', textAlign: 'center', color: '#FFFFFF' },
  cancel: { fontSize: 16, lineHeight: 24, fontWeight: '600', textAlign: 'center', color: look.blue },
  others: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: look.grey },
  footer: { paddingHorizontal: 24, paddingBottom: 24 },
  more: { fontSize: 16, lineHeight: look.edge, textAlign: 'center', color: look.grey },
});
