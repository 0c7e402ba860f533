/*
 * Sample questions asked in Tamil, added to the forum's state between the English and the Kannada
 * ones. They carry no ids and no dates: both are worked out from the title, the position of the
 * answer and the age when the state is created. Inserting an answer before others therefore moves
 * the ids and times of those behind it, while adding one at the end leaves them alone.
 */
import type { Question } from './types';

/**
 * The first answer is in English although the question is in Tamil, so the language for the name
 * of "#bacterialBlight" is taken from the English text. The banana question marks the point where
 * age stops counting: 75 hours give 0.15 + 0.75 = 0.9, the highest share of viewers, and 0.3 for
 * upvotes. Upvoters are picked with the same title and a smaller share, so they are always among
 * the viewers.
 */
export const tamilQuestions: Question[] = [
  {
    by: 'murugan',
    crop: 'paddy',
    hoursAgo: 6,
    title: 'நெற்பயிரில் இலை நுனி காய்கிறது, என்ன மருந்து?',
    description: 'நடவு செய்து 40 நாள். இரண்டு நாளாக மழை.',
    media: ['diseases/leafBlight.png'],
    answers: [
      [
        'venkatramana',
        '#bacterialBlight. Drain the field for three days and stop urea until new leaves are clean.',
      ],
      ['priya', 'யூரியாவை நிறுத்துங்கள். சாணக் கரைசல் 20% தெளித்தால் பரவல் குறையும்.'],
      ['murugan', 'நன்றி @priya, இன்றே தண்ணீரை வடித்துவிட்டேன்.'],
    ],
  },
  {
    by: 'priya',
    crop: 'coconut',
    hoursAgo: 19,
    title: 'தென்னையில் வெள்ளை ஈ அதிகமாக உள்ளது, இயற்கை வழி உண்டா?',
    media: ['pests/whitefly.png', 'crops/coconut.png'],
    answers: [
      ['murugan', 'மஞ்சள் ஒட்டும் அட்டை மரத்துக்கு ஒன்று. வேகமாகத் தண்ணீர் பீய்ச்சினாலும் குறையும்.'],
      ['joseph', 'Do not spray poison here, it kills the small wasp that eats #whitefly.'],
      ['kavitha', 'ಬೇವಿನ ಎಣ್ಣೆ 5 ಮಿ.ಲೀ. ಪ್ರತಿ ಲೀಟರ್‌ಗೆ, ಎಲೆಯ ಕೆಳಭಾಗಕ್ಕೆ ಸಿಂಪಡಿಸಿ.'],
    ],
  },
  {
    by: 'murugan',
    crop: 'banana',
    hoursAgo: 75,
    title: 'வாழைத்தார் சிறியதாக வருகிறது, உரம் எப்போது கொடுக்கணும்?',
    answers: [
      ['priya', '3, 5, 7-வது மாதங்களில் மரத்துக்கு 110 கிராம் யூரியா, 330 கிராம் பொட்டாஷ் கொடுங்கள்.'],
      ['joseph', 'Leave only one sucker. Every extra one makes the bunch smaller.'],
    ],
  },
  {
    by: 'priya',
    crop: 'turmeric',
    hoursAgo: 125,
    title: 'மஞ்சள் அறுவடைக்கு முன் எத்தனை நாள் தண்ணீர் நிறுத்த வேண்டும்?',
    isSolved: true,
    answers: [
      ['rajitha', 'మేము 15 రోజుల ముందే ఆపేస్తాం.'],
      ['murugan', 'இலை முழுவதும் காய்ந்த பிறகு 10 நாள் போதும்.'],
    ],
  },
  {
    by: 'murugan',
    crop: 'blackGram',
    hoursAgo: 205,
    title: 'உளுந்து செடி மஞ்சளாகி சுருங்குகிறது',
    media: ['diseases/yellowMosaic.png'],
    answers: [
      [
        'priya',
        '#yellowMosaic. பாதித்த செடிகளைப் பிடுங்கி எரித்துவிடுங்கள். அடுத்த முறை எதிர்ப்புத் திறன் உள்ள ரகம் போடுங்கள்.',
      ],
      ['srinivasRao', 'విత్తన శుద్ధి చేస్తే మొదటి 30 రోజులు దోమ రాదు.'],
    ],
  },
  {
    by: 'priya',
    crop: 'coconut',
    hoursAgo: 310,
    title: 'தென்னைக்கு நடுவில் என்ன ஊடுபயிர் போடலாம்?',
    media: ['news/planting.png'],
    answers: [
      ['joseph', 'Cocoa and pepper for shade, bananas while the palms are young.'],
      ['murugan', 'நாங்கள் மஞ்சள் போட்டோம், நல்ல வருமானம்.'],
    ],
  },
  {
    by: 'murugan',
    crop: 'paddy',
    hoursAgo: 47,
    title: 'நெல் கொள்முதல் நிலையத்தில் ஈரப்பதம் எவ்வளவு வரை எடுக்கிறார்கள்?',
    answers: [['priya', '17% வரை. சாக்கு கட்டும் முன் ஒரு நாள் வெயிலில் உலர்த்துங்கள்.']],
  },
];
