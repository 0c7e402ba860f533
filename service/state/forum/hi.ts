/*
 * Sample questions asked in Hindi, which the forum's state takes in second, between the Telugu and
 * the English ones. The language isn't stored with a question: postOf reads it from the person who
 * asks, and takes the district, the state and the position from that person's place. Changing "by"
 * therefore changes the tags and the place of the post as well. Answers may be in another
 * language, and a disease named in one is written in the language found for that answer's text.
 * The compiler checks the keys of people and crops, but not the keys inside the texts or the media
 * paths.
 */
import type { Question } from './types';

/**
 * The place of an answer in its list sets its time, as each step takes a fifth off the question's
 * age. The potato question is 21 hours old, so its three answers come out 16.8, 12.6 and 8.4 hours
 * old; keep them in the order of the talk. A fifth answer would fall on the present moment and a
 * sixth ahead of it, where nobody sees it yet. Mentions are matched by ASCII word characters, so a
 * Devanagari letter, a danda or a comma ends the key, and "#powderyMildew।" is still found. Upper
 * and lower case must be as in the key.
 */
export const hindiQuestions: Question[] = [
  {
    by: 'ramesh',
    crop: 'onion',
    hoursAgo: 1.5,
    title: 'प्याज़ की पत्तियों पर बैंगनी धब्बे आ रहे हैं',
    description: 'रोपाई को 60 दिन हुए। तीन दिन से बादल हैं।',
    media: ['diseases/leafSpot.png', 'crops/onion.png'],
    answers: [
      [
        'venkatramana',
        'नमी में यह तेज़ी से फैलता है। मैंकोज़ेब 2.5 ग्राम प्रति लीटर, साथ में चिपकने वाला पदार्थ मिलाकर छिड़कें। 10 दिन बाद दोहराएँ।',
      ],
      ['sunita', '@ramesh भाऊ, सिंचाई सुबह ही करें, रात भर पत्ती गीली न रहे।'],
    ],
  },
  {
    by: 'gurpreet',
    crop: 'wheat',
    hoursAgo: 8,
    title: 'गेहूँ में पहली सिंचाई कब करें?',
    description: 'बुवाई को 18 दिन हुए हैं, ज़मीन दोमट है।',
    answers: [
      ['mohit', '21 दिन पर, जब शिखर जड़ें निकलती हैं। पानी हल्का दें।'],
      ['satyendra', 'बारिश के आसार हों तो दो-तीन दिन रुक जाएँ।'],
      ['gurpreet', 'ठीक है, शुक्रवार को लगाऊँगा।'],
    ],
  },
  {
    by: 'prakash',
    crop: 'cotton',
    hoursAgo: 14,
    title: 'कपास के टिंडों में गुलाबी सुंडी दिख रही है, क्या छिड़कें?',
    media: ['pests/bollworm.png'],
    answers: [
      [
        'venkatramana',
        '#bollworm के लिए पहले गिरे हुए टिंडे इकट्ठा करके जला दें। फिर प्रोफेनोफॉस 2 मि.ली. प्रति लीटर। एक ही दवा दो बार लगातार न दें।',
      ],
      ['lakshmi', 'मेरे यहाँ फेरोमोन ट्रैप से बहुत मदद मिली।'],
      [
        'hasmukh',
        'Pull the crop out by the end of the season. Cotton kept standing feeds the next generation.',
      ],
    ],
  },
  {
    by: 'savitri',
    crop: 'potato',
    hoursAgo: 21,
    title: 'आलू की पत्तियाँ किनारे से काली पड़ रही हैं',
    description: 'रात में कोहरा था, दो दिन में आधा खेत ऐसा हो गया।',
    media: ['diseases/leafBlight.png'],
    answers: [
      [
        'venkatramana',
        'यह #lateBlight है, आज ही छिड़काव करें: सायमोक्सानिल + मैंकोज़ेब 3 ग्राम प्रति लीटर। सिंचाई रोक दें।',
      ],
      [
        'rafikul',
        'We lost a third of the field last year by waiting two days. Do spray today, @savitri.',
      ],
      ['savitri', 'आज शाम को ही छिड़क दिया। देखते हैं।'],
    ],
  },
  {
    by: 'suresh',
    crop: 'garlic',
    hoursAgo: 30,
    title: 'लहसुन का भाव आगे बढ़ेगा या अभी बेच दूँ?',
    answers: [
      [
        'hasmukh',
        'Arrivals rise for three more weeks. If your store room is dry, keep half and sell half.',
      ],
      ['kamla', 'हम भी आधा रोक रहे हैं।'],
    ],
  },
  {
    by: 'kamla',
    crop: 'soybean',
    hoursAgo: 52,
    title: 'सोयाबीन में पीले पत्ते, खाद की कमी है या रोग?',
    media: ['diseases/yellowMosaic.png'],
    answers: [
      [
        'venkatramana',
        'नसें हरी और बीच में पीला हो तो लोहे की कमी है। पीले-हरे चकत्ते हों, जैसे फ़ोटो में, तो #yellowMosaic है। रोगी पौधे उखाड़ दें और #whitefly रोकें।',
      ],
      ['suresh', '@kamla दीदी, पीले चिपचिपे ट्रैप मंडी के पास सस्ते मिल रहे हैं।'],
    ],
  },
  {
    by: 'satyendra',
    crop: 'sugarcane',
    hoursAgo: 64,
    title: 'गन्ने में बीच की पत्ती सूख रही है, खींचने पर निकल आती है',
    media: ['pests/stemBorer.png'],
    isSolved: true,
    answers: [
      [
        'venkatramana',
        '#stemBorer का लक्षण है। क्लोरेंट्रानिलिप्रोल 150 मि.ली. प्रति एकड़, 400 लीटर पानी में जड़ों के पास डालें और सिंचाई कर दें।',
      ],
      ['sunita', 'सूखी पत्ती ज़मीन से काटकर नष्ट कर दें।'],
      ['satyendra', 'तीन हफ़्ते में नए कल्ले ठीक निकले। धन्यवाद!'],
    ],
  },
  {
    by: 'shyamKishore',
    crop: 'banana',
    hoursAgo: 88,
    title: 'केले के पौधे आँधी में गिर रहे हैं, सहारा कैसे दें?',
    answers: [
      ['murugan', 'மூங்கில் இரண்டு கம்புகளை X வடிவில் கட்டினால் போதும்.'],
      ['joseph', 'Two bamboo poles crossed below the bunch, on the side to which the plant leans.'],
      ['shyamKishore', 'बहुत अच्छा, आज बाँस ले आया।'],
    ],
  },
  {
    by: 'mohit',
    crop: 'cauliflower',
    hoursAgo: 110,
    title: 'फूल गोभी का फूल छोटा और पीला रह जाता है',
    media: ['crops/cauliflower.png'],
    answers: [
      [
        'haritaSeeds',
        'Choose the variety by the month: early ones turn yellow in the cold. Tie the leaves over the curd for the last ten days.',
      ],
      ['shyamKishore', 'बोरॉन 1 ग्राम प्रति लीटर दो बार छिड़कें।'],
    ],
  },
  {
    by: 'sunita',
    crop: 'pomegranate',
    hoursAgo: 132,
    title: 'अनार में तेलिया रोग से बचाव कैसे करें?',
    media: ['diseases/fruitRot.png'],
    answers: [
      ['ramesh', 'कटाई-छँटाई के औज़ार हर पेड़ के बाद धोएँ। यही सबसे ज़रूरी है।'],
      [
        'venkatramana',
        'कॉपर ऑक्सीक्लोराइड 2.5 ग्राम प्रति लीटर, बारिश के बाद ज़रूर। गिरे हुए फल बाग़ से बाहर गाड़ दें।',
      ],
    ],
  },
  {
    by: 'ramesh',
    crop: 'grapes',
    hoursAgo: 175,
    title: 'अंगूर की बेल पर सफ़ेद पाउडर जैसा जम रहा है',
    media: ['diseases/powderyMildew.png'],
    isSolved: true,
    answers: [
      ['venkatramana', '#powderyMildew। घुलनशील गंधक 2 ग्राम प्रति लीटर, तेज़ धूप में नहीं।'],
      ['ramesh', 'दो छिड़काव में साफ़ हो गया।'],
    ],
  },
  {
    by: 'gurpreet',
    crop: 'paddy',
    hoursAgo: 220,
    title: 'पराली न जलाकर क्या करें? किसी ने सुपर सीडर चलाया है?',
    description: 'किराया और डीज़ल मिलाकर एक एकड़ का कितना पड़ता है?',
    media: ['news/ploughing.png'],
    answers: [
      ['mohit', 'हमारे यहाँ 2,200 रुपये एकड़ लगा। गेहूँ अच्छा जमा।'],
      ['satyendra', 'समिति से लें तो आधा किराया है। पहले से नंबर लगाना पड़ता है।'],
      ['gurpreet', 'समिति में नाम लिखवा दिया है। @satyendra जी, शुक्रिया।'],
    ],
  },
  {
    by: 'suresh',
    crop: 'mustard',
    hoursAgo: 270,
    title: 'सरसों में माहू लग गया है',
    media: ['pests/aphid.png'],
    answers: [
      [
        'venkatramana',
        '#aphid किनारे से शुरू होता है: पहले किनारे की 5 कतारों पर नीम का तेल 5 मि.ली. प्रति लीटर छिड़कें। मधुमक्खियों को बचाने के लिए शाम को।',
      ],
      ['savitri', 'पीले ट्रैप भी लगाएँ।'],
    ],
  },
  {
    by: 'kamla',
    crop: 'chickpea',
    hoursAgo: 365,
    title: 'चने की बुवाई से पहले बीज उपचार किससे करें?',
    isSolved: true,
    answers: [
      ['venkatramana', 'पहले ट्राइकोडर्मा 5 ग्राम प्रति किलो, फिर राइज़ोबियम। छाया में सुखाकर उसी दिन बोएँ।'],
      ['prakash', 'दोनों कृषि केंद्र पर मिल जाते हैं।'],
    ],
  },
  {
    by: 'prakash',
    crop: 'redGram',
    hoursAgo: 480,
    title: 'अरहर की फलियों में छेद, दाने खाए हुए',
    answers: [['kamla', 'फूल आते ही नीम का अर्क छिड़कें, बाद में देर हो जाती है।']],
  },
  {
    by: 'mohit',
    crop: 'wheat',
    hoursAgo: 35,
    title: 'गेहूँ में पीला रतुआ कैसे पहचानें?',
    media: ['diseases/rust.png', 'crops/wheat.png'],
    answers: [
      [
        'venkatramana',
        'पत्ती को सफ़ेद कपड़े से पोंछें: पीला पाउडर लगे तो #rust है। प्रोपिकोनाज़ोल 1 मि.ली. प्रति लीटर, पहले धब्बे पर ही।',
      ],
      ['gurpreet', 'पहाड़ की तरफ़ से शुरू होता है, उधर का किनारा रोज़ देखें।'],
    ],
  },
  {
    by: 'savitri',
    crop: 'mustard',
    hoursAgo: 93,
    title: 'सरसों की कटाई सुबह करें या दोपहर में?',
    isSolved: true,
    answers: [['suresh', 'सुबह, जब ओस हो। दाने नहीं झड़ते।']],
  },
  {
    by: 'shyamKishore',
    crop: 'maize',
    hoursAgo: 290,
    title: 'मक्का के दाने भुट्टे के सिरे तक नहीं भरते',
    answers: [
      ['mallesh', 'పూత దశలో నీరు తగ్గితే ఇలా అవుతుంది.'],
      ['haritaSeeds', 'Keep 20 cm between the plants and water at tasseling.'],
    ],
  },
];
