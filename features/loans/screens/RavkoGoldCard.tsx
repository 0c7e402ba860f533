/*
 * Shows the enquiry form for a farm loan, with personal, loan, land and crop details, and builds
 * the lead sent for it. As in the gold loan form, `useLoanEnquiry` holds the values, consents and
 * branch, while this screen supplies the extra fields, the check and the `send` callback. The text
 * of the crop search is the one part of the input kept here, outside the enquiry. Before `send`
 * returns the reply, it settles which of the reply's two texts counts.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Touchable, ZUDImage, ZUDPicker, ZUDRadioButton } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { appColors, deviceDimensions, globalStyles, touchTarget } from '@/core/theme';

import { findAgriLoanFault } from '../checks';
import { AdditionalInformation } from '../components/AdditionalInformation';
import { Consents } from '../components/Consents';
import { CropTypeSearch } from '../components/CropTypeSearch';
import { LoanField, LoanInput, LoanSection } from '../components/LoanField';
import { LoanPage } from '../components/LoanPage';
import { NameInputs, PincodeInput } from '../components/PersonInputs';
import { PRODUCT_FEATURE_AGRI_LOAN_URL } from '../constants';
import { hdfcRGCLeadSubmitApi } from '../requests';
import { toSuccessText, useLoanEnquiry } from '../useLoanEnquiry';

/**
 * The starting values of the fields this form has beyond the shared ones. `loanType` and `season`
 * start with a choice already made, while `isLandIrrigated` and `cropType` start empty and are
 * marked as missing until the user picks something. Amounts, acres and age are kept as text, just
 * as the lead sends them.
 */
const ownFields = {
  age: '',
  loanType: 'Crop Loan',
  reqLoanAmount: '',
  totalLandInAcres: '',
  cultivatedLandInAcres: '',
  isLandIrrigated: '',
  cropType: '',
  season: 'Rabi',
};
/**
 * There is no `city` here because this form has no such input. The Branch name input is filled
 * from `branchNameForLead`.
 */
const branchFields = {
  state: 'state',
  district: 'district',
  branchName: 'branchNameForLead',
} as const;

/**
 * The title serves as the id as well, so what the picker reports goes into the lead unchanged.
 * Rewording a choice therefore changes what is sent, not just what is shown.
 */
const toChoices = (titles: string[]) => titles.map((title) => ({ id: title, title }));
/**
 * 'Crop Loan' has to match the starting `loanType` in `ownFields`, or the picker would start with
 * a value that isn't in its list.
 */
const loanTypes = toChoices(['Crop Loan', 'Term Loan']);
/**
 * The same holds for 'Rabi' and the starting `season`.
 */
const seasons = toChoices(['Rabi', 'Kharif', 'Summer']);

