/*
 * Shows one in-app campaign as a card. The campaign's type picks one of five layouts from a table,
 * and the layout draws a title with a picture, a button or the products of the campaign's handle.
 * Layouts with products load them when they mount, through one shared hook, and show a spinner
 * until the answer comes. Presses go to the handler passed in, together with the campaign, so
 * hiding the card and following the campaign are the caller's work. Callers can ask beforehand
 * whether a type has a layout.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import {
  CardModal,
  ErrorBoundary,
  IconButton,
  Touchable,
  ZUDActivityIndicator,
  ZUDImage,
  ZUDSmallButton,
} from '@/components';
import { recordErrorHandler } from '@/core/errors';
import { appStrings } from '@/core/strings';
import { appColors, appFonts, globalStyles, isNarrowPhone } from '@/core/theme';
import type { InAppNotification } from '@/features/people';
import {
  getProductsByHandleNameApi,
  getShopifyProductsWithHandle,
  ShopifyProductTile,
  type StoreProduct,
} from '@/features/shop';
import { images } from '@/src/assets/images';

import type { CampaignAnswer } from '../campaign';
import { getTileFacts } from '../components/ProductsAccordion';

/**
 * The layouts answer 'ACT' and closing the card answers 'CNL'. A product comes along only when a
 * product tile or card was pressed; the buttons of the first two layouts send none.
 */
type Answer = (campaign: InAppNotification, action: CampaignAnswer, product?: StoreProduct) => void;

interface LayoutProps {
  modalData: InAppNotification;
  actionHandler: Answer;
}

/** The products that a campaign is about; undefined while they load. */
function useCampaignProducts(read: () => Promise<StoreProduct[]>): StoreProduct[] | undefined {
  // An empty array stands both for a campaign without products and for a failed read, so the
  // layouts need no error state of their own.
  const [products, setProducts] = useState<StoreProduct[]>();
  // Keeps the read of the first render, so a campaign swapped in place would not load again. Home
  // gives the modal a key by campaign id, and another campaign therefore mounts afresh.
  useEffect(() => {
    // Turned off by the cleanup below, so that an answer arriving after the popup has gone changes
    // no state.
    let isShown = true;
    read().then(
      (found) => isShown && setProducts(found),
      (error) => {
        // A failure is reported even when the popup has closed in the meantime; only the state
        // change depends on its still being shown.
        recordErrorHandler(error, 'loadProducts');
        // Ends the spinner, which is drawn only while the value is undefined.
        if (isShown) setProducts([]);
      },
    );
    return () => {
      isShown = false;
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps -- once for each time the popup shows
  }, []);
  return products;
}

/**
 * With inCapitals, "New seeds" is drawn as "NEW SEEDS". A missing title passes through as
 * undefined, and the minimum height in the style still keeps the row's place.
 */
const Title = ({ title, inCapitals }: { title?: string; inCapitals?: boolean }) => (
  <Text
    style={[globalStyles.titleStyle, styles.title]}
    accessibilityRole="header"
    testID="campaignTitle"
  >
    {inCapitals ? title?.toUpperCase() : title}
  </Text>
);

const Picture = ({ mediaUrl }: { mediaUrl?: string }) => (
  <ZUDImage imageUrl={mediaUrl} imageStyle={styles.picture} resizeMode="cover" />
);

/** The feature that a teaser leads to. */
const features = {
  ravkoPranel: { title: 'ravkopranel', picture: 'ravkoPranelIcon' },
  ravkoBazaar: { title: 'ravkobazaar', picture: 'ravkoBazarIcon' },
  ravkoTivoranNews: { title: 'news', picture: 'ravkoTivoranTile' },
  ravkoTivoranTips: { title: 'tips', picture: 'noteIcon' },
  pestCareWithDisease: { title: 'pestguide', picture: 'pestCareTile' },
} as const;

/** A teaser of something in the app. */
function InAppType1({ modalData, actionHandler }: LayoutProps) {
  // The cast does not prove a match, because the link comes with the campaign. "ravkoTivoranTips"
  // gives the note icon and the tips text, while a link that is not listed gives undefined, and
  // both the icon and the heading fall back to defaults.
  const feature = features[modalData.redirectLink as keyof typeof features];
  return (
    <>
      <View style={styles.feature}>
        <Image
          source={images[feature?.picture ?? 'vivuDavedIcon']}
          style={styles.featureIcon}
          accessible={false}
        />
        <Text style={globalStyles.titleStyle}>
          {feature ? appStrings[feature.title] : 'Quorvia'}
        </Text>
      </View>
      <Picture mediaUrl={modalData.mediaUrl} />
      <Title title={modalData.title} />
      <ZUDSmallButton
        id="knowMore"
        title={modalData.buttonText}
        onSelect={() => actionHandler(modalData, 'ACT')}
      />
    </>
  );
}

/** A page of the web store. */
const InAppType2 = ({ modalData, actionHandler }: LayoutProps) => (
  <>
    <Title title={modalData.title} inCapitals />
    <Picture mediaUrl={modalData.mediaUrl} />
    <ZUDSmallButton
      id="shopNow"
      title={modalData.buttonText}
      onSelect={() => actionHandler(modalData, 'ACT')}
    />
  </>
);

function ProductStrip({ modalData, actionHandler }: LayoutProps) {
  const products = useCampaignProducts(() =>
    getShopifyProductsWithHandle(modalData.handleName ?? ''),
  );
  // Undefined has to be ruled out before the length is read. An empty list then removes the strip
  // alone, and the rest of the layout stays.
  if (!products) return <ZUDActivityIndicator iconSize="large" />;
  if (!products.length) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.stripContent}
    >
      {products.map((product) => (
        <ShopifyProductTile
          key={product.productId}
          {...getTileFacts(product)}
          onProductPress={() => actionHandler(modalData, 'ACT', product)}
        />
      ))}
    </ScrollView>
  );
}

