/*
 * Collects a relation, a name and a date of birth in local state and sends them with
 * `saveNominee`. The relations come from the `nomineeRelations` query, which is started on focus
 * and can be retried from the page. Save becomes ready when all three fields are filled in
 * properly. A successful save shows a toast and leaves the page, while a failed one keeps the form
 * as it is.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { nomineeNameValidator } from '../../../core/validators/names';
import { toast } from '../../../platform/toast';
import { forApplicants } from '../../../shared/fd/forApplicants';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { BasicDobSelector } from '../../../ui/forms/BasicDobSelector';
import { DropSelector } from '../../../ui/forms/DropSelector';
import type { ChoiceItem } from '../../../ui/forms/FieldRecord';
import { InputField } from '../../../ui/forms/InputField';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { MainButton } from '../MainButton';
import { nomineeRelations, saveNominee } from './nominee';

const pageName = 'AddNominee';

/** Asks for the nominee, who receives the deposit if its holder dies. */
function NomineeForm() {
  const navigation = useNavigation();
  const { data: relations, hasFailed } = nomineeRelations.useData();
  const { isBusy, run } = useTask();
  // Holds the whole item because the selector takes it as its value. Only its `enum` code is sent
  // to the backend.
  const [relation, setRelation] = useState<ChoiceItem | null>(null);
  const [name, setName] = useState('');
  // An empty string means that no date has been chosen yet.
  const [dateOfBirth, setDateOfBirth] = useState('');

  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    nomineeRelations.fetchIfNeeded();
  });

  // Checks the name on every render, so an untouched field is already invalid. The field shows the
  // error only once something has been typed, but `isComplete` counts it from the start.
  const { isError, errMsg } = nomineeNameValidator(name);
  const code = relation?.enum;
  // On success, `navigation.leave` is returned without being called, which leaves the step to
  // `run`. After an error nothing is returned, so the page stays open with its values and the
  // applicant can try again.
  const save = () =>
    run(async () => {
      // Besides stopping a save without a relation, this narrows `code` to a string, which
      // `saveNominee` requires.
      if (!code) return;
      try {
        await saveNominee({ relation: code, name: name.trim(), dateOfBirth });
      } catch (error) {
        showStandardErrorToast(error);
        return;
      }
      toast.show('Your nominee is saved', 'long');
      return navigation.leave;
    });

  // "Arun Narayanan" with the relation "Spouse" isn't enough as long as the date is empty. "Al" is
  // refused for its length even if the other two fields are filled in.
  const isComplete = code !== undefined && !isError && dateOfBirth !== '';
  return (
    <Screen
      navigation={navigation}
      screenBgColor={THEME.bg_primary_background}
      footer={<MainButton text="Save" isBusy={isBusy} isReady={isComplete} onPress={save} />}
    >
      <CommonHeader
        text="Add a nominee"
        onBackPress={navigation.goBack}
        backgroundColor={THEME.bg_primary_background}
      />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <QueryContent
          what="the list of nominees"
          hasFailed={hasFailed}
          onRetry={nomineeRelations.fetchIfNeeded}
          placeholder={<VynLoader />}
        >
          {relations && relations.length > 0 && (
            <DropSelector
              type="relation"
              label="Relation"
              value={relation}
              selectorData={relations}
              setValue={setRelation}
            />
          )}
        </QueryContent>
        <InputField
          type="name"
          label="Name"
          value={name}
          setValue={setName}
          autoCapitalize="words"
          isError={name !== '' && isError}
          errMsg={errMsg}
        />
        <BasicDobSelector
          dob={dateOfBirth}
          setValue={setDateOfBirth}
          latest={new Date()}
          labelColor={THEME.text_black}
        />
        <BrandAndBankContainer
          bankLogoSize={{ width: 80, height: 40 }}
          brandLogoSize={{ width: 50, height: 40 }}
        />
      </ScrollView>
    </Screen>
  );
}

/**
 * Passes no second argument, so this page adds no condition of its own, unlike the pages that need
 * an offer or an amount.
 */
const AddNominee = forApplicants(NomineeForm);
export default AddNominee;

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.xs, paddingBottom: DIMENSIONS.SPACING.l },
});
