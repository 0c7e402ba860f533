/*
 * Serves four legal texts as complete HTML pages, together with the fonts they are drawn in. Each
 * text is a constant table by language; legalPage binds one table to a path, and for each request
 * pageLanguage picks the entry to show. The style sheet's font rules are built once when the
 * module loads and point back to the font route at the end, which reads the files from the
 * installed font packages. Links at the foot of a page reload it in another language through the
 * lang query value.
 */
import path from 'node:path';

import { html, raw } from 'hono/html';

import type { LanguageCode } from '@/core/strings';

import type { Call, Route } from '../../frame';
import { isLanguage, languageNames } from '../../languages';
import { readBelow } from '../../static';

/**
 * The content of one page in one language, as plain text. Title and sections pass through the html
 * template, which escapes them, so markup written here would show up as characters.
 */
interface LegalPage {
  /**
   * Used twice on the page, as the browser's title and as the main heading.
   */
  title: string;
  /** Heading and text of each section. */
  sections: [heading: string, text: string][];
}

/**
 * Being a Record over LanguageCode, a table that lacks a language does not compile. That is why
 * the page can index it with the result of pageLanguage and needs no check for a missing entry.
 */
type LegalPages = Record<LanguageCode, LegalPage>;

/**
 * Sections appear in the order written, and the five of them follow the same order in each
 * language. Nothing in the code ties the translations together, so a change of substance, such as
 * the seven days for returning a damaged product, has to be made in all five entries.
 */