const InAppType3 = (props: LayoutProps) => (
  <>
    <Title title={props.modalData.title} />
    <Picture mediaUrl={props.modalData.mediaUrl} />
    <ProductStrip {...props} />
  </>
);

const InAppType4 = (props: LayoutProps) => (
  <>
    <Title title={props.modalData.title} inCapitals />
    <ProductStrip {...props} />
  </>
);

/**
 * Shows only the first product found. The whole card is the press target, and the chip at its
 * bottom is a label without a press handler of its own.
 */
function ProductCard({ modalData, actionHandler }: LayoutProps) {
  const products = useCampaignProducts(() =>
    getProductsByHandleNameApi([modalData.handleName ?? '']),
  );
  if (!products) return <ZUDActivityIndicator iconSize="large" />;
  const [product] = products;
  if (!product) return null;
  // Takes the first variant in key order, and JavaScript puts integer-like keys in ascending
  // order: "20" added before "7" still gives "7". An empty map leaves out the price, the variant
  // title and the chip, but the card can still be pressed. A price of 450 with a compare price of
  // 500 shows ₹450 and a struck-through ₹500; equal or missing compare prices show ₹450 alone.
  const [variant] = Object.values(product.mapVariant);
  // Undefined when the product has no images; the bundled placeholder then takes the same square.
  const picture = product.productImages[0];
  return (
    <Touchable
      style={styles.product}
      onPress={() => actionHandler(modalData, 'ACT', product)}
      testID="campaignProduct"
      accessibilityLabel={product.productName}
    >
      {picture ? (
        <ZUDImage imageUrl={picture} imageStyle={styles.square} />
      ) : (
        <Image source={images.noProductImage} style={styles.square} />
      )}
      <Text style={styles.productName} numberOfLines={1}>
        {product.productName}
      </Text>
      {variant && (
        <>
          <Text style={globalStyles.defaultBoldText}>
            {`₹${variant.price} `}
            {!!variant.compareAtPrice && variant.compareAtPrice !== variant.price && (
              <Text
                style={globalStyles.disabledTextWithStirke}
              >{`₹${variant.compareAtPrice}`}</Text>
            )}
          </Text>
          <Text style={globalStyles.defaultSmallText}>{variant.title}</Text>
          <View style={styles.chip}>
            <Text style={globalStyles.defaultBoldText}>{appStrings.buynow}</Text>
          </View>
        </>
      )}
    </Touchable>
  );
}

const InAppType5 = (props: LayoutProps) => (
  <>
    <Title title={props.modalData.title} inCapitals />
    <ProductCard {...props} />
  </>
);

/**
 * The keys are the type values that campaigns carry. Both canShowCampaign and InAppModal read this
 * table, so a layout added here is accepted and drawn without another change.
 */
const layouts: Readonly<Record<string, (props: LayoutProps) => ReactNode>> = {
  type_1: InAppType1,
  type_2: InAppType2,
  type_3: InAppType3,
  type_4: InAppType4,
  type_5: InAppType5,
};

/** Campaigns of a kind that this version of the app doesn't know have nothing to show. */
export const canShowCampaign = ({ type = '' }: InAppNotification): boolean =>
  Object.hasOwn(layouts, type);

interface InAppModalProps {
  notificationData: InAppNotification;
  visibleFlag: boolean;
  /**
   * Called for the close control, for the card's own onClose and for presses inside a layout. The
   * modal does not hide itself: visibleFlag has to change.
   */
  onPressHandler: Answer;
}

/** A campaign of the service, over everything else. */
export function InAppModal({ notificationData, visibleFlag, onPressHandler }: InAppModalProps) {
  // The type says a layout is there, but an unlisted key gives undefined. The check before drawing
  // then leaves a card with just its close control.
  const Layout = layouts[notificationData.type ?? ''];
  const close = () => onPressHandler(notificationData, 'CNL');
  return (
    <CardModal visible={visibleFlag} onClose={close} keepsOpen cardStyle={styles.card}>
      <IconButton
        icon={{ name: 'close' }}
        label={appStrings.close}
        testID="close"
        style={styles.close}
        onPress={close}
      />
      <ErrorBoundary errorTitle={appStrings.errorboundaryinappnotification}>
        {Layout && <Layout modalData={notificationData} actionHandler={onPressHandler} />}
      </ErrorBoundary>
    </CardModal>
  );
}

/**
 * The product picture and its placeholder share this side, so the card keeps its size whichever of
 * them is drawn.
 */
const square = isNarrowPhone ? 220 : 240;

/**
 * The close control is positioned outside the flow of the card, and its zIndex keeps it above the
 * content that is drawn after it.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12, paddingTop: 10, paddingBottom: 20 },
  close: { position: 'absolute', top: 0, right: 0, zIndex: 1 },
  // Beside the close control.
  title: { minHeight: 24, paddingHorizontal: 48, textAlign: 'center' },
  picture: { width: '100%', height: 200 },
  feature: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  featureIcon: { width: 28, height: 28, resizeMode: 'contain' },
  strip: { alignSelf: 'stretch' },
  stripContent: { paddingLeft: 15, paddingVertical: 8 },
  product: { alignItems: 'center', gap: 6 },
  square: { width: square, height: square },
  productName: {
    ...StyleSheet.flatten(globalStyles.header4Style),
    fontFamily: appFonts.mediumFont,
    textTransform: 'capitalize',
  },
  chip: {
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: appColors.sfSecondaryColor,
  },
});
