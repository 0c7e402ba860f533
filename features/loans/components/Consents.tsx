/*
 * Shows the two consents of a loan enquiry as sentences with a checkbox and a link, followed by
 * the way to the bank's additional information. The ticks live in the enquiry that is passed in,
 * so a tap goes out through toggleConsent and returns as a changed consents record. Links are
 * logged before they lead anywhere. The additional information is opened by the caller, through
 * onInformationPress.
 */
import { StyleSheet, Text, View } from 'react-native';

import { FormPlace, Icon, Touchable, ZUDCheckBox } from '@/components';
import { deployment } from '@/core/config/deployment';
import { recordErrorHandler } from '@/core/errors';
import { useNavigate } from '@/core/navigation';
import { appColors, globalStyles, touchTarget } from '@/core/theme';

import type { Consent, LoanEnquiry } from '../useLoanEnquiry';

/** Each sentence with its link in the middle. */
const sentences = [
  {
    consent: 'LSPPrivacyPolicy',
    before: 'I have read, understood and hereby accept the ',
    link: 'customized Privacy Policy',
    after: ` for ${deployment.companyName} in relation to collection of information for HDFC Bank.`,
    title: 'LSP Privacy Policy',
  },
  {
    consent: 'ConsentRequestedProducts',
    before: 'I hereby give the ',
    link: 'consent (v1.0)',
    after: ' in relation to Requested Products.',
    title: 'Consent for Requested Products',
  },
] satisfies { consent: Consent; before: string; link: string; after: string; title: string }[];

interface ConsentsProps {
  /**
   * Source of the ticks, of their toggle and of the log; this component holds no copy, so its
   * checkboxes can't drift from what the enquiry has.
   */
  enquiry: LoanEnquiry;
  /** Under which a failure to open the texts is reported. */
  context: string;
  onInformationPress: () => void;
}

/** What the farmer agrees to, and the way to what the bank must tell her. */
export function Consents({ enquiry, context, onInformationPress }: ConsentsProps) {
  const navigate = useNavigate();
  const { consents, toggleConsent, log } = enquiry;

  // The consent's key does three jobs: it finds the tick, goes into the log as the context, and
  // tells the PrivacyPolicy screen which content is wanted. Renaming a key therefore touches all
  // three.
  const onHDFCGLPrivacyPolicyPressHandler = (title: string, content: Consent) => {
    try {
      log('zozoz_loan_privacy_policy', { loanPolicyTitle: title, loanPolicyContext: content });
      navigate('PrivacyPolicy', { content, title });
    } catch (error) {
      recordErrorHandler(error, context);
    }
  };

  // Logged under the same event name as the two consent links, so only the title and context
  // values tell them apart.
  const openInformation = () => {
    log('zozoz_loan_privacy_policy', {
      loanPolicyTitle: 'Additional Information',
      loanPolicyContext: 'AdditionalInformation',
    });
    onInformationPress();
  };

  // A sentence counts as missing until its box is ticked. On screen it is cut into three pieces
  // around the link, so the checkbox gets the pieces joined as its label; a screen reader then
  // says what is being agreed to.
  return (
    <View style={styles.column}>
      {sentences.map(({ consent, before, link, after, title }) => (
        <FormPlace key={consent} isMissing={!consents[consent]}>
          <View style={styles.consent}>
            <ZUDCheckBox
              isChecked={consents[consent]}
              checkHandler={() => toggleConsent(consent)}
              accessibilityLabel={before + link + after}
            />
            <Text style={[globalStyles.defaultText, styles.sentence]}>
              {before}
              <Text
                style={styles.link}
                accessibilityRole="link"
                onPress={() => onHDFCGLPrivacyPolicyPressHandler(title, consent)}
              >
                {link}
              </Text>
              {after}
            </Text>
          </View>
        </FormPlace>
      ))}
      <Touchable
        style={styles.information}
        onPress={openInformation}
        accessibilityRole="link"
        accessibilityLabel="Additional information"
      >
        <Text style={[globalStyles.defaultText, styles.link]}>Additional information</Text>
        <Icon name="chevron-right" color={appColors.hdfcBlue} />
      </Touchable>
    </View>
  );
}

/**
 * The sentence needs flex: 1 to wrap in the width left beside the checkbox; without it a long text
 * would run out of the row.
 */
const styles = StyleSheet.create({
  column: { gap: 15, marginTop: 5 },
  consent: { flexDirection: 'row', gap: 8 },
  sentence: { flex: 1, paddingTop: 4 },
  link: { color: appColors.hdfcBlue, textDecorationLine: 'underline' },
  information: { flexDirection: 'row', alignItems: 'center', minHeight: touchTarget },
});
