/** Advice on cotton and its commonest pests by its English wording. */
export const telugu: Record<string, string> = {
  // The season of cotton
  'Sow after 75 mm of rain, when the soil is wet a hand deep. A late crop meets the pink bollworm.':
    '75 మి.మీ. వర్షం పడి, నేల జానెడు లోతు తడిసాక విత్తండి. ఆలస్యంగా వేసిన పంటకు గులాబీ రంగు పురుగు ఎక్కువ.',
  'A deep, loose and weed-free bed lets the tap root go down.':
    'లోతుగా, గుల్లగా, కలుపు లేకుండా ఉన్న నేలలో తల్లివేరు బాగా దిగుతుంది.',
  'Plough once deep and harrow twice.': 'ఒకసారి లోతుగా దున్ని, రెండుసార్లు గుంటక తోలండి.',
  'Spread 4 tonnes of rotted manure.': '4 టన్నుల చివికిన పశువుల ఎరువు చల్లండి.',
  'Give 50 kg of DAP and 20 kg of potash before the last harrowing.':
    'చివరి గుంటకకు ముందు 50 కిలోల డీఏపీ, 20 కిలోల పొటాష్ వేయండి.',
  'Two seeds in a hole, 90 cm between the rows and 60 cm in the row.':
    'ఒక్కో గుంతలో రెండు విత్తనాలు; సాళ్ల మధ్య 90 సెం.మీ., సాలులో 60 సెం.మీ. దూరం.',
  'Sow 4 cm deep, 900 g of hybrid seed in all.':
    '4 సెం.మీ. లోతులో విత్తండి; మొత్తం 900 గ్రాముల హైబ్రిడ్ విత్తనం కావాలి.',
  'Plant the packet of non-Bt seed around the field.': 'నాన్-బీటీ విత్తనాల ప్యాకెట్‌ను పొలం చుట్టూ వేయండి.',
  'Keep the seed bill until the harvest.': 'విత్తనాల బిల్లును పంట చేతికొచ్చే వరకు దాచుకోండి.',
  'The seedlings come up after 5 to 7 days. Every gap now is a gap in the harvest.':
    '5 నుండి 7 రోజుల్లో మొలకలు వస్తాయి. ఇప్పటి ఖాళీ దిగుబడిలో నష్టమే.',
  'One strong plant in each place.': 'ఒక్కో చోట ఒక్క బలమైన మొక్క.',
  'Sow again where nothing has come up within 10 days.': '10 రోజుల్లో మొలవని చోట మళ్లీ విత్తండి.',
  'Pull out the weaker plant of two after 15 days.': '15 రోజుల తర్వాత రెండింటిలో బలహీనమైన మొక్కను పీకేయండి.',
  'Weeds take half of the food in the first 60 days.': 'మొదటి 60 రోజుల్లో కలుపు సగం పోషకాలను లాగేస్తుంది.',
  'Run the blade harrow between the rows after 20 days.': '20 రోజుల తర్వాత సాళ్ల మధ్య గుంటక తోలండి.',
  'Weed by hand in the row.': 'సాలులో కలుపును చేతితో తీయండి.',
  'The plant builds its leaves. Sucking insects come now: look under the leaves each week.':
    'మొక్క ఆకులు పెంచుకునే సమయం. రసం పీల్చే పురుగులు ఇప్పుడే వస్తాయి: ప్రతి వారం ఆకుల అడుగున చూడండి.',
  'First top dressing, 30 days after sowing.': 'మొదటి పైపాటు ఎరువు, విత్తిన 30 రోజులకు.',
  'Give 25 kg of urea and 10 kg of potash.': '25 కిలోల యూరియా, 10 కిలోల పొటాష్ వేయండి.',
  'Place it a hand away from the stem, in moist soil.': 'తడి నేలలో, మొక్కకు జానెడు దూరంలో వేయండి.',
  'Cover it with soil.': 'మట్టితో కప్పండి.',
  'Count insects before you spray.': 'మందు కొట్టే ముందు పురుగులను లెక్కించండి.',
  'Look at 3 leaves on each of 20 plants.': '20 మొక్కల్లో ఒక్కోదానికి 3 ఆకులు చూడండి.',
  'Put up 10 yellow sticky traps.': '10 పసుపు జిగురు అట్టలు పెట్టండి.',
  'Spray neem oil first; it spares the useful insects.':
    'ముందుగా వేపనూనె పిచికారీ చేయండి; మిత్ర పురుగులకు హాని ఉండదు.',
  'Fruiting branches appear. From here to the bolls the crop must not dry out.':
    'కాయ కొమ్మలు వస్తున్నాయి. ఇప్పటి నుండి కాయలు ఏర్పడే వరకు పంట ఎండకూడదు.',
  'Second top dressing, 60 days after sowing.': 'రెండో పైపాటు ఎరువు, విత్తిన 60 రోజులకు.',
  'Give 25 kg of urea and 10 kg of potash in moist soil.': 'తడి నేలలో 25 కిలోల యూరియా, 10 కిలోల పొటాష్ వేయండి.',
  'Spray magnesium sulphate at 10 g a litre where old leaves turn red.':
    'ముదురు ఆకులు ఎర్రబడితే లీటరు నీటికి 10 గ్రాముల మెగ్నీషియం సల్ఫేట్ కలిపి పిచికారీ చేయండి.',
  'The last weeding before the rows close.': 'సాళ్లు కలిసిపోయే ముందు చివరి కలుపు తీత.',
  'Harrow between the rows in dry weather.': 'పొడి వాతావరణంలో సాళ్ల మధ్య గుంటక తోలండి.',
  'Draw soil to the stems so that they stand firm.': 'మొక్కలు గట్టిగా నిలబడేలా మొదళ్లకు మట్టి ఎగదోయండి.',
  'Flowers open every morning. A flower that stays closed like a rosette holds a pink bollworm.':
    'రోజూ ఉదయం పూలు విచ్చుకుంటాయి. గులాబీలా ముడుచుకుని విచ్చుకోని పువ్వులో గులాబీ రంగు పురుగు ఉంటుంది.',
  'Stop the pink bollworm in the flowers.': 'గులాబీ రంగు పురుగును పూత దశలోనే ఆపండి.',
  'Hang 4 pheromone traps and count the moths each morning.':
    '4 లింగాకర్షక బుట్టలు పెట్టి, రోజూ ఉదయం రెక్కల పురుగులను లెక్కించండి.',
  'Pick rosette flowers each week and burn them.': 'ముడుచుకున్న పూలను ప్రతి వారం ఏరి కాల్చేయండి.',
  'Spray only when the traps hold 8 moths for 3 nights.':
    'బుట్టల్లో వరుసగా 3 రాత్రులు 8 రెక్కల పురుగులు పడితేనే మందు కొట్టండి.',
  'Dry soil now makes buds and flowers drop.': 'ఇప్పుడు నేల ఎండితే మొగ్గలు, పూలు రాలిపోతాయి.',
  'Water every second furrow when leaves droop at noon.': 'మధ్యాహ్నం ఆకులు వాడితే సాలు విడిచి సాలు నీరు పెట్టండి.',
  'Let no water stand for longer than a day.': 'ఒక రోజుకు మించి నీరు నిలవనివ్వకండి.',
  'Bolls fill. The plant feeds them from its leaves, so keep the leaves healthy.':
    'కాయలు ఊరుతున్నాయి. ఆకుల నుండే వాటికి ఆహారం అందుతుంది, కాబట్టి ఆకులను ఆరోగ్యంగా ఉంచండి.',
  'Feed through the leaves.': 'ఆకులపై పిచికారీతో పోషకాలు ఇవ్వండి.',
  'Spray potassium nitrate (13-0-45) at 10 g a litre, twice a fortnight apart.':
    'లీటరు నీటికి 10 గ్రాముల పొటాషియం నైట్రేట్ (13-0-45) కలిపి, 15 రోజుల తేడాతో రెండుసార్లు పిచికారీ చేయండి.',
  'Cut 20 green bolls open every week.': 'ప్రతి వారం 20 పచ్చి కాయలను కోసి చూడండి.',
  'Spray when 2 of 20 hold larvae.': '20లో 2 కాయల్లో పురుగు ఉంటే మందు కొట్టండి.',
  'Change the product with every spray.': 'ప్రతిసారీ మందు మార్చండి.',
  'Pick when bolls are fully open and dry, three or four times.':
    'కాయలు పూర్తిగా విచ్చుకుని ఆరాక, మూడు నాలుగు సార్లు తీయండి.',
  'Clean, dry cotton earns more.': 'శుభ్రమైన, పొడి పత్తికి మంచి ధర వస్తుంది.',
  'Pick after the dew has dried.': 'మంచు ఆరిన తర్వాతే తీయండి.',
  'Keep the first picking apart from stained cotton.': 'మొదటి తీత పత్తిని మరకలు పడ్డ పత్తితో కలపకండి.',
  'Carry it in cotton bags, never in plastic.': 'నూలు సంచుల్లోనే తీసుకెళ్లండి, ప్లాస్టిక్ వద్దు.',
  'End the crop by December.': 'డిసెంబరుకల్లా పంట ముగించండి.',
  'Keep the cotton in a dry room.': 'పత్తిని పొడి గదిలో ఉంచండి.',
  'Shred the stalks and plough them in; do not burn them.':
    'కట్టెను ముక్కలు చేసి నేలలో కలియదున్నండి; కాల్చకండి.',

  // Pink bollworm
  'Flowers stay closed like a rosette and do not open.': 'పూలు గులాబీలా ముడుచుకుని విచ్చుకోవు.',
  'Small round exit holes in green bolls, and pink larvae inside when a boll is cut.':
    'పచ్చి కాయలపై చిన్న గుండ్రని రంధ్రాలు; కాయ కోస్తే లోపల గులాబీ రంగు పురుగులు.',
  'Lint is stained and seeds stick together in pairs.': 'దూదిపై మరకలు పడతాయి, గింజలు రెండేసి అతుక్కుంటాయి.',
  'Finish the last picking by December and remove the stalks; do not carry a ratoon crop.':
    'డిసెంబరుకల్లా చివరి తీత ముగించి కట్టె తీసేయండి; పంటను పొడిగించకండి.',
  'Hang 4 pheromone traps an acre from 45 days after sowing and change the lure every month.':
    'విత్తిన 45 రోజుల నుండి ఎకరాకు 4 లింగాకర్షక బుట్టలు పెట్టి, నెలకోసారి ఎర మార్చండి.',
  'Pick and destroy rosette flowers every week.': 'ముడుచుకున్న పూలను ప్రతి వారం ఏరి నాశనం చేయండి.',
  'Spray when a trap catches 8 moths a night for 3 nights, or 1 boll in 10 has larvae.':
    'బుట్టలో వరుసగా 3 రాత్రులు రోజుకు 8 రెక్కల పురుగులు పడితే, లేదా 10 కాయల్లో 1 కాయలో పురుగు ఉంటే మందు కొట్టండి.',
  'The larvae survive in stalks, double seeds and left-over bolls between two seasons.':
    'కట్టె, జంట గింజలు, మిగిలిన కాయల్లో పురుగులు మరుసటి పంట వరకు బతుకుతాయి.',
  'Cotton that stands in the field beyond December gives them one generation more.':
    'డిసెంబరు తర్వాత పొలంలో ఉంచిన పత్తిలో మరో తరం పెరుగుతుంది.',
  'Release 60,000 Trichogramma bactrae an acre three times, a week apart, from first flowers. Spray neem oil 10000 ppm at 3 ml a litre against the eggs.':
    'తొలి పూత నుండి వారం తేడాతో మూడుసార్లు ఎకరాకు 60,000 ట్రైకోగ్రామా బాక్ట్రే వదలండి. గుడ్లపై లీటరు నీటికి 3 మి.లీ. వేపనూనె (10000 పీపీఎం) కలిపి పిచికారీ చేయండి.',
  'From 60 days after sowing spray profenofos 50 EC at 2 ml a litre, and two weeks later emamectin benzoate 5 SG at 0.4 g a litre. Do not use the same product twice in a row.':
    'విత్తిన 60 రోజుల నుండి లీటరు నీటికి 2 మి.లీ. ప్రొఫెనోఫాస్ 50 ఇసి, రెండు వారాల తర్వాత లీటరుకు 0.4 గ్రాముల ఇమామెక్టిన్ బెంజోయేట్ 5 ఎస్‌జి పిచికారీ చేయండి. ఒకే మందును వరుసగా రెండుసార్లు వాడకండి.',

  // Whitefly
  'Tiny white insects fly up when the plant is shaken.': 'మొక్కను కదిపితే చిన్న తెల్ల పురుగులు ఎగురుతాయి.',
  'Leaves turn yellow, curl downwards and feel sticky.':
    'ఆకులు పసుపు రంగుకు మారి, కిందికి ముడుచుకుని, జిగటగా ఉంటాయి.',
  'Black sooty mould grows on the sticky leaves.': 'జిగట ఆకులపై నల్లటి మసి బూజు పెరుగుతుంది.',
  'Put up 10 yellow sticky traps an acre at the height of the crop.':
    'పంట ఎత్తులో ఎకరాకు 10 పసుపు జిగురు అట్టలు పెట్టండి.',
  'Keep the field and its borders free of weeds, where whiteflies live first.':
    'తెల్లదోమ ముందు కలుపు మొక్కలపైనే ఉంటుంది; పొలం, గట్లు శుభ్రంగా ఉంచండి.',
  'Do not give more nitrogen than recommended: soft leaves draw them.':
    'సిఫారసుకు మించి నత్రజని వేయకండి: లేత ఆకులు వాటిని ఆకర్షిస్తాయి.',
  'Warm, dry weather and dense, over-fertilised plants let the insects multiply quickly.':
    'వేడి, పొడి వాతావరణం, ఎరువు ఎక్కువైన ఒత్తు పంటలో ఇవి వేగంగా పెరుగుతాయి.',
  'Spraying the same insecticide again and again kills their natural enemies.':
    'ఒకే మందును మళ్లీ మళ్లీ కొడితే మిత్ర పురుగులు చనిపోతాయి.',
  'Spray neem oil 10000 ppm at 3 ml a litre on the underside of the leaves, in the evening, twice a week apart.':
    'సాయంత్రం పూట ఆకుల అడుగున లీటరు నీటికి 3 మి.లీ. వేపనూనె (10000 పీపీఎం) వారం తేడాతో రెండుసార్లు పిచికారీ చేయండి.',
  'When there are more than 8 adults a leaf, spray diafenthiuron 50 WP at 1.2 g a litre. Wait 21 days before the harvest.':
    'ఆకుకు 8 కంటే ఎక్కువ దోమలుంటే లీటరు నీటికి 1.2 గ్రాముల డయాఫెంథియురాన్ 50 డబ్ల్యుపి పిచికారీ చేయండి. ఆ తర్వాత 21 రోజుల వరకు పంట కోయకండి.',

  // Leafhopper
  'Edges of the leaves turn yellow, then red, and curl down.':
    'ఆకుల అంచులు పసుపు, తర్వాత ఎరుపు రంగుకు మారి కిందికి ముడుచుకుంటాయి.',
  'Green wedge-shaped insects move sideways under the leaf.':
    'ఆకు అడుగున పచ్చని పురుగులు పక్కకు నడుస్తాయి.',
  'The plants stay short and shed their buds.': 'మొక్కలు గిడసబారి మొగ్గలు రాలుస్తాయి.',
  'Sow a hairy-leaved, tolerant variety.': 'నూగు ఆకులున్న, తట్టుకునే రకాన్ని వేయండి.',
  'Buy treated seed: it protects the crop for the first 30 days.':
    'శుద్ధి చేసిన విత్తనం కొనండి: మొదటి 30 రోజులు పంటను కాపాడుతుంది.',
  'Look under the leaves of 20 plants every week.': 'ప్రతి వారం 20 మొక్కల ఆకుల అడుగున చూడండి.',
  'Cloudy weather with dry spells, and too much nitrogen early in the season.':
    'మబ్బు వాతావరణం, మధ్యలో పొడి రోజులు, మొదట్లోనే ఎక్కువ నత్రజని వేయడం.',
  'Spray neem oil 10000 ppm at 3 ml a litre at the first yellow edges.':
    'అంచులు పసుపు రంగుకు మారగానే లీటరు నీటికి 3 మి.లీ. వేపనూనె (10000 పీపీఎం) పిచికారీ చేయండి.',
  'When there are more than 2 hoppers a leaf, spray flonicamid 50 WG at 0.3 g a litre.':
    'ఆకుకు 2 కంటే ఎక్కువ పురుగులుంటే లీటరు నీటికి 0.3 గ్రాముల ఫ్లోనికామిడ్ 50 డబ్ల్యుజి పిచికారీ చేయండి.',
};