const terms: LegalPages = {
  en: {
    title: 'Terms of Use',
    sections: [
      [
        'Who may use the app',
        'Anybody who farms, or works with farmers, and has a mobile number of their own.',
      ],
      [
        'Advice',
        'Crop advice helps you to decide; the decision stays yours. Read the label before you use any product, and ask the nearest agriculture officer when in doubt.',
      ],
      [
        'What you write',
        'You answer for your questions, answers, pictures and ads. Insults, false information and advertising are removed.',
      ],
      [
        'Orders',
        'Prices include taxes. You can cancel an order until it is sent, and return a damaged product within seven days.',
      ],
      ['Your account', 'Keep your one-time password to yourself. Our staff never ask for it.'],
    ],
  },
  hi: {
    title: 'उपयोग की शर्तें',
    sections: [
      [
        'ऐप कौन इस्तेमाल कर सकता है',
        'जो भी खेती करता है या किसानों के साथ काम करता है और जिसका अपना मोबाइल नंबर है।',
      ],
      [
        'सलाह',
        'फ़सल की सलाह फ़ैसला लेने में मदद करती है; फ़ैसला आपका ही रहता है। कोई भी उत्पाद इस्तेमाल करने से पहले लेबल पढ़ें और शक हो तो नज़दीकी कृषि अधिकारी से पूछें।',
      ],
      [
        'आप जो लिखते हैं',
        'अपने सवालों, जवाबों, फ़ोटो और विज्ञापनों के लिए आप ज़िम्मेदार हैं। गाली-गलौज, झूठी जानकारी और प्रचार हटा दिए जाते हैं।',
      ],
      [
        'ऑर्डर',
        'कीमतों में टैक्स शामिल है। भेजे जाने से पहले ऑर्डर रद्द किया जा सकता है और खराब सामान सात दिन में लौटाया जा सकता है।',
      ],
      ['आपका खाता', 'अपना OTP किसी को न बताएँ। हमारे कर्मचारी इसे कभी नहीं पूछते।'],
    ],
  },
  te: {
    title: 'వినియోగ నిబంధనలు',
    sections: [
      ['యాప్‌ను ఎవరు వాడవచ్చు', 'వ్యవసాయం చేసేవారు, రైతులతో పనిచేసేవారు ఎవరైనా వాడవచ్చు. సొంత మొబైల్ నంబర్ ఉండాలి.'],
      [
        'సలహాలు',
        'పంట సలహాలు నిర్ణయం తీసుకోవడానికి సాయపడతాయి; నిర్ణయం మీదే. ఏ మందు వాడే ముందైనా లేబుల్ చదవండి, సందేహం ఉంటే దగ్గరి వ్యవసాయ అధికారిని అడగండి.',
      ],
      [
        'మీరు రాసేవి',
        'మీ ప్రశ్నలు, సమాధానాలు, ఫోటోలు, ప్రకటనలకు మీరే బాధ్యులు. దూషణలు, తప్పుడు సమాచారం, ప్రచారాలు తొలగిస్తాం.',
      ],
      [
        'ఆర్డర్లు',
        'ధరల్లో పన్నులు కలిసి ఉంటాయి. పంపేలోపు ఆర్డర్ రద్దు చేయవచ్చు; పాడైన వస్తువును ఏడు రోజుల్లో తిరిగి ఇవ్వవచ్చు.',
      ],
      ['మీ ఖాతా', 'మీ ఓటీపీని ఎవరికీ చెప్పవద్దు. మా సిబ్బంది దాన్ని ఎప్పుడూ అడగరు.'],
    ],
  },
  ta: {
    title: 'பயன்பாட்டு விதிமுறைகள்',
    sections: [
      [
        'யார் பயன்படுத்தலாம்',
        'விவசாயம் செய்யும் அல்லது விவசாயிகளுடன் வேலை செய்யும், சொந்த மொபைல் எண் உள்ள எவரும் பயன்படுத்தலாம்.',
      ],
      [
        'ஆலோசனை',
        'பயிர் ஆலோசனை முடிவெடுக்க உதவும்; முடிவு உங்களுடையதே. எந்தப் பொருளையும் பயன்படுத்தும் முன் லேபிளைப் படியுங்கள்; சந்தேகம் இருந்தால் அருகிலுள்ள வேளாண் அலுவலரைக் கேளுங்கள்.',
      ],
      [
        'நீங்கள் எழுதுவது',
        'உங்கள் கேள்விகள், பதில்கள், படங்கள், விளம்பரங்களுக்கு நீங்களே பொறுப்பு. திட்டும் சொற்கள், பொய்த் தகவல், விளம்பரச் செய்திகள் நீக்கப்படும்.',
      ],
      [
        'ஆர்டர்கள்',
        'விலையில் வரிகள் அடங்கும். அனுப்பும் வரை ஆர்டரை ரத்து செய்யலாம்; சேதமடைந்த பொருளை ஏழு நாட்களில் திருப்பித் தரலாம்.',
      ],
      ['உங்கள் கணக்கு', 'உங்கள் OTP-ஐ யாரிடமும் சொல்லாதீர்கள். எங்கள் பணியாளர்கள் அதை ஒருபோதும் கேட்க மாட்டார்கள்.'],
    ],
  },
  kn: {
    title: 'ಬಳಕೆಯ ನಿಯಮಗಳು',
    sections: [
      [
        'ಆ್ಯಪ್ ಯಾರು ಬಳಸಬಹುದು',
        'ಕೃಷಿ ಮಾಡುವ ಅಥವಾ ರೈತರೊಂದಿಗೆ ಕೆಲಸ ಮಾಡುವ, ಸ್ವಂತ ಮೊಬೈಲ್ ಸಂಖ್ಯೆ ಇರುವ ಯಾರಾದರೂ ಬಳಸಬಹುದು.',
      ],
      [
        'ಸಲಹೆ',
        'ಬೆಳೆ ಸಲಹೆ ನಿರ್ಧಾರಕ್ಕೆ ನೆರವಾಗುತ್ತದೆ; ನಿರ್ಧಾರ ನಿಮ್ಮದೇ. ಯಾವುದೇ ಉತ್ಪನ್ನ ಬಳಸುವ ಮೊದಲು ಲೇಬಲ್ ಓದಿ, ಸಂದೇಹವಿದ್ದರೆ ಹತ್ತಿರದ ಕೃಷಿ ಅಧಿಕಾರಿಯನ್ನು ಕೇಳಿ.',
      ],
      [
        'ನೀವು ಬರೆಯುವುದು',
        'ನಿಮ್ಮ ಪ್ರಶ್ನೆ, ಉತ್ತರ, ಫೋಟೋ ಮತ್ತು ಜಾಹೀರಾತುಗಳಿಗೆ ನೀವೇ ಹೊಣೆ. ನಿಂದನೆ, ಸುಳ್ಳು ಮಾಹಿತಿ ಮತ್ತು ಪ್ರಚಾರವನ್ನು ತೆಗೆದುಹಾಕಲಾಗುತ್ತದೆ.',
      ],
      [
        'ಆರ್ಡರ್‌ಗಳು',
        'ಬೆಲೆಯಲ್ಲಿ ತೆರಿಗೆ ಸೇರಿದೆ. ಕಳುಹಿಸುವವರೆಗೆ ಆರ್ಡರ್ ರದ್ದು ಮಾಡಬಹುದು; ಹಾಳಾದ ವಸ್ತುವನ್ನು ಏಳು ದಿನಗಳಲ್ಲಿ ಹಿಂತಿರುಗಿಸಬಹುದು.',
      ],
      ['ನಿಮ್ಮ ಖಾತೆ', 'ನಿಮ್ಮ ಒಟಿಪಿಯನ್ನು ಯಾರಿಗೂ ಹೇಳಬೇಡಿ. ನಮ್ಮ ಸಿಬ್ಬಂದಿ ಅದನ್ನು ಎಂದಿಗೂ ಕೇಳುವುದಿಲ್ಲ.'],
    ],
  },
};

