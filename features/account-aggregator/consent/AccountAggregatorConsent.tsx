import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { VynButton } from '../../../ui/buttons/VynButton';
import { DashedLine } from '../../../ui/DashedLine';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { fipList } from '../aggregatorRequests';
import { AddBankAccountBtn } from '../banks/AddBankAccountBtn';
import type { ConsentTexts } from '../finvu/consentTexts';
import { JourneyPage } from '../journey/JourneyPage';
import { useClient } from '../journey/useClient';
import { useExits } from '../journey/useExits';
import { ConsentPeriod } from './ConsentPeriod';
import { groupByBank } from './groupByBank';
import { SelectedBanks } from './SelectedBanks';

/** What the company wants to see, of which accounts, why and for how long. */
export default function AccountAggregatorConsent() {
  const navigation = useNavigation();
  const client = useClient();
  const { toErrorScreen } = useExits();
  const accounts = useParams('AccountAggregatorConsent')?.userLinkedAccounts ?? [];
  const banks = fipList.use((state) => state.data);
  const [textData, setTextData] = useState<ConsentTexts>();
  useEffect(() => {
    // Without it the banks have no pictures of their own.
    fipList.refresh();
    client.ask('consentRequestDetails').then((reply) => {
      if (reply.textData) setTextData(reply.textData);
      else navigation.whenInFront(toErrorScreen);
    });
  }, [client, navigation, toErrorScreen]);

  return (
    <JourneyPage
      title="One Final step to go!"
      subTitle="Give consent to Quorvel to securely retrieve your account statements"
      isLoading={!textData}
      foot={<VynButton text="Accept" onPress={() => navigation.navigate('AccountAggregatorLinking')} />}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.purpose}>
          <VynText fontStyle="bold" textAlign="left">
            Purpose:
          </VynText>
          <VynText textAlign="left" color={THEME.text_body_main}>
            {textData?.purposeText}
          </VynText>
        </View>
        <DashedLine />
        {textData && <ConsentPeriod textData={textData} />}
        <DashedLine />
        <SelectedBanks userLinkedAccounts={groupByBank(accounts, banks)} />
        <AddBankAccountBtn />
      </ScrollView>
    </JourneyPage>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  purpose: { gap: DIMENSIONS.SPACING.s },
});
