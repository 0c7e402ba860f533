/**
 * Texts of the default settings in the five languages. They hold until the service has sent its own.
 */

export interface CropDoctorTexts {
  /** HTML disclaimer under a diagnosis. */
  customVisioinDetectionText: string;
  /**
   * Plain words without markup, unlike the disclaimer above and the note below, which are HTML
   * paragraphs. It asks for a call but holds neither a number nor a placeholder for one.
   */
  commonText: string;
  /**
   * HTML, one paragraph with its opening words in bold. It brings the same message as
   * `defaultUndetectedAudioText`, without the greeting and the thanks, so a change in what is
   * promised belongs in both fields and in all five languages.
   */
  cognitiveDetectionText: string;
  /**
   * Plain text. The doctor's name is written into the sentence. The Telugu texts spell it wholly
   * in Telugu script, while the others keep its first two letters in Latin, so a search for the
   * Latin spelling misses Telugu.
   */
  qvCropDocNotification: string;
  /**
   * Spoken texts. "#Name", "#DiseaseName" and "#DiseaseDescrition" (spelt so by the service) are
   * filled in by the reader.
   */
  defaultUndetectedAudioText: string;
  /**
   * Uses all three placeholders. The description follows a full stop and ends the text, so it has
   * to be a sentence of its own. The disease name stands in mid-sentence, at a different place in
   * each language, so it can't simply be appended. "#Name" doesn't occur inside "#DiseaseName",
   * where the "#" comes before "Disease", so filling in one leaves the other whole.
   */
  defaultDetectedAudioText: string;
  /**
   * The text above without greeting and thanks, and with "This crop" for "Your crop": it suits a
   * listener who didn't send the image. It has no "#Name" to fill in.
   */
  defaultSharedDetectedAudioText: string;
}

/**
 * `satisfies` checks each entry against the seven fields, so a missing or misspelt one doesn't
 * compile, and still keeps the exact keys: `cropDoctorTexts.en` is known, a code outside the five
 * is an error. As an annotation, the same type would accept any string as a key. Left unchecked
 * are a whole language that is missing and a placeholder lost in translation, since each text is
 * just a string.
 */