/**
 * The app's settings name this text's address as privacyPolicy, built from the origin and
 * identity/privacy, so the path given in legalRoutes and that setting have to change together. Its
 * statements about which data is kept, who sees it and when the position is read describe the
 * app's behaviour, and a change there may need new wording here in all five languages.
 */
const privacy: LegalPages = {
  en: {
    title: 'Privacy Policy',
    sections: [
      [
        'What we keep',
        'Your mobile number, name, village, crops and orders, and what you post in the community.',
      ],
      [
        'What for',
        'To show advice, weather and prices that fit your farm, and to bring your orders to you.',
      ],
      [
        'Who sees it',
        'Other farmers see your name, picture, state and posts. Your number is given only to those who deliver an order.',
      ],
      [
        'Your position',
        'It is read only when you allow it, and you can take that back in the phone’s settings.',
      ],
      [
        'Your rights',
        'You may ask for your data, have it corrected or have it deleted at any time.',
      ],
    ],
  },
  hi: {
    title: 'निजता नीति',
    sections: [
      ['हम कौन-सी जानकारी रखते हैं', 'आपका मोबाइल नंबर, नाम, गाँव, फ़सलें और ऑर्डर, और आपकी पोस्ट।'],
      ['किसलिए', 'आपके खेत के हिसाब से सलाह, मौसम और भाव दिखाने और ऑर्डर आप तक पहुँचाने के लिए।'],
      [
        'कौन देखता है',
        'दूसरे किसान आपका नाम, फ़ोटो, राज्य और पोस्ट देखते हैं। नंबर केवल ऑर्डर पहुँचाने वालों को दिया जाता है।',
      ],
      ['आपकी लोकेशन', 'आपकी अनुमति से ही देखी जाती है; अनुमति फ़ोन की सेटिंग में वापस ली जा सकती है।'],
      ['आपके अधिकार', 'आप कभी भी अपनी जानकारी माँग सकते हैं, सुधरवा सकते हैं या हटवा सकते हैं।'],
    ],
  },
  te: {
    title: 'గోప్యతా విధానం',
    sections: [
      ['మేము ఉంచుకునే వివరాలు', 'మీ మొబైల్ నంబర్, పేరు, గ్రామం, పంటలు, ఆర్డర్లు, మీరు పెట్టే పోస్టులు.'],
      ['ఎందుకు', 'మీ పొలానికి తగిన సలహాలు, వాతావరణం, ధరలు చూపడానికి, మీ ఆర్డర్లు మీకు చేర్చడానికి.'],
      ['ఎవరు చూస్తారు', 'ఇతర రైతులు మీ పేరు, ఫోటో, రాష్ట్రం, పోస్టులు చూస్తారు. మీ నంబర్‌ను ఆర్డర్ తెచ్చేవారికే ఇస్తాం.'],
      ['మీ లొకేషన్', 'మీరు అనుమతిస్తేనే చూస్తాం; ఫోన్ సెట్టింగ్‌లలో ఆ అనుమతిని వెనక్కి తీసుకోవచ్చు.'],
      ['మీ హక్కులు', 'మీ సమాచారాన్ని ఎప్పుడైనా అడగవచ్చు, సరిచేయించవచ్చు, తొలగించమనవచ్చు.'],
    ],
  },
  ta: {
    title: 'தனியுரிமைக் கொள்கை',
    sections: [
      ['நாங்கள் வைத்திருப்பது', 'உங்கள் மொபைல் எண், பெயர், ஊர், பயிர்கள், ஆர்டர்கள், நீங்கள் பதிவிடுபவை.'],
      ['எதற்காக', 'உங்கள் நிலத்துக்கு ஏற்ற ஆலோசனை, வானிலை, விலைகளைக் காட்டவும், ஆர்டர்களை உங்களிடம் சேர்க்கவும்.'],
      [
        'யார் பார்க்கிறார்கள்',
        'மற்ற விவசாயிகள் உங்கள் பெயர், படம், மாநிலம், பதிவுகளைப் பார்ப்பார்கள். உங்கள் எண் ஆர்டரைக் கொண்டுவருபவருக்கு மட்டுமே தரப்படும்.',
      ],
      [
        'உங்கள் இருப்பிடம்',
        'நீங்கள் அனுமதித்தால் மட்டுமே அறிந்துகொள்வோம்; அந்த அனுமதியை மொபைல் அமைப்புகளில் திரும்பப் பெறலாம்.',
      ],
      ['உங்கள் உரிமைகள்', 'உங்கள் தகவலை எப்போது வேண்டுமானாலும் கேட்கலாம், திருத்தவோ நீக்கவோ சொல்லலாம்.'],
    ],
  },
  kn: {
    title: 'ಗೌಪ್ಯತಾ ನೀತಿ',
    sections: [
      [
        'ನಾವು ಏನು ಇಟ್ಟುಕೊಳ್ಳುತ್ತೇವೆ',
        'ನಿಮ್ಮ ಮೊಬೈಲ್ ಸಂಖ್ಯೆ, ಹೆಸರು, ಊರು, ಬೆಳೆಗಳು, ಆರ್ಡರ್‌ಗಳು ಮತ್ತು ನೀವು ಹಾಕುವ ಪೋಸ್ಟ್‌ಗಳು.',
      ],
      ['ಯಾವುದಕ್ಕೆ', 'ನಿಮ್ಮ ಹೊಲಕ್ಕೆ ತಕ್ಕ ಸಲಹೆ, ಹವಾಮಾನ, ದರ ತೋರಿಸಲು ಮತ್ತು ಆರ್ಡರ್ ನಿಮಗೆ ತಲುಪಿಸಲು.'],
      [
        'ಯಾರು ನೋಡುತ್ತಾರೆ',
        'ಇತರ ರೈತರು ನಿಮ್ಮ ಹೆಸರು, ಫೋಟೋ, ರಾಜ್ಯ ಮತ್ತು ಪೋಸ್ಟ್‌ಗಳನ್ನು ನೋಡುತ್ತಾರೆ. ಸಂಖ್ಯೆಯನ್ನು ಆರ್ಡರ್ ತಲುಪಿಸುವವರಿಗೆ ಮಾತ್ರ ಕೊಡಲಾಗುತ್ತದೆ.',
      ],
      ['ನಿಮ್ಮ ಸ್ಥಳ', 'ನೀವು ಅನುಮತಿಸಿದರೆ ಮಾತ್ರ ತಿಳಿದುಕೊಳ್ಳುತ್ತೇವೆ; ಆ ಅನುಮತಿಯನ್ನು ಮೊಬೈಲ್ ಸೆಟ್ಟಿಂಗ್‌ಗಳಲ್ಲಿ ಹಿಂಪಡೆಯಬಹುದು.'],
      ['ನಿಮ್ಮ ಹಕ್ಕುಗಳು', 'ನಿಮ್ಮ ಮಾಹಿತಿಯನ್ನು ಯಾವಾಗ ಬೇಕಾದರೂ ಕೇಳಬಹುದು, ತಿದ್ದಿಸಬಹುದು ಅಥವಾ ಅಳಿಸಬಹುದು.'],
    ],
  },
};

