/*
 * Sample questions for the forum, asked in English and answered in several languages, held as
 * plain data with no logic of their own. createForumState puts them after the Telugu and Hindi
 * ones and passes them to postOf, which makes the posts, and to commentsOf, which makes a comment
 * of each answer. The two results meet only through the title: both build the post's id from it,
 * so a reworded title gives new ids, yet post and comments still match. Ages are relative: 3 hours
 * are handed to daysAgo as 0.125 days.
 */
import type { Question } from './types';

/**
 * Titles must differ from those in the other languages too, because two equal ones would give two
 * posts the same id. The title and the age also pick the viewers: the ginger question, 3 hours
 * old, gets a share of 0.15 + 0.03 = 0.18 and a third of that, 0.06, as upvotes. The coconut one,
 * 102 hours old, would reach 1.17 and is held at 0.9. Entries needn't stand in order of age, as
 * the banana question of 50 hours after the one of 400 shows. A media path that starts with
 * "videos/" becomes a video, other paths become images.
 */
export const englishQuestions: Question[] = [
  {
    by: 'joseph',
    crop: 'ginger',
    hoursAgo: 3,
    title: 'Ginger leaves turn yellow from the tip. Too much water?',
    description: 'Raised beds, planted 70 days ago. It rained for ten days.',
    media: ['diseases/wilt.png', 'crops/ginger.png'],
    answers: [
      [
        'venkatramana',
        'Pull one plant: if the root is soft and smells, it is rot. Drain the beds, take the sick plants out with their soil and drench the rest with copper oxychloride, 3 g a litre.',
      ],
      ['kavitha', 'ನಮ್ಮಲ್ಲೂ ಹೀಗೇ ಆಗಿತ್ತು, ಬಸಿಗಾಲುವೆ ತೆಗೆದ ಮೇಲೆ ಕಡಿಮೆಯಾಯಿತು.'],
    ],
  },
  {
    by: 'haritaSeeds',
    crop: 'tomato',
    hoursAgo: 11,
    title: 'Video: how to raise tomato seedlings in trays without losses',
    description:
      'Coco peat, one seed a cell, shade net for 12 days. Ask us below if something is unclear.',
    media: ['videos/QuorviaAgricultureApp.mp4'],
    answers: [
      ['mallesh', 'ట్రేలు ఎక్కడ దొరుకుతాయి?'],
      ['haritaSeeds', '@mallesh your dealer in Siddipet has them, 98 cells each.'],
      ['lakshmi', 'చాలా ఉపయోగకరంగా ఉంది.'],
    ],
  },
  {
    by: 'hasmukh',
    crop: 'groundnut',
    hoursAgo: 25,
    title: 'Groundnut: when exactly do I dig?',
    description: 'The leaves have spots and began to fall. Variety of 110 days, today is day 102.',
    media: ['diseases/leafSpot.png'],
    answers: [
      ['shaikBasha', 'పది మొక్కలు పీకి చూడండి. కాయ లోపలి పొట్టు నల్లబడితే తవ్వండి.'],
      [
        'venkatramana',
        'Open 20 pods from different corners. When 15 of them are dark inside, dig within three days.',
      ],
    ],
  },
  {
    by: 'rafikul',
    crop: 'potato',
    hoursAgo: 41,
    title: 'Is cold storage worth it for 40 bags?',
    answers: [
      ['savitri', 'हमारे यहाँ 50 किलो की बोरी का सीज़न भर का 130 रुपये लगता है।'],
      ['hasmukh', 'Count the trips too. For 40 bags I would share a lot with a neighbour.'],
    ],
  },
  {
    by: 'sanjukta',
    crop: 'brinjal',
    hoursAgo: 58,
    title: 'Shoots of my brinjal hang down in the morning sun',
    media: ['crops/brinjal.png'],
    answers: [
      [
        'venkatramana',
        'Shoot borer. Cut the hanging shoots a hand below and burn them, every third day. Traps: 10 an acre. Spray only when more than 5 of 100 shoots hang.',
      ],
      ['priya', 'Marigold along the border helped on our college farm.'],
      ['sanjukta', 'I found the small worm inside. Thank you, @venkatramana.'],
    ],
  },
  {
    by: 'joseph',
    crop: 'coconut',
    hoursAgo: 102,
    title: 'Coconuts fall when they are the size of a lemon',
    media: ['crops/coconut.png'],
    answers: [
      ['priya', 'போரான் குறைபாடு இருக்கலாம். மரத்துக்கு 50 கிராம் போராக்ஸ் கொடுங்கள்.'],
      ['kavitha', 'Water in summer matters most. 50 litres a palm, every fourth day.'],
    ],
  },
  {
    by: 'sanjukta',
    crop: 'paddy',
    hoursAgo: 166,
    title: 'Which short paddy variety stands a week under water?',
    answers: [
      [
        'rafikul',
        'Ask your seed farm for the flood-tolerant ones with "Sub1" in the name. Ours stood nine days.',
      ],
      ['srinivasRao', 'మా దగ్గర కూడా అవే వేశారు, దిగుబడి బాగుంది.'],
    ],
  },
  {
    by: 'hasmukh',
    crop: 'cotton',
    hoursAgo: 245,
    title: 'My trader deducts 2 kg a quintal for moisture. Is that right?',
    isSolved: true,
    answers: [
      ['prakash', 'मीटर से नाप के बिना कटौती न मानें। 8% तक कुछ नहीं कटता।'],
      ['ramesh', 'Ask for the reading in front of you. At the market yard the meter is free.'],
    ],
  },
  {
    by: 'rafikul',
    crop: 'paddy',
    hoursAgo: 400,
    title: 'Brown spots on paddy leaves after the flood',
    media: ['diseases/leafBlight.png'],
    answers: [
      [
        'venkatramana',
        'The field lacks potash after a flood. Give 15 kg of potash an acre and spray propiconazole, 1 ml a litre, once.',
      ],
    ],
  },
  {
    by: 'joseph',
    crop: 'banana',
    hoursAgo: 50,
    title: 'Where do you sell banana fibre? I read it fetches Rs 100 a kilo',
    answers: [['murugan', 'கோயம்புத்தூரில் கைவினைக் கூட்டுறவு வாங்குகிறது.']],
  },
  {
    by: 'sanjukta',
    crop: 'greenGram',
    hoursAgo: 275,
    title: 'Green gram after paddy: sow without ploughing?',
    description: 'The soil is still wet. I would like to save the tractor.',
    media: ['news/planting.png'],
    isSolved: true,
    answers: [
      ['srinivasRao', 'కోతకు మూడు రోజుల ముందే చల్లండి, దున్నక్కర్లేదు.'],
      ['sanjukta', 'Did so. It came up evenly.'],
    ],
  },
];
