import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { TextInput } from '../../../ui/TextInput';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { useReplyToTicketConversation } from './useReplyToTicketConversation';

const LONGEST = 2000;

/** The customer answers the support. */
export default function ReplyToTicketConversation() {
  const navigation = useNavigation();
  const { item, onPressSend, loading } = useReplyToTicketConversation();
  const [text, setText] = useState('');
  const isEmpty = text.trim() === '';

  // Nobody can reply to no ticket.
  useEffect(() => {
    if (!item) navigation.goBack();
  }, [item, navigation]);

  return (
    <Screen navigation={navigation} hasSafeArea>
      <CommonHeader text="Your reply" onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <VynText size="xxs" color="inactive" textAlign="left" numberOfLines={2}>
          {[`#${item?.id}`, item?.subject].filter(Boolean).join(' · ')}
        </VynText>
        <TextInput
          accessibilityLabel="Your reply"
          placeholder="What should we know?"
          placeholderTextColor={THEME.text_gray}
          value={text}
          onChangeText={setText}
          maxLength={LONGEST}
          multiline
          autoFocus
          editable={!loading}
          style={styles.input}
        />
        <View style={styles.button}>
          <VynButton
            text="Send"
            type={isEmpty ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
            width={VynButtonWidthSize.LARGE}
            disabled={isEmpty || loading}
            loading={loading}
            onPress={() => onPressSend(text.trim())}
          />
        </View>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  input: {
    height: 180,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1.5,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    color: THEME.text_black,
    fontFamily: THEME.text_font_family,
    fontSize: THEME.text_size_xs,
    textAlignVertical: 'top',
  },
  button: { marginTop: DIMENSIONS.SPACING.s },
});