/**
 * Speaks for the bank that lends, not for the app, and so is a page of its own beside the privacy
 * policy. The list of shared data (name, number, pincode and the loan asked for) and the 30 days
 * for an answer are repeated in each language.
 */
const lendingPartner: LegalPages = {
  en: {
    title: 'Lending Partner’s Privacy Policy',
    sections: [
      [
        'What is shared',
        'Your name, number, pincode and the loan you ask for go to the bank, and nothing else.',
      ],
      [
        'What the bank does with it',
        'It calls you about this loan and checks whether it can lend. It keeps the data as long as the law asks.',
      ],
      ['Complaints', 'Write to the bank’s grievance officer; you get an answer within 30 days.'],
    ],
  },
  hi: {
    title: 'लोन देने वाले बैंक की निजता नीति',
    sections: [
      ['बैंक को क्या बताया जाता है', 'आपका नाम, नंबर, पिन कोड और माँगा गया लोन बैंक को जाता है, और कुछ नहीं।'],
      [
        'बैंक उसका क्या करता है',
        'वह इसी लोन के बारे में फ़ोन करता है और देखता है कि लोन दे सकता है या नहीं। जानकारी उतने ही समय रखी जाती है जितना कानून कहता है।',
      ],
      ['शिकायत', 'बैंक के शिकायत अधिकारी को लिखें; 30 दिन में जवाब मिलता है।'],
    ],
  },
  te: {
    title: 'రుణం ఇచ్చే బ్యాంకు గోప్యతా విధానం',
    sections: [
      ['బ్యాంకుకు ఏమి చెబుతాం', 'మీ పేరు, నంబర్, పిన్‌కోడ్, మీరు అడిగిన రుణం వివరాలే బ్యాంకుకు వెళ్తాయి, ఇంకేమీ వెళ్లవు.'],
      [
        'బ్యాంకు వాటితో ఏమి చేస్తుంది',
        'ఈ రుణం గురించి మీకు ఫోన్ చేసి, రుణం ఇవ్వగలదో లేదో చూస్తుంది. చట్టం చెప్పినంత కాలమే సమాచారం ఉంచుతుంది.',
      ],
      ['ఫిర్యాదులు', 'బ్యాంకు ఫిర్యాదుల అధికారికి రాయండి; 30 రోజుల్లో సమాధానం వస్తుంది.'],
    ],
  },
  ta: {
    title: 'கடன் தரும் நிறுவனத்தின் தனியுரிமைக் கொள்கை',
    sections: [
      ['எது பகிரப்படும்', 'உங்கள் பெயர், எண், பின்கோடு, கேட்ட கடன் விவரம் மட்டுமே வங்கிக்குச் செல்லும்.'],
      [
        'வங்கி அதை என்ன செய்யும்',
        'இந்தக் கடன் பற்றி உங்களை அழைத்து, கடன் தர முடியுமா என்று பார்க்கும். சட்டம் கூறும் காலம் வரை மட்டுமே தகவலை வைத்திருக்கும்.',
      ],
      ['புகார்கள்', 'வங்கியின் குறைதீர் அலுவலருக்கு எழுதுங்கள்; 30 நாட்களில் பதில் கிடைக்கும்.'],
    ],
  },
  kn: {
    title: 'ಸಾಲ ನೀಡುವ ಸಂಸ್ಥೆಯ ಗೌಪ್ಯತಾ ನೀತಿ',
    sections: [
      ['ಏನು ಹಂಚಿಕೊಳ್ಳಲಾಗುತ್ತದೆ', 'ನಿಮ್ಮ ಹೆಸರು, ಸಂಖ್ಯೆ, ಪಿನ್‌ಕೋಡ್ ಮತ್ತು ಕೇಳಿದ ಸಾಲದ ವಿವರ ಮಾತ್ರ ಬ್ಯಾಂಕಿಗೆ ಹೋಗುತ್ತದೆ.'],
      [
        'ಬ್ಯಾಂಕ್ ಅದರಿಂದ ಏನು ಮಾಡುತ್ತದೆ',
        'ಈ ಸಾಲದ ಬಗ್ಗೆ ನಿಮಗೆ ಕರೆ ಮಾಡಿ, ಸಾಲ ಕೊಡಬಹುದೇ ಎಂದು ನೋಡುತ್ತದೆ. ಕಾನೂನು ಹೇಳುವಷ್ಟು ಕಾಲ ಮಾತ್ರ ಮಾಹಿತಿ ಇಟ್ಟುಕೊಳ್ಳುತ್ತದೆ.',
      ],
      ['ದೂರುಗಳು', 'ಬ್ಯಾಂಕಿನ ಕುಂದುಕೊರತೆ ಅಧಿಕಾರಿಗೆ ಬರೆಯಿರಿ; 30 ದಿನಗಳಲ್ಲಿ ಉತ್ತರ ಬರುತ್ತದೆ.'],
    ],
  },
};