export const cropDoctorTexts = {
  en: {
    customVisioinDetectionText:
      '<p><strong>Disclaimer:</strong> The use of the suggested product(s) / information is at the discretion of user</p>',
    commonText: 'CALL NOW for support',
    cognitiveDetectionText:
      '<p><strong>Note:</strong> Sorry, currently we are not able to detect based on your uploaded image. QV Doctor team will soon get back to you.</p>',
    qvCropDocNotification: 'Suggestion from QV Doctor for your Crop',
    defaultUndetectedAudioText:
      'Hello #Name, thanks for uploading the image. Sorry, currently we are not able to detect based on your uploaded image. QV Doctor team will soon get back to you.',
    defaultDetectedAudioText:
      'Hello #Name, thanks for uploading the image. Your crop may be affected by #DiseaseName. #DiseaseDescrition',
    defaultSharedDetectedAudioText: 'This crop may be affected by #DiseaseName. #DiseaseDescrition',
  },
  hi: {
    customVisioinDetectionText:
      '<p><strong>ज़रूरी सूचना:</strong> सुझाए गए उत्पाद या जानकारी का इस्तेमाल करना है या नहीं, यह आप खुद तय करें</p>',
    commonText: 'मदद के लिए अभी कॉल करें',
    cognitiveDetectionText:
      '<p><strong>ध्यान दें:</strong> माफ़ कीजिए, आपकी भेजी फ़ोटो से अभी हम समस्या नहीं पहचान पाए। QV डॉक्टर की टीम जल्द ही आपको जवाब देगी।</p>',
    qvCropDocNotification: 'आपकी फ़सल के लिए QV डॉक्टर की सलाह',
    defaultUndetectedAudioText:
      'नमस्ते #Name, फ़ोटो भेजने के लिए धन्यवाद। माफ़ कीजिए, आपकी भेजी फ़ोटो से अभी हम समस्या नहीं पहचान पाए। QV डॉक्टर की टीम जल्द ही आपको जवाब देगी।',
    defaultDetectedAudioText:
      'नमस्ते #Name, फ़ोटो भेजने के लिए धन्यवाद। आपकी फ़सल में #DiseaseName का असर हो सकता है। #DiseaseDescrition',
    defaultSharedDetectedAudioText: 'इस फ़सल में #DiseaseName का असर हो सकता है। #DiseaseDescrition',
  },
  te: {
    customVisioinDetectionText:
      '<p><strong>ముఖ్య గమనిక:</strong> సూచించిన ఉత్పత్తులను లేదా సమాచారాన్ని వాడాలా వద్దా అనేది మీ ఇష్టం</p>',
    commonText: 'సహాయం కోసం ఇప్పుడే కాల్ చేయండి',
    cognitiveDetectionText:
      '<p><strong>గమనిక:</strong> క్షమించండి, మీరు పంపిన ఫోటోను బట్టి సమస్యను ఇప్పుడు గుర్తించలేకపోయాం. క్యూవీ డాక్టర్ బృందం త్వరలోనే మీకు సమాధానం ఇస్తుంది.</p>',
    qvCropDocNotification: 'మీ పంటకు క్యూవీ డాక్టర్ సలహా',
    defaultUndetectedAudioText:
      'నమస్తే #Name, ఫోటో పంపినందుకు ధన్యవాదాలు. క్షమించండి, మీరు పంపిన ఫోటోను బట్టి సమస్యను ఇప్పుడు గుర్తించలేకపోయాం. క్యూవీ డాక్టర్ బృందం త్వరలోనే మీకు సమాధానం ఇస్తుంది.',
    defaultDetectedAudioText:
      'నమస్తే #Name, ఫోటో పంపినందుకు ధన్యవాదాలు. మీ పంట #DiseaseName బారిన పడి ఉండవచ్చు. #DiseaseDescrition',
    defaultSharedDetectedAudioText: 'ఈ పంట #DiseaseName బారిన పడి ఉండవచ్చు. #DiseaseDescrition',
  },
  ta: {
    customVisioinDetectionText:
      '<p><strong>முக்கியக் குறிப்பு:</strong> பரிந்துரைத்த பொருட்களையோ தகவலையோ பயன்படுத்துவது உங்கள் விருப்பம்</p>',
    commonText: 'உதவிக்கு இப்போதே அழையுங்கள்',
    cognitiveDetectionText:
      '<p><strong>குறிப்பு:</strong> மன்னிக்கவும், நீங்கள் அனுப்பிய படத்தை வைத்து இப்போது பிரச்சினையைக் கண்டறிய முடியவில்லை. QV டாக்டர் குழு விரைவில் உங்களுக்குப் பதில் சொல்லும்.</p>',
    qvCropDocNotification: 'உங்கள் பயிருக்கு QV டாக்டரின் ஆலோசனை',
    defaultUndetectedAudioText:
      'வணக்கம் #Name, படம் அனுப்பியதற்கு நன்றி. மன்னிக்கவும், நீங்கள் அனுப்பிய படத்தை வைத்து இப்போது பிரச்சினையைக் கண்டறிய முடியவில்லை. QV டாக்டர் குழு விரைவில் உங்களுக்குப் பதில் சொல்லும்.',
    defaultDetectedAudioText:
      'வணக்கம் #Name, படம் அனுப்பியதற்கு நன்றி. உங்கள் பயிரை #DiseaseName தாக்கியிருக்கலாம். #DiseaseDescrition',
    defaultSharedDetectedAudioText: 'இந்தப் பயிரை #DiseaseName தாக்கியிருக்கலாம். #DiseaseDescrition',
  },
  kn: {
    customVisioinDetectionText:
      '<p><strong>ಮುಖ್ಯ ಸೂಚನೆ:</strong> ಸೂಚಿಸಿದ ಉತ್ಪನ್ನಗಳನ್ನು ಅಥವಾ ಮಾಹಿತಿಯನ್ನು ಬಳಸುವುದು ನಿಮ್ಮ ಇಷ್ಟಕ್ಕೆ ಬಿಟ್ಟದ್ದು</p>',
    commonText: 'ಸಹಾಯಕ್ಕಾಗಿ ಈಗಲೇ ಕರೆ ಮಾಡಿ',
    cognitiveDetectionText:
      '<p><strong>ಗಮನಿಸಿ:</strong> ಕ್ಷಮಿಸಿ, ನೀವು ಕಳುಹಿಸಿದ ಫೋಟೋದಿಂದ ಸದ್ಯಕ್ಕೆ ಸಮಸ್ಯೆಯನ್ನು ಗುರುತಿಸಲು ಆಗಲಿಲ್ಲ. QV ಡಾಕ್ಟರ್ ತಂಡ ಬೇಗನೆ ನಿಮಗೆ ಉತ್ತರ ನೀಡುತ್ತದೆ.</p>',
    qvCropDocNotification: 'ನಿಮ್ಮ ಬೆಳೆಗೆ QV ಡಾಕ್ಟರ್ ಸಲಹೆ',
    defaultUndetectedAudioText:
      'ನಮಸ್ಕಾರ #Name, ಫೋಟೋ ಕಳುಹಿಸಿದ್ದಕ್ಕೆ ಧನ್ಯವಾದಗಳು. ಕ್ಷಮಿಸಿ, ನೀವು ಕಳುಹಿಸಿದ ಫೋಟೋದಿಂದ ಸದ್ಯಕ್ಕೆ ಸಮಸ್ಯೆಯನ್ನು ಗುರುತಿಸಲು ಆಗಲಿಲ್ಲ. QV ಡಾಕ್ಟರ್ ತಂಡ ಬೇಗನೆ ನಿಮಗೆ ಉತ್ತರ ನೀಡುತ್ತದೆ.',
    defaultDetectedAudioText:
      'ನಮಸ್ಕಾರ #Name, ಫೋಟೋ ಕಳುಹಿಸಿದ್ದಕ್ಕೆ ಧನ್ಯವಾದಗಳು. ನಿಮ್ಮ ಬೆಳೆಗೆ #DiseaseName ತಗುಲಿರಬಹುದು. #DiseaseDescrition',
    defaultSharedDetectedAudioText: 'ಈ ಬೆಳೆಗೆ #DiseaseName ತಗುಲಿರಬಹುದು. #DiseaseDescrition',
  },
} satisfies Record<string, CropDoctorTexts>;