/** The enquiry for a farm loan. */
export default function RavkoGoldCard({ navigation, route }: ScreenProps<'RavkoGoldCard'>) {
  const enquiry = useLoanEnquiry({
    prodDetails: route.params.prodDetails,
    ownFields,
    branchFields,
  });
  // Held here and not inside CropTypeSearch because the season picker below depends on it: it is
  // shown only while the search text is empty.
  const [cropSearch, setCropSearch] = useState('');
  const [showsInformation, setShowsInformation] = useState(false);
  const { values, setField } = enquiry;

  // The fault and the payload are both taken from the values of the latest render, so what was
  // checked is also what is sent.
  const handleRGCFormSubmit = () =>
    enquiry.submit({
      name: 'handleRGCFormSubmit',
      fault: findAgriLoanFault(values, enquiry.isComplete, enquiry.hasConsents),
      loanAmount: values.reqLoanAmount,
      logsOffline: false,
      toSuccessText: (reference) => toSuccessText('Ravko Gold Card', reference),
      // This callback is async, unlike the gold loan form's, because it still has to look at the
      // reply before passing it on.
      send: async (accessToken, userId) => {
        // The keys follow the order in RgcLead, which the compiler doesn't check. Both the code
        // and the name of the branch come from the branch that was looked up, not from the Branch
        // name input; without a branch they go out as ''. An error from the request isn't caught
        // here, so it reaches whoever called `send`.
        const reply = await hdfcRGCLeadSubmitApi({
          accessToken,
          payload: {
            email: '',
            firstName: values.firstName,
            lastName: values.lastName,
            phone: values.mobileNo,
            age: values.age,
            pincode: values.pinCode,
            branchCode: enquiry.branch.branchCode ?? '',
            branchName: enquiry.branch.branchName ?? '',
            leadAmount: values.reqLoanAmount,
            remarks: {
              landInAcres: values.totalLandInAcres,
              isLandIrrigated: values.isLandIrrigated,
              cropType: values.cropType,
              season: values.season,
              landUnderCultivation: values.cultivatedLandInAcres,
              loanType: values.loanType,
            },
            userId,
          },
        });
        // The bank's own answer counts, whatever stands beside it.
        return reply?.DecryptedResponse ? { ...reply, Response: '' } : reply;
      },
    });

  // `keepsBand` is false, so the banner goes away once the enquiry has succeeded and only the
  // success text remains above the button. Both links in the additional information lead to the
  // same page, since there is one address for this loan.
  return (
    <LoanPage
      enquiry={enquiry}
      headerColor={appColors.hdfcLightBlue}
      keepsBand={false}
      band={
        <View style={styles.band}>
          <ZUDImage
            imageUrl="banners/hdfcAgriLoanBanner.jpg"
            imageStyle={styles.banner}
            resizeMode="stretch"
          />
        </View>
      }
      onSubmit={handleRGCFormSubmit}
      onClose={navigation.goBack}
    >
      <LoanSection title="Personal Details">
        <NameInputs form={enquiry} lastNameLabel="Last Name" />
        <LoanInput
          form={enquiry}
          id="age"
          label="Age"
          placeholder="Enter age"
          kind="digits"
          maxLength={2}
        />
        <PincodeInput form={enquiry} hasNoBranch={enquiry.hasNoBranch} />
        <LoanInput form={enquiry} id="state" label="State" placeholder="Enter State Name" />
        <LoanInput form={enquiry} id="district" label="District" placeholder="Enter District" />
        <LoanInput
          form={enquiry}
          id="branchName"
          label="Branch name"
          placeholder="Enter Branch name"
        />
      </LoanSection>
      <LoanSection title="Loan Details">
        <LoanField label="Type of Loan">
          <ZUDPicker
            selectedPicker={values.loanType}
            pickerItems={loanTypes}
            onChangePicker={(loanType) => setField('loanType', loanType)}
          />
        </LoanField>
        <LoanInput
          form={enquiry}
          id="reqLoanAmount"
          label="Required Loan Amount"
          placeholder="Enter required loan amount"
          kind="decimal"
        />
      </LoanSection>
      <LoanSection title="Land Details">
        <LoanInput
          form={enquiry}
          id="totalLandInAcres"
          label="Land Holding in Acres"
          placeholder="Enter acres, such as 2.5"
          kind="decimal"
        />
        <LoanInput
          form={enquiry}
          id="cultivatedLandInAcres"
          label="Land Under Cultivation in Acres"
          placeholder="Enter acres, such as 2.5"
          kind="decimal"
        />
        <LoanField label="Is the Land Irrigated" isMissing={!values.isLandIrrigated}>
          <View style={styles.choices} accessibilityRole="radiogroup">
            {['Yes', 'No'].map((title) => {
              // The value is held in capitals, as 'YES' or 'NO', while the labels read 'Yes' and
              // 'No', so both the comparison and the press convert the title. The starting ''
              // matches neither, which leaves both buttons unselected at first.
              const isSelected = values.isLandIrrigated === title.toUpperCase();
              // A press can only choose an answer, not clear it: pressing the selected one sets
              // the same value again.
              return (
                <Touchable
                  key={title}
                  style={styles.choice}
                  onPress={() => setField('isLandIrrigated', title.toUpperCase())}
                  accessibilityRole="radio"
                  accessibilityLabel={title}
                  accessibilityState={{ checked: isSelected }}
                >
                  <ZUDRadioButton isSelected={isSelected} />
                  <Text style={globalStyles.defaultText}>{title}</Text>
                </Touchable>
              );
            })}
          </View>
        </LoanField>
      </LoanSection>
      <LoanSection title="Crop Details">
        <LoanField label="Crop Type" isMissing={!values.cropType}>
          <CropTypeSearch
            cropType={values.cropType}
            onChoose={(cropType) => setField('cropType', cropType)}
            searchText={cropSearch}
            onSearch={setCropSearch}
          />
        </LoanField>
        {cropSearch === '' && (
          <LoanField label="Season">
            <ZUDPicker
              selectedPicker={values.season}
              pickerItems={seasons}
              onChangePicker={(season) => setField('season', season)}
            />
          </LoanField>
        )}
      </LoanSection>
      <Consents
        enquiry={enquiry}
        context="onHDFCRGCPrivacyPolicyPressHandler"
        onInformationPress={() => setShowsInformation(true)}
      />
      <AdditionalInformation
        log={enquiry.log}
        visible={showsInformation}
        onClose={() => setShowsInformation(false)}
        productFeatureUrl={PRODUCT_FEATURE_AGRI_LOAN_URL}
        feesUrl={PRODUCT_FEATURE_AGRI_LOAN_URL}
      />
    </LoanPage>
  );
}

/**
 * The banner is 30 narrower than the device, and the band centres it: on a width of 360 it is 330
 * wide with 15 free on either side. The height is fixed at 150 and the picture is stretched to
 * fit. Each choice is at least `touchTarget` high, so the whole row of button and label is easy to
 * hit.
 */
const styles = StyleSheet.create({
  band: { alignItems: 'center', paddingBottom: 15, backgroundColor: appColors.hdfcLightBlue },
  banner: { width: deviceDimensions.deviceWidth - 30, height: 150, borderRadius: 10 },
  choices: { flexDirection: 'row', gap: 30 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: touchTarget },
});