/**
 * Headings are not unique here: the first two sections share one in each language, because the
 * heading begins a sentence that the text finishes, as in "You agree" followed by "that the bank
 * may…". Code that looked up a section by its heading would find only the first. The six months
 * the consent holds are written out in words in each translation.
 */
const consent: LegalPages = {
  en: {
    title: 'Consent for Requested Products',
    sections: [
      [
        'You agree',
        'that the bank may call or message you about the loan you have asked for, even if your number is on a do-not-disturb list.',
      ],
      [
        'You agree',
        'that the bank may ask a credit bureau for your credit report to decide on this loan.',
      ],
      [
        'You can take it back',
        'at any time, by telling the bank. Until then the consent holds for six months.',
      ],
    ],
  },
  hi: {
    title: 'माँगी गई सेवाओं के लिए सहमति',
    sections: [
      [
        'आप सहमत हैं',
        'कि बैंक माँगे गए लोन के बारे में आपको फ़ोन या मैसेज कर सकता है, भले ही आपका नंबर DND सूची में हो।',
      ],
      ['आप सहमत हैं', 'कि इस लोन पर फ़ैसला लेने के लिए बैंक क्रेडिट ब्यूरो से आपकी रिपोर्ट माँग सकता है।'],
      ['सहमति वापस लेना', 'बैंक को बताकर कभी भी वापस ले सकते हैं। नहीं तो सहमति छह महीने चलती है।'],
    ],
  },
  te: {
    title: 'కోరిన సేవలకు సమ్మతి',
    sections: [
      [
        'మీరు అంగీకరిస్తున్నారు',
        'మీ నంబర్ డీఎన్‌డీ జాబితాలో ఉన్నా, మీరు అడిగిన రుణం గురించి బ్యాంకు మీకు ఫోన్ చేయవచ్చు, మెసేజ్ పంపవచ్చు.',
      ],
      ['మీరు అంగీకరిస్తున్నారు', 'ఈ రుణంపై నిర్ణయానికి బ్యాంకు క్రెడిట్ బ్యూరో నుండి మీ రిపోర్ట్ తీసుకోవచ్చు.'],
      ['సమ్మతి వెనక్కి తీసుకోవడం', 'బ్యాంకుకు చెప్పి ఎప్పుడైనా వెనక్కి తీసుకోవచ్చు. లేకపోతే సమ్మతి ఆరు నెలలు ఉంటుంది.'],
    ],
  },
  ta: {
    title: 'கேட்ட சேவைகளுக்கான ஒப்புதல்',
    sections: [
      [
        'நீங்கள் ஒப்புக்கொள்கிறீர்கள்',
        'உங்கள் எண் DND பட்டியலில் இருந்தாலும், நீங்கள் கேட்ட கடன் பற்றி வங்கி அழைக்கலாம் அல்லது செய்தி அனுப்பலாம்.',
      ],
      [
        'நீங்கள் ஒப்புக்கொள்கிறீர்கள்',
        'இந்தக் கடன் குறித்து முடிவெடுக்க வங்கி கிரெடிட் பியூரோவிடமிருந்து உங்கள் கடன் அறிக்கையைப் பெறலாம்.',
      ],
      [
        'ஒப்புதலைத் திரும்பப் பெறுதல்',
        'வங்கியிடம் சொல்லி எப்போது வேண்டுமானாலும் திரும்பப் பெறலாம். இல்லையெனில் ஒப்புதல் ஆறு மாதங்கள் செல்லுபடியாகும்.',
      ],
    ],
  },
  kn: {
    title: 'ಕೇಳಿದ ಸೇವೆಗಳಿಗೆ ಒಪ್ಪಿಗೆ',
    sections: [
      [
        'ನೀವು ಒಪ್ಪುತ್ತೀರಿ',
        'ನಿಮ್ಮ ಸಂಖ್ಯೆ ಡಿಎನ್‌ಡಿ ಪಟ್ಟಿಯಲ್ಲಿದ್ದರೂ, ನೀವು ಕೇಳಿದ ಸಾಲದ ಬಗ್ಗೆ ಬ್ಯಾಂಕ್ ಕರೆ ಮಾಡಬಹುದು ಅಥವಾ ಸಂದೇಶ ಕಳುಹಿಸಬಹುದು.',
      ],
      ['ನೀವು ಒಪ್ಪುತ್ತೀರಿ', 'ಈ ಸಾಲದ ನಿರ್ಧಾರಕ್ಕಾಗಿ ಬ್ಯಾಂಕ್ ಕ್ರೆಡಿಟ್ ಬ್ಯೂರೋದಿಂದ ನಿಮ್ಮ ಕ್ರೆಡಿಟ್ ವರದಿ ಪಡೆಯಬಹುದು.'],
      ['ಒಪ್ಪಿಗೆ ಹಿಂಪಡೆಯುವುದು', 'ಬ್ಯಾಂಕಿಗೆ ತಿಳಿಸಿ ಯಾವಾಗ ಬೇಕಾದರೂ ಹಿಂಪಡೆಯಬಹುದು. ಇಲ್ಲದಿದ್ದರೆ ಒಪ್ಪಿಗೆ ಆರು ತಿಂಗಳು ಇರುತ್ತದೆ.'],
    ],
  },
};

