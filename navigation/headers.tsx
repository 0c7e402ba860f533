import { HeaderTitle } from '@react-navigation/elements';
import type {
  NativeStackNavigationOptions,
  NativeStackNavigationProp,
} from '@react-navigation/native-stack';
import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { LinearHeader, ZUDHeaderIcon } from '@/components';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, deviceDimensions, fitFontSize, globalStyles } from '@/core/theme';
import { HomeHeaderIcons } from '@/features/home';
import { commonVivudavedHeader, vivuDavedHeaderTitle } from '@/features/shop';
import { images } from '@/src/assets/images';

import { DrawerTitle } from './DrawerTitle';
import { holdHeader } from './holdHeader';

export interface HeaderContext {
  title: string;
  route: RouteProp<ParamListBase>;
  navigation: NativeStackNavigationProp<ParamListBase>;
  /** The native store is on: its screens share a header. */
  hasNativeStore: boolean;
}

const flat = (background: string, text: string): NativeStackNavigationOptions => ({
  headerShown: true,
  headerShadowVisible: false,
  headerStyle: { backgroundColor: background },
  headerTintColor: text,
  headerTitleStyle: {
    fontFamily: appFonts.boldFont,
    fontSize: globalStyles.titleStyle.fontSize,
    // The face itself is the bold one.
    fontWeight: 'normal',
    color: text,
  },
});

const green = flat(appColors.sfPrimaryColor, appColors.white);
const white = flat(appColors.white, appColors.dimGray);
const gradient: NativeStackNavigationOptions = {
  ...green,
  header: LinearHeader,
  headerStyle: undefined,
};

/** The bank's logo beside the back arrow, or nothing there. */
function HDFCHeader({ hideLogo = false }: { hideLogo?: boolean }) {
  return (
    <View style={styles.bank}>
      {!hideLogo && (
        <Image source={images.hdfcBankLogo} resizeMode="contain" style={styles.bankLogo} />
      )}
    </View>
  );
}

interface BackArrowProps {
  navigation: HeaderContext['navigation'];
  color?: string;
}

/** The way back is the same in every header. */
const BackArrow = ({ navigation, color }: BackArrowProps) => (
  <ZUDHeaderIcon
    title={appStrings.back}
    iconName="arrow-back"
    color={color}
    onPress={() => navigation.goBack()}
  />
);

/** Its screens can stand alone in the tab, opened from the home screen: the way back leads there. */
const store = (context: HeaderContext): NativeStackNavigationOptions => ({
  ...commonVivudavedHeader(context),
  ...vivuDavedHeaderTitle(context),
  headerLeft: ({ tintColor }) => <BackArrow navigation={context.navigation} color={tintColor} />,
});

interface TitleProps {
  children: string;
  tintColor?: string;
  style?: ComponentProps<typeof HeaderTitle>['style'];
}

/** Some languages need two lines, or smaller letters, where English fills half of one. */
function FittingTitle({ children, tintColor, style }: TitleProps) {
  const fontSize = fitFontSize(children, titleSize, deviceDimensions.deviceWidth - 130);
  return (
    <HeaderTitle
      numberOfLines={2}
      tintColor={tintColor}
      style={[styles.title, style, { fontSize, lineHeight: Math.ceil(fontSize * 1.4) }]}
    >
      {children}
    </HeaderTitle>
  );
}

/** The headers of the app by name, as the route table gives them to its screens. */
const headers = {
  hidden: { headerShown: false },
  green,
  darkGreen: flat(appColors.greenPea, appColors.white),
  white,
  light: flat(appColors.clearDay, appColors.dimGray),
  black: flat(appColors.black, appColors.white),
  gradient,
  /** For the first screen of a tab without the bar: there is no other way out. */
  gradientWithBack: ({ navigation }) => ({
    ...gradient,
    headerLeft: ({ tintColor }) => <BackArrow navigation={navigation} color={tintColor} />,
  }),
  home: {
    ...gradient,
    headerTitleAlign: 'left',
    headerTitle: () => <DrawerTitle eventName="home_drawer" />,
    headerRight: () => <HomeHeaderIcons />,
  },

  store: (context) => (context.hasNativeStore ? store(context) : green),
  storeHome: (context) => ({
    ...(context.hasNativeStore ? commonVivudavedHeader(context) : gradient),
    headerTitleAlign: 'left',
    headerTitle: () => <DrawerTitle eventName="store_header_icons" />,
  }),
  /** A product above the tabs has the store's header in either mode. */
  product: store,
  webStore: (context) => ({
    ...(context.hasNativeStore && context.route.name === 'Store' ? store(context) : white),
    // It can stand alone in the tab as well.
    headerLeft: ({ tintColor }) => <BackArrow navigation={context.navigation} color={tintColor} />,
    headerShown: Boolean((context.route.params as { hasHeader?: boolean } | undefined)?.hasHeader),
  }),

  bank: {
    ...flat(appColors.white, appColors.greenPea),
    headerTitle: () => <HDFCHeader />,
  },
  goldLoan: {
    ...flat(appColors.azure, appColors.greyText),
    headerTitle: () => <HDFCHeader hideLogo />,
  },
  agriLoan: {
    ...flat(appColors.hdfcLightBlue, appColors.black),
    headerTitleAlign: 'left',
    headerTitle: () => <Text style={globalStyles.header5Style}>Agri Loan</Text>,
  },
} satisfies Record<
  string,
  NativeStackNavigationOptions | ((context: HeaderContext) => NativeStackNavigationOptions)
>;

export type HeaderName = keyof typeof headers;

export function headerOptions(name: HeaderName, context: HeaderContext) {
  const header: NativeStackNavigationOptions | ((c: HeaderContext) => object) = headers[name];
  return holdHeader({
    title: context.title,
    headerTitle: (title) => <FittingTitle {...title} />,
    headerLeft: ({ canGoBack, tintColor }) =>
      canGoBack ? <BackArrow navigation={context.navigation} color={tintColor} /> : null,
    ...(typeof header === 'function' ? header(context) : header),
  } satisfies NativeStackNavigationOptions);
}

const titleSize = globalStyles.titleStyle.fontSize;

const styles = StyleSheet.create({
  title: { fontFamily: appFonts.boldFont, fontWeight: 'normal' },
  bank: { width: 150, height: 50, justifyContent: 'center' },
  bankLogo: { width: 150, height: 50 },
});