/**
 * The texts have no markup and no placeholder, and none names a version number, so they needn't
 * change with a release. All four fields are required: a language that lacks one doesn't compile.
 */
export interface AppUpdateTexts {
  /** A newer version exists. */
  newVersionUpdateTextMessage: string;
  /** The newer version is demanded. */
  forceUpdateTextMessage: string;
  /** The installed version is too old to go on with. */
  belowVersionForceUpdateMessage: string;
  /** A link or a campaign needs a newer version. */
  updateAlertMessage: string;
}

/**
 * The codes are the same five as in `cropDoctorTexts`, but nothing ties the objects together: a
 * sixth language has to be added to each by hand, and to `postReportTexts.translations`. The
 * Telugu and Kannada texts hold invisible zero-width non-joiners, for instance inside the borrowed
 * word for "update". They keep letters from merging, so a tool that strips them changes how the
 * words look.
 */
export const appUpdateTexts = {
  en: {
    newVersionUpdateTextMessage:
      'We have launched brand new features on our app. Update now to discover more!',
    forceUpdateTextMessage:
      'You will have to update our app to the latest version to continue using',
    belowVersionForceUpdateMessage:
      'We have upgraded the app to make your experience even better. Update it now to discover more!',
    updateAlertMessage:
      'This feature is unavailable in your current version, please update the app',
  },
  hi: {
    newVersionUpdateTextMessage: 'हमारे ऐप में नई सुविधाएँ आ गई हैं। उन्हें देखने के लिए अभी अपडेट करें!',
    forceUpdateTextMessage: 'ऐप इस्तेमाल करते रहने के लिए आपको इसे नए वर्शन में अपडेट करना होगा',
    belowVersionForceUpdateMessage:
      'हमने ऐप को आपके लिए और बेहतर बनाया है। नया क्या है, यह देखने के लिए अभी अपडेट करें!',
    updateAlertMessage: 'यह सुविधा आपके मौजूदा वर्शन में नहीं है, कृपया ऐप अपडेट करें',
  },
  te: {
    newVersionUpdateTextMessage: 'మా యాప్‌లో సరికొత్త సౌకర్యాలు వచ్చాయి. వాటిని చూడటానికి ఇప్పుడే అప్‌డేట్ చేయండి!',
    forceUpdateTextMessage: 'యాప్ వాడటం కొనసాగించాలంటే దాన్ని కొత్త వెర్షన్‌కు అప్‌డేట్ చేయాలి',
    belowVersionForceUpdateMessage:
      'మీకు మరింత బాగా పనికొచ్చేలా యాప్‌ను మెరుగుపరిచాం. కొత్తవి చూడటానికి ఇప్పుడే అప్‌డేట్ చేయండి!',
    updateAlertMessage: 'మీ దగ్గరున్న వెర్షన్‌లో ఈ సౌకర్యం లేదు, దయచేసి యాప్‌ను అప్‌డేట్ చేయండి',
  },
  ta: {
    newVersionUpdateTextMessage:
      'எங்கள் செயலியில் புத்தம் புது வசதிகள் வந்துள்ளன. அவற்றைப் பார்க்க இப்போதே புதுப்பியுங்கள்!',
    forceUpdateTextMessage: 'செயலியைத் தொடர்ந்து பயன்படுத்த, அதைப் புதிய பதிப்புக்குப் புதுப்பிக்க வேண்டும்',
    belowVersionForceUpdateMessage:
      'உங்களுக்கு இன்னும் எளிதாக இருக்கும்படி செயலியை மேம்படுத்தியுள்ளோம். புதியவற்றைப் பார்க்க இப்போதே புதுப்பியுங்கள்!',
    updateAlertMessage: 'உங்களிடம் உள்ள பதிப்பில் இந்த வசதி இல்லை, தயவுசெய்து செயலியைப் புதுப்பியுங்கள்',
  },
  kn: {
    newVersionUpdateTextMessage:
      'ನಮ್ಮ ಆ್ಯಪ್‌ನಲ್ಲಿ ಹೊಚ್ಚ ಹೊಸ ಸೌಲಭ್ಯಗಳು ಬಂದಿವೆ. ಅವುಗಳನ್ನು ನೋಡಲು ಈಗಲೇ ಅಪ್‌ಡೇಟ್ ಮಾಡಿ!',
    forceUpdateTextMessage: 'ಆ್ಯಪ್ ಬಳಕೆ ಮುಂದುವರಿಸಲು ಅದನ್ನು ಹೊಸ ಆವೃತ್ತಿಗೆ ಅಪ್‌ಡೇಟ್ ಮಾಡಬೇಕು',
    belowVersionForceUpdateMessage:
      'ನಿಮಗೆ ಇನ್ನಷ್ಟು ಅನುಕೂಲವಾಗುವಂತೆ ಆ್ಯಪ್ ಅನ್ನು ಸುಧಾರಿಸಿದ್ದೇವೆ. ಹೊಸದನ್ನು ನೋಡಲು ಈಗಲೇ ಅಪ್‌ಡೇಟ್ ಮಾಡಿ!',
    updateAlertMessage: 'ನಿಮ್ಮಲ್ಲಿರುವ ಆವೃತ್ತಿಯಲ್ಲಿ ಈ ಸೌಲಭ್ಯವಿಲ್ಲ, ದಯವಿಟ್ಟು ಆ್ಯಪ್ ಅಪ್‌ಡೇಟ್ ಮಾಡಿ',
  },
} satisfies Record<string, AppUpdateTexts>;

