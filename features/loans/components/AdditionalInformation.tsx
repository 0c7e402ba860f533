/*
 * Draws the card with the bank's disclosures: four links to web pages and one block of contact
 * details. A tap on a link is logged first and then handed to openBankPage, which shows a notice
 * and opens the address outside the app a second later. The card keeps no state; the caller holds
 * its visibility and supplies two of the addresses, while the other two are constants.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CardModal, IconButton, Touchable } from '@/components';
import { deployment } from '@/core/config/deployment';
import { recordErrorHandler } from '@/core/errors';
import { appColors, appFonts, globalStyles, touchTarget } from '@/core/theme';

import { openBankPage } from '../bankPages';
import { NODAL_OFFICERS_URL, SACHET_URL } from '../constants';
import type { LoanEnquiry } from '../useLoanEnquiry';

interface AdditionalInformationProps {
  log: LoanEnquiry['log'];
  visible: boolean;
  onClose: () => void;
  productFeatureUrl: string;
  feesUrl: string;
}

/** What the bank must tell a borrower, with its pages. */
export function AdditionalInformation(props: AdditionalInformationProps) {
  const { log, visible, onClose, productFeatureUrl, feesUrl } = props;

  // The catch takes only what is thrown at once. A page that fails to open does so later, inside
  // the timer of openBankPage, which records it under the same context. That timer is shared: a
  // tap on the fees within a second of one on the product feature opens the fees alone. Closing
  // the card doesn't stop a page that is on its way.
  const navigateToHDFCWebsite = (siteUrl: string) => {
    const context = 'navigateToHDFCAdditionalInfoLinks';
    try {
      log('zozoz_additional_info_link', { siteUrl });
      openBankPage(siteUrl, context);
    } catch (error) {
      recordErrorHandler(error, context);
    }
  };
  // A plain function that returns an entry, not a component of its own. The address is both the
  // text shown and the page opened, so the two can't differ.
  const page = (title: string, address: string) => (
    <Touchable
      style={styles.entry}
      onPress={() => navigateToHDFCWebsite(address)}
      accessibilityRole="link"
      accessibilityLabel={title}
    >
      <Text style={styles.heading}>{title}</Text>
      <Text style={[globalStyles.defaultText, styles.address]}>{address}</Text>
    </Touchable>
  );

  return (
    <CardModal visible={visible} onClose={onClose} cardStyle={styles.card}>
      <View style={styles.top}>
        <Text style={[globalStyles.titleStyle, styles.title]} accessibilityRole="header">
          Additional Information
        </Text>
        <IconButton icon={{ name: 'close' }} label="Close" onPress={onClose} />
      </View>
      {page('Product Feature', productFeatureUrl)}
      {page('Fees, Charges & APR', feesUrl)}
      <View style={styles.entry}>
        <Text style={styles.heading}>
          HDFC Bank Customer Grievances Redressal Cell Contact Details
        </Text>
        <Text style={globalStyles.defaultText}>
          Call – <Text style={styles.bold}>{deployment.bankGrievanceNumber}</Text> –{'\n'}
          Available - <Text style={styles.bold}>Monday to Saturday 9:30 am to 5:30 pm</Text>
          {'\n'}
          This facility is not available{' '}
          <Text style={styles.bold}>on 2nd and 4th Saturdays, all Sunday and Bank Holidays</Text>
        </Text>
      </View>
      {page('Nodal Officers', NODAL_OFFICERS_URL)}
      {page('Sachet Portal', SACHET_URL)}
    </CardModal>
  );
}

/**
 * The contact block shares the entry style with the links, though it can't be tapped; minHeight is
 * there to give the links a full touch target.
 */
const styles = StyleSheet.create({
  card: { padding: 15 },
  top: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  entry: { gap: 4, minHeight: touchTarget, paddingVertical: 8 },
  heading: { ...globalStyles.defaultText, fontFamily: appFonts.mediumFont },
  address: { color: appColors.hdfcBlue, textDecorationLine: 'underline' },
  bold: { fontFamily: appFonts.boldFont },
});
