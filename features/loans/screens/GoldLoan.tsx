/*
 * Shows the enquiry form for a gold loan and builds the lead sent for it. `useLoanEnquiry` holds
 * the values, consents and branch; this screen tells it which extra fields the form has and how a
 * branch fills them, then reads the values back for the inputs and the payload. A press on SUBMIT
 * hands `enquiry.submit` the fault found in the current values and a `send` callback, which gets
 * the access token and user id as arguments.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ZUDImage, ZUDPicker } from '@/components';
import type { ScreenProps } from '@/core/navigation';
import { appColors, globalStyles } from '@/core/theme';

import { findGoldLoanFault } from '../checks';
import { AdditionalInformation } from '../components/AdditionalInformation';
import { Consents } from '../components/Consents';
import { LoanField, LoanInput, LoanSection } from '../components/LoanField';
import { LoanPage } from '../components/LoanPage';
import { NameInputs, PincodeInput } from '../components/PersonInputs';
import { FEES_CHARGES_URL, PRODUCT_FEATURE_URL, requireLoanOptions } from '../constants';
import { hdfcSubmitLeadApi } from '../requests';
import { toSuccessText, useLoanEnquiry } from '../useLoanEnquiry';

/**
 * The starting values of the fields this form has beyond the shared ones. `requiredIn` starts with
 * an id from `requireLoanOptions`, so the picker shows a choice before it is touched.
 */
const ownFields = { goldWeight: '', loanAmountRequired: '', city: '', requiredIn: 'immediate' };
/**
 * The keys are fields of this form, the values are properties of BranchDetails. The Branch input
 * thus gets `branchNameForLead`, the name meant for reading, and not the bank's own `branchName`.
 */
const branchFields = {
  state: 'state',
  district: 'district',
  city: 'city',
  branchName: 'branchNameForLead',
} as const;

/** The enquiry for a loan against gold. */
export default function GoldLoan({ navigation, route }: ScreenProps<'GoldLoan'>) {
  const { prodDetails } = route.params;
  const enquiry = useLoanEnquiry({ prodDetails, ownFields, branchFields });
  // Kept here because one child opens the information and another closes it.
  const [showsInformation, setShowsInformation] = useState(false);
  const { values } = enquiry;

  // The fault is worked out anew on each press, from the values and consents of the latest render.
  const handleGLFormSubmit = () =>
    enquiry.submit({
      name: 'handleGLFormSubmit',
      fault: findGoldLoanFault(values, enquiry.isComplete, enquiry.hasConsents),
      loanAmount: values.loanAmountRequired,
      logsOffline: true,
      // The call goes to the imported function: a property's name isn't in scope inside its own
      // arrow function, so this doesn't call itself.
      toSuccessText: (reference) => toSuccessText('Gold Loan', reference),
      // The payload's keys follow the order in GoldLoanLead, which the compiler doesn't check, so
      // keep it when adding one. The branch name comes from the form's field but the code from the
      // branch that was looked up, with '' if there is none. The mobile number goes out twice, as
      // `phone` and within `remarks`. The chosen id is turned into its title, so 'Within7days' is
      // sent as 'Within 7 days'.
      send: (accessToken, userId) =>
        hdfcSubmitLeadApi({
          accessToken,
          payload: {
            formData: {
              leadAmount: values.loanAmountRequired,
              phone: values.mobileNo,
              email: '',
              lastName: values.lastName,
              firstName: values.firstName,
              branchCode: enquiry.branch.branchCode ?? '',
              branchName: values.branchName,
              pincode: values.pinCode,
              remarks: {
                weight: values.goldWeight,
                mobileNo: values.mobileNo,
                RequiredIn:
                  requireLoanOptions.find(({ id }) => id === values.requiredIn)?.title ?? '',
                tenure: '',
                purpose: '',
              },
            },
            leadAttributes: { type: 'GL Digital', name: 'HDFC Gold Loan', code: '434' },
            userId,
          },
        }),
    });

  // Consents and AdditionalInformation are children of LoanPage, so they leave the screen together
  // with the form once the enquiry has succeeded.
  return (
    <LoanPage
      enquiry={enquiry}
      headerColor={appColors.azure}
      keepsBand
      band={
        <View style={styles.band}>
          <View style={styles.logoFrame}>
            <ZUDImage imageUrl={prodDetails.logo} imageStyle={styles.logo} />
          </View>
          <Text style={globalStyles.header5Style}>Gold Loan</Text>
        </View>
      }
      onSubmit={handleGLFormSubmit}
      onClose={navigation.goBack}
    >
      <LoanSection title="Personal Details">
        <NameInputs form={enquiry} lastNameLabel="Lastname" />
        <PincodeInput form={enquiry} hasNoBranch={enquiry.hasNoBranch} />
      </LoanSection>
      <LoanSection title="Other Details">
        <LoanInput
          form={enquiry}
          id="goldWeight"
          label="Gold jewelry weight (in Grams)"
          placeholder="Enter Gold Weight (in gms)"
          kind="decimal"
        />
        <LoanInput
          form={enquiry}
          id="loanAmountRequired"
          label="Loan required"
          placeholder="Enter required loan amount"
          kind="decimal"
        />
        <LoanField label="When do you require loan">
          <ZUDPicker
            selectedPicker={values.requiredIn}
            pickerItems={requireLoanOptions}
            onChangePicker={(id) => enquiry.setField('requiredIn', id)}
          />
        </LoanField>
        <LoanInput form={enquiry} id="state" label="State" placeholder="Enter State Name" />
        <LoanInput form={enquiry} id="city" label="City" placeholder="Enter City" />
        <LoanInput form={enquiry} id="district" label="District" placeholder="Enter District" />
        <LoanInput form={enquiry} id="branchName" label="Branch" placeholder="Enter Branch name" />
      </LoanSection>
      <Consents
        enquiry={enquiry}
        context="onHDFCGLPrivacyPolicyPressHandler"
        onInformationPress={() => setShowsInformation(true)}
      />
      <AdditionalInformation
        log={enquiry.log}
        visible={showsInformation}
        onClose={() => setShowsInformation(false)}
        productFeatureUrl={PRODUCT_FEATURE_URL}
        feesUrl={FEES_CHARGES_URL}
      />
    </LoanPage>
  );
}

/**
 * A radius of 40 on a square of 80 makes the frame a circle. The logo of 50 by 50 has a diagonal
 * of about 71, so its corners stay inside.
 */
const styles = StyleSheet.create({
  band: { alignItems: 'center', gap: 10, paddingBottom: 20, backgroundColor: appColors.azure },
  logoFrame: {
    width: 80,
    height: 80,
    borderRadius: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: appColors.white,
  },
  logo: { width: 50, height: 50 },
});
