/*
 * Sample questions asked in Kannada, which come last when the forum's state is put together. Each
 * entry turns into one post, and its answers into comments that refer to that post by an id made
 * from the title. Only answers are searched for mentions, so an "@" or "#" key in a title or
 * description would stay as it is typed.
 */
import type { Question } from './types';

/**
 * A question without a description gets an empty one, one without media an empty list, and one
 * without isSolved counts as open. Ages may be fractions: the chickpea question is 2.2 hours old,
 * so its answers come out 1.76 and 1.32 hours old. Its share of viewers is 0.15 + 0.022 = 0.172.
 * At 80 hours, as for the drying of chillies, the sum would be 0.95 and the limit of 0.9 applies.
 */
export const kannadaQuestions: Question[] = [
  {
    by: 'basavaraj',
    crop: 'chickpea',
    hoursAgo: 2.2,
    title: 'ಕಡಲೆ ಹೂ ಬಿಡುವಾಗ ನೀರು ಕೊಡಬಹುದೇ?',
    description: 'ಎರೆ ಭೂಮಿ, ಬಿತ್ತಿ 48 ದಿನ ಆಯಿತು.',
    answers: [
      [
        'venkatramana',
        'Once, lightly, just before the flowers open. Water on open flowers makes them drop.',
      ],
      ['manjunath', 'ಸ್ಪ್ರಿಂಕ್ಲರ್ ಇದ್ದರೆ ಒಂದು ಗಂಟೆ ಸಾಕು.'],
    ],
  },
  {
    by: 'kavitha',
    crop: 'sugarcane',
    hoursAgo: 16,
    title: 'ಕಬ್ಬಿನ ಎಲೆ ಕೆಂಪಾಗುತ್ತಿದೆ, ಏನು ಮಾಡಬೇಕು?',
    media: ['diseases/rust.png'],
    answers: [
      ['venkatramana', 'ಇದು #rust. ಟೆಬುಕೊನಜೋಲ್ ಲೀಟರ್ ನೀರಿಗೆ 1 ಮಿ.ಲೀ. ಬೆರೆಸಿ ಸಿಂಪಡಿಸಿ, ಪೊಟ್ಯಾಷ್ ಕಡಿಮೆ ಮಾಡಬೇಡಿ.'],
      ['basavaraj', '@kavitha ಅಕ್ಕಾ, ಮುಂದಿನ ಬಾರಿ ರೋಗ ಇಲ್ಲದ ತೋಟದ ಬೀಜ ತನ್ನಿ.'],
    ],
  },
  {
    by: 'manjunath',
    crop: 'maize',
    hoursAgo: 37,
    title: 'ಮೆಕ್ಕೆಜೋಳದಲ್ಲಿ ಸೈನಿಕ ಹುಳು, ಎಷ್ಟು ದಿನಕ್ಕೆ ಔಷಧಿ?',
    media: ['pests/armyworm.png'],
    answers: [
      ['basavaraj', 'ಮೊಟ್ಟೆ ಕಂಡ ತಕ್ಷಣ ಬೇವಿನ ಎಣ್ಣೆ, ಹುಳು ಕಂಡರೆ ಇಮಾಮೆಕ್ಟಿನ್ ಲೀಟರ್‌ಗೆ 0.4 ಗ್ರಾಂ.'],
      ['mallesh', 'నాకూ ఇదే సమస్య, సుడిలో కొట్టాక తగ్గింది.'],
    ],
  },
  {
    by: 'basavaraj',
    crop: 'chilli',
    hoursAgo: 80,
    title: 'ಬ್ಯಾಡಗಿ ಮೆಣಸಿನಕಾಯಿ ಒಣಗಿಸಲು ಎಷ್ಟು ದಿನ ಬೇಕು?',
    media: ['news/harvesting.png'],
    isSolved: true,
    answers: [
      ['manjunath', 'ಬಿಸಿಲಿನಲ್ಲಿ 12 ದಿನ. ರಾತ್ರಿ ಮುಚ್ಚಿಡಿ, ಇಲ್ಲವಾದರೆ ಬಣ್ಣ ಹೋಗುತ್ತದೆ.'],
      ['lakshmi', 'టార్పాలిన్ మీద ఆరబెడితే ధూళి పట్టదు, ధర ఎక్కువ వస్తుంది.'],
    ],
  },
  {
    by: 'kavitha',
    crop: 'coconut',
    hoursAgo: 140,
    title: 'ತೆಂಗಿನ ಸಸಿ ನೆಡಲು ಗುಂಡಿ ಎಷ್ಟು ಆಳ ಇರಬೇಕು?',
    answers: [
      [
        'joseph',
        'One metre each way. Fill half with compost and topsoil, plant deep, and water every third day.',
      ],
      ['priya', 'சாம்பல், உப்பு கலந்த மண் போட்டால் கரையான் வராது.'],
    ],
  },
  {
    by: 'manjunath',
    crop: 'cotton',
    hoursAgo: 230,
    title: 'ಹತ್ತಿಯಲ್ಲಿ ಹಿಟ್ಟು ತಿಗಣೆ ಬಂದಿದೆ',
    media: ['pests/mealybug.png'],
    answers: [
      [
        'venkatramana',
        'ಸಾಬೂನು ನೀರು ಲೀಟರ್‌ಗೆ 5 ಗ್ರಾಂ ಸಿಂಪಡಿಸಿ. #mealybug ಇರುವ ಗಿಡಗಳನ್ನು ಹೊಲದ ಹೊರಗೆ ಸುಟ್ಟುಹಾಕಿ.',
      ],
      ['basavaraj', 'ಬದುವಿನ ಕಳೆ ತೆಗೆದರೆ ಮತ್ತೆ ಬರುವುದಿಲ್ಲ.'],
    ],
  },
  {
    by: 'basavaraj',
    crop: 'cotton',
    hoursAgo: 380,
    title: 'ಹನಿ ನೀರಾವರಿ ಸಬ್ಸಿಡಿಗೆ ಯಾವ ದಾಖಲೆ ಬೇಕು?',
    answers: [
      ['kavitha', 'ಪಹಣಿ, ಆಧಾರ್, ಬ್ಯಾಂಕ್ ಪುಸ್ತಕ, ನೀರಿನ ಮೂಲದ ಪತ್ರ. ರೈತ ಸಂಪರ್ಕ ಕೇಂದ್ರದಲ್ಲಿ ಅರ್ಜಿ ಕೊಡಿ.'],
      ['lakshmi', 'మా దగ్గర 90% వచ్చింది, మూడు నెలలు పట్టింది.'],
    ],
  },
  {
    by: 'kavitha',
    crop: 'paddy',
    hoursAgo: 60,
    title: 'ಭತ್ತದ ಗದ್ದೆಯಲ್ಲಿ ಬಸವನಹುಳು ಹೆಚ್ಚಾಗಿದೆ',
    answers: [['basavaraj', 'ನೀರು ಬಸಿದು ಸಂಜೆ ಪಪ್ಪಾಯಿ ಎಲೆ ಇಡಿ, ಬೆಳಿಗ್ಗೆ ಎಲೆ ಸಮೇತ ತೆಗೆದುಹಾಕಿ.']],
  },
];
