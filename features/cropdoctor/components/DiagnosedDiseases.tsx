/*
 * Lays out the diseases of a diagnosis as a strip of cards that snaps into place, with the
 * treatment of the front card beneath. The page of the strip picks the disease, and that id in
 * turn picks the info and the products shown below. Cards are drawn from the diagnosis first and
 * rebuilt once the info of their disease is read. What has been read by then goes along when the
 * farmer asks to know more, so the next page can start from it.
 */
import { useCallback, useMemo } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Error, usePagedStrip, ZUDActivityIndicator } from '@/components';
import { useAppSelector } from '@/core/state';
import { appColors, globalStyles } from '@/core/theme';
import {
  TreatmentDisclaimer,
  TreatNow,
  useDiseaseProducts,
  type DiesaseInfo,
  type DiseaseProducts,
} from '@/features/advisory';
import { useLatest } from '@/platform/useLatest';

import { useDiseaseInfos } from '../hooks/useDiseaseInfos';
import { useSilentBeyond } from '../hooks/useSilentBeyond';
import { openTreatmentProduct } from '../openings';
import { toCard } from '../outcome';
import type { CardData } from '../types';

import { DiagnosisCard, getCardWidth } from './DiagnosisCard';

/** What the screen holds already of the disease of a card; its page needn't read it again. */
export interface KnownDisease {
  /**
   * Left out when the info of this disease has not been read, or could not be.
   */
  diagnoseData?: DiesaseInfo;
  /**
   * Given only for the disease in front, and only when both its biological and its chemical
   * products are there.
   */
  products?: DiseaseProducts;
}

interface DiagnosedDiseasesProps {
  cards: readonly CardData[];
  addUserNameInAudio: boolean;
  onKnowMorePress: (card: CardData, known: KnownDisease) => void;
}

/**
 * The diseases of one photo, side by side, and below them the treatment of the one in front: never
 * that of another.
 */
export function DiagnosedDiseases({
  cards: diagnosed,
  addUserNameInAudio,
  onKnowMorePress,
}: DiagnosedDiseasesProps) {
  const infos = useDiseaseInfos(diagnosed.map(({ diseaseId }) => diseaseId));
  // The diagnosis was written in the language of its day; what is known of a disease follows hers.
  const cards = useMemo(
    () =>
      diagnosed.map((card): CardData => {
        // A disease without info falls back to an empty object, and the defaults then give an
        // empty list of causes and a blank text.
        const { diseaseCauses = [], causeDescription = '' } = infos.data?.[card.diseaseId] ?? {};
        // Without a named first cause the card of the diagnosis stays, so there is something to
        // read while the infos load or after they have failed.
        if (!diseaseCauses[0]?.name) return card;
        return toCard({ id: card.diseaseId, diseaseCauses, causeDescription });
      }),
    [diagnosed, infos.data],
  );
  // The strip snaps at this interval, so it must equal the width each card gives itself. On a
  // screen 400 wide, two cards are 360 each and come to rest 360 apart.
  const cardWidth = getCardWidth(cards.length);
  const { page, stripProps } = usePagedStrip(cards.length, cardWidth);
  // Undefined when there is no card at this page; the products are then asked for with false
  // instead of an id.
  const shownId = cards[page]?.diseaseId;
  const products = useDiseaseProducts(shownId ?? false);
  const audioSettings = useAppSelector(
    ({ auth }) => auth.appSettings.audioLanguageContent?.translations?.[auth.selectedLanguage],
  );
  useSilentBeyond(page);

  // The products at hand belong to the card in front, but the next card is partly in sight and can
  // be pressed too. Comparing the ids keeps one disease from being opened with the products of
  // another.
  const latest = useLatest((card: CardData) => {
    const areProductsKnown =
      card.diseaseId === shownId &&
      products.biologicalAgriProducts &&
      products.chemicalAgriProducts;
    onKnowMorePress(card, {
      diagnoseData: infos.data?.[card.diseaseId],
      products: areProductsKnown ? products : undefined,
    });
  });
  // New data or a new page doesn't change this function, so it gives the memoised cards no cause
  // to render again. Going through latest.current still reaches the handler with the present infos
  // and products.
  const knowMoreHandler = useCallback((card: CardData) => latest.current(card), [latest]);

  // Info that is there wins over loading and failure, so a disease already read keeps its
  // treatment on screen while others are still being read. Without it there is the spinner during
  // a read, and otherwise the error with a way to try again.
  const shownInfo = shownId === undefined ? undefined : infos.data?.[shownId];
  return (
    <>
      <ScrollView {...stripProps} snapToInterval={cardWidth} decelerationRate="fast">
        {cards.map((card, index) => (
          <DiagnosisCard
            key={card.diseaseId}
            currentIndex={index}
            isInFront={index === page}
            cardData={card}
            diagnosisDataCount={cards.length}
            audioSettings={audioSettings}
            onKnowMorePress={knowMoreHandler}
            addUserNameInAudio={addUserNameInAudio}
            hasDiseaseData={!!infos.data?.[card.diseaseId]}
          />
        ))}
      </ScrollView>
      {cards.length > 1 && (
        <View style={styles.dots} aria-hidden>
          {cards.map(({ diseaseId }, index) => (
            <Text key={diseaseId} style={[styles.dot, index === page && styles.currentDot]}>
              ⬤
            </Text>
          ))}
        </View>
      )}
      <View style={styles.treatment} testID="treatment">
        {shownInfo ? (
          <>
            {cards.length > 1 && (
              <Text style={globalStyles.titleStyle}>{cards[page]?.diseaseCauseName}</Text>
            )}
            <TreatNow
              diesaseInfo={shownInfo}
              {...products}
              onProductClick={(product) => openTreatmentProduct(product, 'CD_PRODUCT')}
            />
          </>
        ) : infos.isLoading ? (
          <ZUDActivityIndicator />
        ) : (
          <Error tryAgainHandler={infos.reload} />
        )}
        <TreatmentDisclaimer />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6, paddingVertical: 6 },
  dot: { ...globalStyles.defaultXSText, color: appColors.veryLightGrey },
  currentDot: { color: appColors.sfPrimaryColor },
  treatment: { paddingHorizontal: 20, paddingBottom: 30 },
});