/**
 * Serves twice in `postReportTexts`: for the outer object and for each entry of `translations`.
 * The latter has no `en`, so a lookup by that code gives undefined there, and English must be
 * taken from the outer object.
 */
export interface PostReportTexts {
  reportTitle: string;
  /**
   * The same five reasons in the same order in each language, so an index means the same
   * everywhere: 3 is "False information" and its counterparts. `string[]` fixes neither length nor
   * order, so an option added or moved in one language alone still compiles, but then index 3 no
   * longer stands for one reason.
   */
  reportOptions: string[];
}

/** English stands at the top level of the setting, the other languages under their codes. */
export const postReportTexts = {
  reportTitle: 'Why are you reporting this post?',
  reportOptions: ['Spam', 'Hate speech', "I just don't like it", 'False information', 'Other'],
  translations: {
    hi: {
      reportTitle: 'आप इस पोस्ट की शिकायत क्यों कर रहे हैं?',
      reportOptions: [
        'फ़ालतू या विज्ञापन',
        'नफ़रत फैलाने वाली बातें',
        'मुझे यह पसंद नहीं आई',
        'गलत जानकारी',
        'कोई और कारण',
      ],
    },
    te: {
      reportTitle: 'ఈ పోస్టుపై ఎందుకు ఫిర్యాదు చేస్తున్నారు?',
      reportOptions: [
        'అనవసరమైన ప్రకటన',
        'ద్వేషాన్ని రెచ్చగొట్టే మాటలు',
        'నాకు ఇది నచ్చలేదు',
        'తప్పుడు సమాచారం',
        'వేరే కారణం',
      ],
    },
    ta: {
      reportTitle: 'இந்தப் பதிவைப் பற்றி ஏன் புகார் செய்கிறீர்கள்?',
      reportOptions: [
        'தேவையற்ற விளம்பரம்',
        'வெறுப்பைத் தூண்டும் பேச்சு',
        'எனக்கு இது பிடிக்கவில்லை',
        'தவறான தகவல்',
        'வேறு காரணம்',
      ],
    },
    kn: {
      reportTitle: 'ಈ ಪೋಸ್ಟ್ ಬಗ್ಗೆ ಏಕೆ ದೂರು ನೀಡುತ್ತಿದ್ದೀರಿ?',
      reportOptions: [
        'ಅನಗತ್ಯ ಜಾಹೀರಾತು',
        'ದ್ವೇಷ ಹುಟ್ಟಿಸುವ ಮಾತು',
        'ನನಗೆ ಇದು ಇಷ್ಟವಾಗಲಿಲ್ಲ',
        'ತಪ್ಪು ಮಾಹಿತಿ',
        'ಬೇರೆ ಕಾರಣ',
      ],
    },
  },
} satisfies PostReportTexts & { translations: Record<string, PostReportTexts> };