/** `?lang=` decides; without it the first language of the browser that the service speaks. */
function pageLanguage({ query, context }: Call): LanguageCode {
  // Two letters are enough to drop the region and the weight: "ta-IN,ta;q=0.9,en;q=0.8" becomes
  // ta, ta, en, and the page is Tamil. The q values are not read, so the order in the header
  // counts. The query value stands first in the list but must pass isLanguage like the rest, so
  // ?lang=fr falls through to the header instead of failing. With no header and no usable query
  // value the search finds nothing and English is used.
  const wished = (context.req.header('accept-language') ?? '').split(',');
  return [query.lang, ...wished.map((tag) => tag.trim().slice(0, 2))].find(isLanguage) ?? 'en';
}

// The links at the foot need all five; a browser fetches a font only when it draws with it.
const codes = Object.keys(languageNames);
/**
 * The font address is relative, so on identity/terms the rule for te loads identity/fonts/te, the
 * path that pageFont answers. This holds for pages directly below identity; a page one level
 * deeper would look for its fonts in the wrong place. The ?lang= part plays no role in resolving
 * it.
 */
const fontFaces = codes
  .map((code) => `@font-face { font-family: page-${code}; src: url(fonts/${code}) }`)
  .join('\n');
/**
 * The browser goes through this list for each character, so a line that mixes scripts, such as
 * Hindi text with the Latin letters OTP, can draw on two fonts. The same list therefore suits
 * every language, and sans-serif at the end catches characters that none of the page fonts has.
 */
