/*
 * Shows the bank's banners, a button for opening an account and a grid of the loans on offer. The
 * banners are fetched by a dispatched action and read back from the store; the loans come from the
 * app settings, also in the store. The account and "Know More" buttons log an event and open a
 * page of the bank. A press on a loan goes to the enquiry form its settings name and takes those
 * settings along.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Touchable, useRead, ZUDCarousel, ZUDImage, ZUDScreen } from '@/components';
import { recordErrorHandler } from '@/core/errors';
import type { ScreenProps } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, shadow, touchTarget } from '@/core/theme';
import { uuid } from '@/core/utils';
import { fetchHdfcBannersApi } from '@/features/shop';
import { images } from '@/src/assets/images';

import { logLoansEvent, openBankPage } from '../bankPages';
import {
  ACCOUNT_OPENING,
  HDFCKNOWMOREURL,
  HDFCURL,
  LOANS_HEADER,
  OPEN_ACCOUNT_MSG,
} from '../constants';
import type { HdfcProductConfig } from '../types';

/**
 * One shared array for settings without loans. A new `[]` inside the selector would be a different
 * reference on each run and would cause needless renders.
 */
const none: HdfcProductConfig[] = [];

/** The bank's offers: an account, and the loans that can be asked for here. */
export default function HDFCLandingPage({ navigation }: ScreenProps<'HDFCBanking'>) {
  const dispatch = useAppDispatch();
  const banners = useAppSelector(({ products }) => products.hdfcBanners);
  // Any level of the settings may be absent; the panel under the loans heading is then simply
  // empty.
  const loans = useAppSelector(
    ({ auth }) => auth.appSettings.additionalSettings?.ravkoZozozConfig?.hdfcProductsConfig ?? none,
  );
  // The bank's record of this visit and our event carry the same one.
  const [visitId] = useState(uuid);

  // The result isn't used here, since the carousel takes its banners from the store through the
  // selector above.
  useRead('banners', () => dispatch(fetchHdfcBannersApi()));

  // `visitId` is made once for each mount, so repeated presses carry the same id, both in the
  // event and as `LGCode` in the address.
  const navigateToHDFCWebsite = () => {
    try {
      logLoansEvent('zozoz_account_opening', { accountUniqueId: visitId });
      openBankPage(HDFCURL(visitId), 'navigateToHDFCWebsite');
    } catch (error) {
      // Whatever the two calls throw is recorded under this handler's name and goes no further, so
      // a failed press leaves the screen standing.
      recordErrorHandler(error, 'navigateToHDFCWebsite');
    }
  };

  // Error records hold this handler as 'onClickKnowMoreHDFC', which is the text to search for, not
  // the function's name.
  const onClickKnowMore = () => {
    try {
      logLoansEvent('zozoz_know_more');
      openBankPage(HDFCKNOWMOREURL, 'onClickKnowMoreHDFC');
    } catch (error) {
      recordErrorHandler(error, 'onClickKnowMoreHDFC');
    }
  };

  // The loan's whole settings travel as `prodDetails`; the enquiry forms hand them to
  // `useLoanEnquiry`, and the gold loan form also takes its logo from them.
  const openLoan = (prodDetails: HdfcProductConfig) => {
    const { navigateTo } = prodDetails;
    // A loan without a route neither logs an event nor leaves the screen.
    if (!navigateTo) return;
    // The route's name doubles as the loan code in the event, so renaming a route changes what is
    // logged too.
    logLoansEvent('zozoz_loans', { loanCode: navigateTo });
    // The settings name the route; the enquiry forms are the only ones there are.
    navigation.navigate(navigateTo as 'GoldLoan' | 'RavkoGoldCard', { prodDetails });
  };

  // The account button shows its text in capitals, but its accessibility label keeps the normal
  // spelling. A disabled loan stays in the grid, faded and not pressable, and its state is also
  // told to screen readers.
  return (
    <ZUDScreen errorTitle={appStrings.errorboundarycommonmessage} header="darkGreen">
      <ScrollView showsVerticalScrollIndicator={false} bounces={false} overScrollMode="never">
        <ZUDCarousel carouselData={banners} isAutoScroll imageResizeMode="stretch" />
        <View style={styles.section}>
          <Text style={globalStyles.titleStyle} accessibilityRole="header">
            {ACCOUNT_OPENING}
          </Text>
          <Touchable
            style={styles.account}
            onPress={navigateToHDFCWebsite}
            testID="openAccount"
            accessibilityLabel={OPEN_ACCOUNT_MSG}
          >
            <Image source={images.openAccountIcon} style={styles.accountIcon} />
            <Text style={[globalStyles.defaultText, styles.accountText]}>
              {OPEN_ACCOUNT_MSG.toUpperCase()}
            </Text>
          </Touchable>
        </View>
        <View style={styles.section}>
          <Text style={globalStyles.titleStyle} accessibilityRole="header">
            {LOANS_HEADER}
          </Text>
          <View style={styles.panel}>
            {loans.map((loan) => (
              <Touchable
                key={loan.id}
                style={[styles.loan, loan.isDisabled && styles.off]}
                disabled={loan.isDisabled}
                onPress={() => openLoan(loan)}
                accessibilityLabel={loan.name}
                accessibilityState={{ disabled: loan.isDisabled }}
              >
                <ZUDImage imageUrl={loan.logo} imageStyle={styles.loanIcon} />
                <Text style={[globalStyles.defaultText, styles.loanName]}>{loan.name}</Text>
              </Touchable>
            ))}
          </View>
          <Touchable
            style={styles.more}
            onPress={onClickKnowMore}
            testID="knowMore"
            accessibilityRole="link"
            accessibilityLabel="Know More"
          >
            <Text style={[globalStyles.defaultText, styles.moreText]}>Know More</Text>
          </Touchable>
        </View>
      </ScrollView>
    </ZUDScreen>
  );
}

/**
 * Three loans of 33.3% fill 99.9% of a row and the fourth wraps. At 34% three would need 102%,
 * which leaves only two in a row. The panel therefore has vertical padding only, and each loan
 * brings its own space at the sides.
 */
const styles = StyleSheet.create({
  section: { gap: 10, paddingHorizontal: 15, paddingTop: 20 },
  account: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    minHeight: 56,
    borderRadius: 10,
    backgroundColor: appColors.hdfcBlue,
  },
  accountIcon: { width: 30, height: 30, resizeMode: 'contain' },
  accountText: { fontFamily: appFonts.boldFont, color: appColors.white },
  panel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    minHeight: 60,
    paddingVertical: 10,
    borderRadius: 10,
    backgroundColor: appColors.white,
    ...shadow(4),
  },
  loan: { width: '33.3%', alignItems: 'center', gap: 8, padding: 10 },
  off: { opacity: 0.5 },
  loanIcon: { width: 40, height: 40 },
  loanName: { textAlign: 'center' },
  more: { alignSelf: 'flex-end', minHeight: touchTarget, justifyContent: 'center' },
  moreText: { color: appColors.hdfcBlue, textDecorationLine: 'underline' },
});
