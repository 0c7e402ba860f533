/*
 * Sample questions asked in Telugu, the first group in the forum's state, so its posts and
 * comments stand ahead of those in other languages before anything sorts them. The data names
 * people and crops by key, and postOf looks these up for the member's id, the place and the tags.
 * commentsOf goes through the answers, marks up their mentions and spreads their times between the
 * question and the present. Upvotes of an answer depend on who wrote it and on its text: the key
 * venkatramana gets a share of 0.25, others 0.06.
 */
import type { Question } from './types';

/**
 * The cotton question at the top is 0.4 hours, or 24 minutes, old, and its two answers come out
 * about 19 and 14 minutes old. Its share of viewers is 0.154, little more than the base of 0.15.
 * The entry with "youtube:" is split at the colon, and only the id behind it is kept as the
 * media's address; a plain path is kept whole. A key in a mention that isn't known stays in the
 * text as typed, without an error, so check the spelling of a new one against people or diseases.
 */
export const teluguQuestions: Question[] = [
  {
    by: 'sattemma',
    crop: 'cotton',
    hoursAgo: 0.4,
    title: 'పత్తి ఆకులు పైకి ముడుచుకుపోతున్నాయి, ఏ మందు కొట్టాలి?',
    description: 'విత్తి 55 రోజులైంది. రెండు ఎకరాల్లో సగం మొక్కలకు ఇలాగే ఉంది.',
    media: ['diseases/leafCurl.png', 'pests/whitefly.png'],
    answers: [
      [
        'venkatramana',
        'ఇది #whitefly వల్ల వచ్చే #leafCurl. ముందు ఎకరానికి 10 పసుపు అట్టలు పెట్టండి. లీటరు నీటికి 1.25 గ్రా. డయాఫెన్థియూరాన్ కలిపి ఆకుల కింది భాగం తడిసేలా కొట్టండి.',
      ],
      ['lakshmi', '@sattemma అక్కా, మా చేనులో వేపనూనె లీటరుకు 5 మి.లీ. కొట్టాక బాగా తగ్గింది. సాయంత్రం పూట కొట్టండి.'],
    ],
  },
  {
    by: 'mallesh',
    crop: 'maize',
    hoursAgo: 5,
    title: 'మొక్కజొన్న సుడిలో పురుగు, ఆకులకు రంధ్రాలు పడుతున్నాయి',
    description: 'పైరు వయసు 25 రోజులు. సుడిలో రంపపు పొట్టు లాంటిది కనిపిస్తోంది.',
    media: ['pests/armyworm.png'],
    answers: [
      [
        'venkatramana',
        'అది #armyworm. ఇమామెక్టిన్ బెంజోయేట్ లీటరు నీటికి 0.4 గ్రా. కలిపి సుడిలో పడేలా ఉదయం లేదా సాయంత్రం కొట్టండి.',
      ],
      ['rajitha', 'సుడిలో కొంచెం పొడి ఇసుక వేసినా పురుగు చనిపోతుంది. మేము చిన్న మడిలో అలాగే చేశాం.'],
      ['mallesh', 'ధన్యవాదాలు @venkatramana గారూ, రేపు ఉదయమే కొడతాను.'],
    ],
  },
  {
    by: 'lakshmi',
    crop: 'chilli',
    hoursAgo: 27,
    title: 'మిరప నారు నాటాక ఎన్ని రోజులకు మొదటి ఎరువు వేయాలి?',
    description: 'డ్రిప్ ఉంది. ఎకరంన్నర మిరప. నల్లరేగడి నేల.',
    media: ['crops/chilli.png'],
    answers: [
      [
        'venkatramana',
        'నాటిన 15 రోజులకు మొదలుపెట్టండి. డ్రిప్‌లో 19:19:19 ఎకరానికి 2 కిలోలు, నాలుగు రోజులకు ఒకసారి, నెల వరకు.',
      ],
      ['srinivasRao', 'దుక్కిలో పశువుల ఎరువు బాగా వేసి ఉంటే యూరియా తగ్గించండి. ఎక్కువైతే పేనుబంక పెరుగుతుంది.'],
    ],
  },
  {
    by: 'venkatesh',
    crop: 'cotton',
    hoursAgo: 33,
    title: 'గులాబీ రంగు పురుగుకు లింగాకర్షక బుట్టలు ఎన్ని పెట్టాలి?',
    media: ['pests/bollworm.png'],
    answers: [
      [
        'venkatramana',
        'గమనించడానికి ఎకరానికి 4, పట్టి చంపడానికి ఎకరానికి 8 బుట్టలు. వరుసగా మూడు రోజులు బుట్టకు 8 పురుగులు పడితే మందు కొట్టాలి.',
      ],
      ['lakshmi', 'ల్యూర్ 25 రోజులకు మార్చడం మర్చిపోకండి.'],
    ],
  },
  {
    by: 'srinivasRao',
    crop: 'paddy',
    hoursAgo: 46,
    title: 'వరిలో తెల్ల కంకులు వస్తున్నాయి, ఇప్పుడు మందు పని చేస్తుందా?',
    media: ['pests/stemBorer.png', 'crops/paddy.png'],
    isSolved: true,
    answers: [
      [
        'venkatramana',
        'తెల్ల కంకి వచ్చాక ఆ కంకిని కాపాడలేం. మిగతా పైరు కోసం #stemBorer కు క్లోరాంట్రానిలిప్రోల్ లీటరుకు 0.3 మి.లీ. కొట్టండి.',
      ],
      ['srinivasRao', 'అర్థమైంది. వచ్చే పంటకు నారుమడిలోనే గుళికలు వేస్తాను.'],
    ],
  },
  {
    by: 'rajitha',
    crop: 'turmeric',
    hoursAgo: 70,
    title: 'పసుపు ఆకులపై గోధుమ మచ్చలు వస్తున్నాయి',
    description: 'వారం రోజుల వర్షం తర్వాత మొదలైంది.',
    media: ['diseases/leafSpot.png'],
    answers: [
      [
        'venkatramana',
        'ఇది #leafSpot. మాంకోజెబ్ లీటరుకు 2.5 గ్రా. కొట్టండి, 12 రోజులకు మళ్ళీ ఒకసారి. నీరు నిలవకుండా కాలువలు తీయండి.',
      ],
    ],
  },
  {
    by: 'shaikBasha',
    crop: 'chickpea',
    hoursAgo: 96,
    title: 'శనగ మొక్కలు ఒక్కొక్కటిగా ఎండిపోతున్నాయి',
    media: ['diseases/wilt.png'],
    answers: [
      ['basavaraj', 'మా దగ్గర కూడా #wilt వచ్చింది. విత్తన శుద్ధి చేసిన చోట రాలేదు.'],
      [
        'venkatramana',
        'ట్రైకోడెర్మా 2 కిలోలు 100 కిలోల పశువుల ఎరువులో కలిపి మొక్కల మొదళ్ళలో వేయండి. వచ్చే ఏడాది పంట మార్చండి.',
      ],
    ],
  },
  {
    by: 'lakshmi',
    crop: 'redGram',
    hoursAgo: 118,
    title: 'పత్తిలో కంది ఎన్ని వరుసలకు ఒకటి వేస్తే మంచిది?',
    answers: [
      ['venkatesh', 'మేము 6 వరుసల పత్తికి ఒక వరుస కంది వేస్తాం. రెండూ బాగా వస్తాయి.'],
      ['sattemma', '@lakshmi అక్కా, మాకు 4:1 బాగుంది, కానీ కలుపు తీయడం కష్టం.'],
    ],
  },
  {
    by: 'mallesh',
    crop: 'tomato',
    hoursAgo: 150,
    title: 'టమాటా పూత రాలిపోతోంది, ఏం చేయాలి?',
    description: 'పగలు ఎండ బాగా ఉంది. రెండు రోజులకు ఒకసారి నీరు పెడుతున్నాను.',
    media: ['crops/tomato.png'],
    answers: [
      [
        'haritaSeeds',
        'High day heat makes the flowers drop. Water lightly every day and spray boron, 1 g a litre.',
      ],
      ['rajitha', 'మల్చింగ్ షీట్ వేశాక మాకు పూత రాలడం తగ్గింది.'],
    ],
  },
  {
    by: 'venkatesh',
    crop: 'chilli',
    hoursAgo: 190,
    title: 'మిరప కాయలు కుళ్ళిపోతున్నాయి, కాయపై గుండ్రటి మచ్చలు',
    media: ['diseases/fruitRot.png'],
    isSolved: true,
    answers: [
      ['venkatramana', '#fruitRot. కుళ్ళిన కాయలు ఏరి దూరంగా పారేయండి. అజాక్సీస్ట్రోబిన్ లీటరుకు 1 మి.లీ. కొట్టండి.'],
      ['venkatesh', 'పది రోజుల్లో తగ్గింది. ధన్యవాదాలు.'],
    ],
  },
  {
    by: 'srinivasRao',
    crop: 'blackGram',
    hoursAgo: 260,
    title: 'మినుములో పసుపు ఆకులు, ఇది పల్లాకు తెగులేనా?',
    media: ['diseases/yellowMosaic.png'],
    answers: [
      ['venkatramana', 'అవును, #yellowMosaic. తెగులు సోకిన మొక్కలు పీకేయండి. #whitefly ను ఆపితే వ్యాపించదు.'],
      ['murugan', 'இங்கேயும் இதே பிரச்சினை. நோயுற்ற செடிகளை உடனே பிடுங்கினால் பரவாது.'],
    ],
  },
  {
    by: 'rajitha',
    crop: 'maize',
    hoursAgo: 340,
    title: 'మక్కలు ఎండబెట్టడానికి టార్పాలిన్ ఏ సైజు తీసుకోవాలి?',
    answers: [['mallesh', 'ఎకరం మక్కలకు 30×24 అడుగులవి రెండు సరిపోతాయి. 200 జీఎస్ఎం తీసుకోండి.']],
  },
  {
    by: 'shaikBasha',
    crop: 'sunflower',
    hoursAgo: 420,
    title: 'పొద్దుతిరుగుడు గింజలు నిండటం లేదు, కారణం ఏమిటి?',
    answers: [
      [
        'venkatramana',
        'పూత దశలో తేనెటీగలు తక్కువగా ఉంటే గింజ నిండదు. ఉదయం పూట గుడ్డతో పూలను మెల్లగా రుద్దండి. పూత సమయంలో పురుగు మందులు కొట్టవద్దు.',
      ],
    ],
  },
  {
    by: 'sattemma',
    crop: 'redGram',
    hoursAgo: 55,
    title: 'కంది పూతలో పురుగు గూడు కడుతోంది',
    answers: [['venkatramana', 'గూళ్ళను చేతితో నలిపేయండి, వేప గింజల కషాయం 5% కొట్టండి.']],
  },
  {
    by: 'lakshmi',
    crop: 'paddy',
    hoursAgo: 300,
    title: 'నేరుగా విత్తే వరి గురించి ఈ వీడియో చూడండి, ఎవరైనా చేశారా?',
    media: ['youtube:d1rSeeDrIce'],
    answers: [
      ['srinivasRao', 'రెండేళ్ళుగా చేస్తున్నాను. కూలీ ఖర్చు సగం తగ్గింది, కలుపు మీద మాత్రం జాగ్రత్త.'],
      ['venkatesh', 'డ్రమ్ సీడర్ అద్దెకు దొరుకుతుందా @srinivasRao గారూ?'],
    ],
  },
  {
    by: 'venkatesh',
    crop: 'cotton',
    hoursAgo: 520,
    title: 'పత్తి కట్టెను ముక్కలు చేసే యంత్రం ఎక్కడ దొరుకుతుంది?',
    media: ['products/chaffCutter.png'],
    answers: [['mallesh', 'సిద్దిపేట కస్టమ్ హైరింగ్ సెంటర్‌లో గంటకు 900 రూపాయలు.']],
  },
];