const fontNames = [...codes.map((code) => `page-${code}`), 'sans-serif'].join(', ');

/**
 * Makes the route for one text; the name becomes the last part of the path. Access is 'none',
 * unlike the 'apiKey' of the configuration routes, as these pages are opened by a browser through
 * a plain link.
 */
const legalPage = (name: string, pages: LegalPages): Route => ({
  method: 'GET',
  path: `identity/${name}`,
  access: 'none',
  // Returns a finished HTML response, where the configuration routes return plain data. The html
  // template escapes the strings put into it, but leaves the results of nested html templates as
  // they are, which is how the section and link arrays keep their tags. The font rules go in
  // through raw, without escaping, so they must stay built from constants and never from request
  // values. The links hold only a query, so they keep the current path and switch just the
  // language.
  reply: (call) => {
    const language = pageLanguage(call);
    const { title, sections } = pages[language];
    return call.context.html(
      html`<!doctype html>
        <html lang="${language}">
          <head>
            <meta charset="utf-8" />
            <meta name="viewport" content="width=device-width, initial-scale=1" />
            <title>${title}</title>
            <style>
              ${raw(fontFaces)} body {
                margin: 0 auto;
                max-width: 40em;
                padding: 16px;
                color: #26352d;
                font: 16px/1.6 ${raw(fontNames)};
              }
              h1 {
                font-size: 1.3em;
              }
              h2 {
                font-size: 1em;
                margin: 1.4em 0 0;
              }
              p {
                margin: 0.2em 0 0;
              }
              nav {
                border-top: 1px solid #d9e9df;
                display: flex;
                flex-wrap: wrap;
                gap: 0 16px;
                margin-top: 24px;
                padding-top: 8px;
              }
              a {
                color: #1d6b4a;
                line-height: 44px;
              }
            </style>
          </head>
          <body>
            <h1>${title}</h1>
            ${sections.map(
              ([heading, text]) =>
                html`<h2>${heading}</h2>
                  <p>${text}</p>`,
            )}
            <nav>
              ${Object.entries(languageNames).map(([code, name]) => html`<a href="?lang=${code}" lang="${code}">${name}</a>`)}
            </nav>
          </body>
        </html>`,
    );
  },
});

