/** Advice on cotton, its commonest pests and what the crop doctor finds, by its English wording. */
export const hindi: Record<string, string> = {
  // The season of cotton
  'Sow after 75 mm of rain, when the soil is wet a hand deep. A late crop meets the pink bollworm.':
    '75 मि.मी. बारिश के बाद, जब मिट्टी एक बालिश्त गहराई तक गीली हो, तब बोएँ। देर से बोई फ़सल में गुलाबी सुंडी ज़्यादा लगती है।',
  'A deep, loose and weed-free bed lets the tap root go down.':
    'गहरी, भुरभुरी और बिना खरपतवार की मिट्टी में मूसला जड़ नीचे तक जाती है।',
  'Plough once deep and harrow twice.': 'एक बार गहरी जुताई करें और दो बार हैरो चलाएँ।',
  'Spread 4 tonnes of rotted manure.': '4 टन सड़ी हुई गोबर की खाद डालें।',
  'Give 50 kg of DAP and 20 kg of potash before the last harrowing.':
    'आख़िरी हैरो से पहले 50 किलो डीएपी और 20 किलो पोटाश दें।',
  'Two seeds in a hole, 90 cm between the rows and 60 cm in the row.':
    'हर जगह दो बीज, कतारों के बीच 90 सें.मी. और कतार में 60 सें.मी. की दूरी।',
  'Sow 4 cm deep, 900 g of hybrid seed in all.': '4 सें.मी. गहरा बोएँ, कुल 900 ग्राम हाइब्रिड बीज।',
  'Plant the packet of non-Bt seed around the field.': 'नॉन-बीटी बीज का पैकेट खेत के चारों ओर बोएँ।',
  'Keep the seed bill until the harvest.': 'बीज का बिल कटाई तक सँभालकर रखें।',
  'The seedlings come up after 5 to 7 days. Every gap now is a gap in the harvest.':
    '5 से 7 दिन में पौधे निकल आते हैं। अभी की हर ख़ाली जगह से उपज घटेगी।',
  'One strong plant in each place.': 'हर जगह एक मज़बूत पौधा रखें।',
  'Sow again where nothing has come up within 10 days.': 'जहाँ 10 दिन में कुछ न उगे, वहाँ फिर से बोएँ।',
  'Pull out the weaker plant of two after 15 days.': '15 दिन बाद दो में से कमज़ोर पौधा निकाल दें।',
  'Weeds take half of the food in the first 60 days.': 'पहले 60 दिनों में खरपतवार आधा पोषण ले लेते हैं।',
  'Run the blade harrow between the rows after 20 days.': '20 दिन बाद कतारों के बीच कुलपा चलाएँ।',
  'Weed by hand in the row.': 'कतार के अंदर हाथ से निराई करें।',
  'The plant builds its leaves. Sucking insects come now: look under the leaves each week.':
    'पौधा अभी पत्तियाँ बना रहा है। रस चूसने वाले कीट अभी आते हैं: हर हफ़्ते पत्तियों के नीचे देखें।',
  'First top dressing, 30 days after sowing.': 'पहली टॉप ड्रेसिंग, बुवाई के 30 दिन बाद।',
  'Give 25 kg of urea and 10 kg of potash.': '25 किलो यूरिया और 10 किलो पोटाश दें।',
  'Place it a hand away from the stem, in moist soil.': 'खाद गीली मिट्टी में, तने से एक बालिश्त दूर डालें।',
  'Cover it with soil.': 'ऊपर से मिट्टी चढ़ा दें।',
  'Count insects before you spray.': 'छिड़काव से पहले कीट गिनें।',
  'Look at 3 leaves on each of 20 plants.': '20 पौधों में हर एक की 3 पत्तियाँ देखें।',
  'Put up 10 yellow sticky traps.': '10 पीले चिपचिपे ट्रैप लगाएँ।',
  'Spray neem oil first; it spares the useful insects.':
    'पहले नीम का तेल छिड़कें; इससे मित्र कीट बचे रहते हैं।',
  'Fruiting branches appear. From here to the bolls the crop must not dry out.':
    'फल वाली शाखाएँ निकल रही हैं। अब से टिंडे बनने तक फ़सल को सूखने न दें।',
  'Second top dressing, 60 days after sowing.': 'दूसरी टॉप ड्रेसिंग, बुवाई के 60 दिन बाद।',
  'Give 25 kg of urea and 10 kg of potash in moist soil.':
    'गीली मिट्टी में 25 किलो यूरिया और 10 किलो पोटाश दें।',
  'Spray magnesium sulphate at 10 g a litre where old leaves turn red.':
    'जहाँ पुरानी पत्तियाँ लाल हों, वहाँ 10 ग्राम मैग्नीशियम सल्फ़ेट प्रति लीटर पानी में छिड़कें।',
  'The last weeding before the rows close.': 'कतारें भर जाने से पहले आख़िरी निराई।',
  'Harrow between the rows in dry weather.': 'सूखे मौसम में कतारों के बीच कुलपा चलाएँ।',
  'Draw soil to the stems so that they stand firm.': 'तनों पर मिट्टी चढ़ाएँ, ताकि पौधे मज़बूती से खड़े रहें।',
  'Flowers open every morning. A flower that stays closed like a rosette holds a pink bollworm.':
    'रोज़ सुबह फूल खिलते हैं। जो फूल गुलाब की तरह बंद रहे, उसमें गुलाबी सुंडी होती है।',
  'Stop the pink bollworm in the flowers.': 'गुलाबी सुंडी को फूलों में ही रोकें।',
  'Hang 4 pheromone traps and count the moths each morning.':
    '4 फ़ेरोमोन ट्रैप लगाएँ और रोज़ सुबह पतंगे गिनें।',
  'Pick rosette flowers each week and burn them.': 'बंद फूल हर हफ़्ते तोड़कर जला दें।',
  'Spray only when the traps hold 8 moths for 3 nights.':
    'छिड़काव तभी करें, जब ट्रैप में लगातार 3 रात 8 पतंगे मिलें।',
  'Dry soil now makes buds and flowers drop.': 'अभी मिट्टी सूखी तो कलियाँ और फूल झड़ जाएँगे।',
  'Water every second furrow when leaves droop at noon.':
    'दोपहर में पत्तियाँ मुरझाएँ तो एक छोड़कर एक नाली में पानी दें।',
  'Let no water stand for longer than a day.': 'एक दिन से ज़्यादा पानी खड़ा न रहने दें।',
  'Bolls fill. The plant feeds them from its leaves, so keep the leaves healthy.':
    'टिंडे भर रहे हैं। उन्हें पोषण पत्तियों से मिलता है, इसलिए पत्तियाँ स्वस्थ रखें।',
  'Feed through the leaves.': 'पत्तियों पर छिड़ककर पोषण दें।',
  'Spray potassium nitrate (13-0-45) at 10 g a litre, twice a fortnight apart.':
    'पोटैशियम नाइट्रेट (13-0-45) 10 ग्राम प्रति लीटर, 15 दिन के अंतर पर दो बार छिड़कें।',
  'Cut 20 green bolls open every week.': 'हर हफ़्ते 20 हरे टिंडे काटकर देखें।',
  'Spray when 2 of 20 hold larvae.': '20 में से 2 में सुंडी मिले तो छिड़काव करें।',
  'Change the product with every spray.': 'हर छिड़काव में दवा बदलें।',
  'Pick when bolls are fully open and dry, three or four times.':
    'टिंडे पूरे खुलकर सूख जाएँ, तब तीन-चार बार में चुनें।',
  'Clean, dry cotton earns more.': 'साफ़ और सूखी कपास का भाव अच्छा मिलता है।',
  'Pick after the dew has dried.': 'ओस सूखने के बाद चुनें।',
  'Keep the first picking apart from stained cotton.': 'पहली चुनाई को दाग़ी कपास से अलग रखें।',
  'Carry it in cotton bags, never in plastic.': 'कपास सूती बोरों में ले जाएँ, प्लास्टिक में कभी नहीं।',
  'End the crop by December.': 'दिसंबर तक फ़सल ख़त्म कर दें।',
  'Keep the cotton in a dry room.': 'कपास सूखे कमरे में रखें।',
  'Shred the stalks and plough them in; do not burn them.': 'डंठल काटकर मिट्टी में मिला दें; जलाएँ नहीं।',

  // Pink bollworm
  'Flowers stay closed like a rosette and do not open.': 'फूल गुलाब की तरह बंद रहते हैं, खुलते नहीं।',
  'Small round exit holes in green bolls, and pink larvae inside when a boll is cut.':
    'हरे टिंडों पर छोटे गोल छेद, और काटने पर अंदर गुलाबी सुंडियाँ।',
  'Lint is stained and seeds stick together in pairs.': 'रूई पर दाग़ पड़ते हैं और बीज दो-दो चिपक जाते हैं।',
  'Finish the last picking by December and remove the stalks; do not carry a ratoon crop.':
    'दिसंबर तक आख़िरी चुनाई करके डंठल हटा दें; फ़सल को आगे न खींचें।',
  'Hang 4 pheromone traps an acre from 45 days after sowing and change the lure every month.':
    'बुवाई के 45 दिन बाद से प्रति एकड़ 4 फ़ेरोमोन ट्रैप लगाएँ और हर महीने ल्योर बदलें।',
  'Pick and destroy rosette flowers every week.': 'बंद फूल हर हफ़्ते तोड़कर नष्ट करें।',
  'Spray when a trap catches 8 moths a night for 3 nights, or 1 boll in 10 has larvae.':
    'ट्रैप में लगातार 3 रात 8-8 पतंगे मिलें, या 10 में से 1 टिंडे में सुंडी हो, तो छिड़काव करें।',
  'The larvae survive in stalks, double seeds and left-over bolls between two seasons.':
    'सुंडियाँ डंठलों, जुड़े हुए बीजों और बचे टिंडों में अगली फ़सल तक ज़िंदा रहती हैं।',
  'Cotton that stands in the field beyond December gives them one generation more.':
    'दिसंबर के बाद खेत में खड़ी कपास में उनकी एक और पीढ़ी पलती है।',
  'Release 60,000 Trichogramma bactrae an acre three times, a week apart, from first flowers. Spray neem oil 10000 ppm at 3 ml a litre against the eggs.':
    'पहले फूलों से एक-एक हफ़्ते के अंतर पर तीन बार प्रति एकड़ 60,000 ट्राइकोग्रामा बैक्ट्री छोड़ें। अंडों पर नीम का तेल (10000 पीपीएम) 3 मि.ली. प्रति लीटर छिड़कें।',
  'From 60 days after sowing spray profenofos 50 EC at 2 ml a litre, and two weeks later emamectin benzoate 5 SG at 0.4 g a litre. Do not use the same product twice in a row.':
    'बुवाई के 60 दिन बाद प्रोफ़ेनोफ़ॉस 50 ईसी 2 मि.ली. प्रति लीटर, और दो हफ़्ते बाद एमामेक्टिन बेंज़ोएट 5 एसजी 0.4 ग्राम प्रति लीटर छिड़कें। एक ही दवा लगातार दो बार न डालें।',

  // Whitefly
  'Tiny white insects fly up when the plant is shaken.': 'पौधा हिलाने पर छोटे सफ़ेद कीट उड़ते हैं।',
  'Leaves turn yellow, curl downwards and feel sticky.':
    'पत्तियाँ पीली होकर नीचे मुड़ती हैं और चिपचिपी लगती हैं।',
  'Black sooty mould grows on the sticky leaves.': 'चिपचिपी पत्तियों पर काली फफूंद जम जाती है।',
  'Put up 10 yellow sticky traps an acre at the height of the crop.':
    'फ़सल की ऊँचाई पर प्रति एकड़ 10 पीले चिपचिपे ट्रैप लगाएँ।',
  'Keep the field and its borders free of weeds, where whiteflies live first.':
    'खेत और मेड़ से खरपतवार हटाएँ, सफ़ेद मक्खी पहले वहीं रहती है।',
  'Do not give more nitrogen than recommended: soft leaves draw them.':
    'सिफ़ारिश से ज़्यादा नाइट्रोजन न दें: नरम पत्तियाँ इन्हें खींचती हैं।',
  'Warm, dry weather and dense, over-fertilised plants let the insects multiply quickly.':
    'गर्म, सूखे मौसम और ज़्यादा खाद वाली घनी फ़सल में ये कीट तेज़ी से बढ़ते हैं।',
  'Spraying the same insecticide again and again kills their natural enemies.':
    'एक ही कीटनाशक बार-बार छिड़कने से इनके दुश्मन कीट मर जाते हैं।',
  'Spray neem oil 10000 ppm at 3 ml a litre on the underside of the leaves, in the evening, twice a week apart.':
    'शाम को पत्तियों के नीचे नीम का तेल (10000 पीपीएम) 3 मि.ली. प्रति लीटर, एक हफ़्ते के अंतर पर दो बार छिड़कें।',
  'When there are more than 8 adults a leaf, spray diafenthiuron 50 WP at 1.2 g a litre. Wait 21 days before the harvest.':
    'एक पत्ती पर 8 से ज़्यादा मक्खियाँ हों तो डायफ़ेंथियूरॉन 50 डब्ल्यूपी 1.2 ग्राम प्रति लीटर छिड़कें। उसके बाद 21 दिन तक फ़सल न तोड़ें।',

  // Leafhopper
  'Edges of the leaves turn yellow, then red, and curl down.':
    'पत्तियों के किनारे पहले पीले, फिर लाल होकर नीचे मुड़ते हैं।',
  'Green wedge-shaped insects move sideways under the leaf.':
    'पत्ती के नीचे हरे, तिकोने कीट तिरछे चलते हैं।',
  'The plants stay short and shed their buds.': 'पौधे छोटे रह जाते हैं और कलियाँ झड़ती हैं।',
  'Sow a hairy-leaved, tolerant variety.': 'रोएँदार पत्तियों वाली, सहनशील किस्म बोएँ।',
  'Buy treated seed: it protects the crop for the first 30 days.':
    'उपचारित बीज ख़रीदें: वह पहले 30 दिन फ़सल को बचाता है।',
  'Look under the leaves of 20 plants every week.': 'हर हफ़्ते 20 पौधों की पत्तियों के नीचे देखें।',
  'Cloudy weather with dry spells, and too much nitrogen early in the season.':
    'बादल और बीच-बीच में सूखा मौसम, और शुरू में ही ज़्यादा नाइट्रोजन।',
  'Spray neem oil 10000 ppm at 3 ml a litre at the first yellow edges.':
    'किनारे पीले होते ही नीम का तेल (10000 पीपीएम) 3 मि.ली. प्रति लीटर छिड़कें।',
  'When there are more than 2 hoppers a leaf, spray flonicamid 50 WG at 0.3 g a litre.':
    'एक पत्ती पर 2 से ज़्यादा तेले हों तो फ़्लोनिकामिड 50 डब्ल्यूजी 0.3 ग्राम प्रति लीटर छिड़कें।',

  // Leaf curl
  'Leaves are small, thick and curled upwards.': 'पत्तियाँ छोटी और मोटी होकर ऊपर मुड़ जाती हैं।',
  'The plant looks like a bush and bears almost no fruit.':
    'पौधा झाड़ी जैसा दिखता है और फल लगभग नहीं लगते।',
  'Raise the seedlings under a 40-mesh net.': 'पौध 40 मेश की जाली के नीचे तैयार करें।',
  'Pull out and bury sick plants as soon as they are seen.':
    'बीमार पौधे दिखते ही उखाड़कर मिट्टी में दबा दें।',
  'Grow two rows of maize around the field before planting.':
    'रोपाई से पहले खेत के चारों ओर मक्का की दो कतारें लगाएँ।',
  'A virus that whiteflies carry. There is no cure for a sick plant.':
    'यह विषाणु सफ़ेद मक्खी से फैलता है। बीमार पौधे का कोई इलाज नहीं है।',
  'Against the whiteflies spray neem oil at 3 ml a litre every 10 days.':
    'सफ़ेद मक्खी के लिए हर 10 दिन में नीम का तेल 3 मि.ली. प्रति लीटर छिड़कें।',
  'Against the whiteflies spray diafenthiuron 50 WP at 1.2 g a litre.':
    'सफ़ेद मक्खी के लिए डायफ़ेंथियूरॉन 50 डब्ल्यूपी 1.2 ग्राम प्रति लीटर छिड़कें।',

  // Fruit rot
  'Sunken, dark round spots with rings on ripening fruits.':
    'पकते फलों पर धँसे हुए, गहरे गोल धब्बे, जिनमें छल्ले दिखते हैं।',
  'Tips of the branches dry up from above.': 'शाखाएँ ऊपर से सूखने लगती हैं।',
  'Use seed from healthy fruits, treated with a fungicide.':
    'स्वस्थ फलों का बीज लें और उसे फफूंदनाशक से उपचारित करें।',
  'Pick ripe fruits soon and take rotten ones out of the field.':
    'पके फल जल्दी तोड़ें और सड़े फल खेत से बाहर करें।',
  'Dry the harvest on a tarpaulin, never on bare soil.': 'उपज तिरपाल पर सुखाएँ, खुली ज़मीन पर कभी नहीं।',
  'A fungus that comes with the seed and spreads in warm, rainy weather.':
    'यह फफूंद बीज के साथ आती है और गर्म, बरसाती मौसम में फैलती है।',
  'Spray Pseudomonas fluorescens at 10 g a litre from flowering on, every 15 days.':
    'फूल आने से हर 15 दिन में स्यूडोमोनास फ़्लोरेसेंस 10 ग्राम प्रति लीटर छिड़कें।',
  'Spray azoxystrobin 23 SC at 1 ml a litre at the first spots and again after 12 days. Wait 5 days before the next picking.':
    'पहले धब्बे दिखते ही एज़ोक्सीस्ट्रोबिन 23 एससी 1 मि.ली. प्रति लीटर छिड़कें और 12 दिन बाद फिर। उसके बाद 5 दिन तक फल न तोड़ें।',
};