/**
 * Three steps up lead from service/routes/identity to the folder that holds both service and
 * node_modules. Moving this file to another depth means changing the number of steps.
 */
const fontFolder = path.join(__dirname, '../../../node_modules/@expo-google-fonts');

/**
 * Paths below fontFolder, each starting with the name of a font package that must be installed.
 * Only the regular weight is listed, so headings get their bold from the browser. The keys are the
 * same codes that the font rules put at the end of their addresses.
 */
const fonts: Record<LanguageCode, string> = {
  en: 'open-sans/400Regular/OpenSans_400Regular.ttf',
  hi: 'noto-sans-devanagari/400Regular/NotoSansDevanagari_400Regular.ttf',
  te: 'noto-sans-telugu/400Regular/NotoSansTelugu_400Regular.ttf',
  ta: 'noto-sans-tamil/400Regular/NotoSansTamil_400Regular.ttf',
  kn: 'noto-sans-kannada/400Regular/NotoSansKannada_400Regular.ttf',
};

/** Phones have fonts for every language, a bare computer has none. */
const pageFont: Route = {
  method: 'GET',
  path: 'identity/fonts/:language',
  access: 'none',
  // The name in the address only selects a key of the fonts table and is not itself joined to the
  // file path. A code that isLanguage refuses gets the English font instead of an error.
  reply: async ({ context }) => {
    const language = context.req.param('language');
    // When readBelow yields nothing, for instance because a font package is absent, the reply is
    // an empty body with status 404, still marked as font/ttf. The page stays readable then, as
    // the browser moves on to the next name in the font list.
    const font = await readBelow(fontFolder, fonts[isLanguage(language) ? language : 'en']);
    return context.body(new Uint8Array(font?.content ?? []), font ? 200 : 404, {
      'content-type': 'font/ttf',
    });
  },
};

/**
 * The names are public addresses and part of links, so their spelling and capitals matter. The
 * font route belongs with the pages: without it their font rules would lead nowhere.
 */
export const legalRoutes: Route[] = [
  legalPage('terms', terms),
  legalPage('privacy', privacy),
  legalPage('LSPPrivacyPolicy', lendingPartner),
  legalPage('ConsentRequestedProducts', consent),
  pageFont,
];
