import type { ExpoConfig } from 'expo/config';

/** The local service has no certificate; a deployed one must. */
const plainAddresses = !process.env.EXPO_PUBLIC_API_BASE_URL?.startsWith('https:');

/** Hosts whose links open the app: those of the web store and of the short links. */
const linkHosts = [
  process.env.EXPO_PUBLIC_STORE_BASE_URL || 'https://store.example.com',
  process.env.EXPO_PUBLIC_SHORT_LINKS_URL || 'https://links.example.com',
].map((address) => new URL(address).hostname);

const font = (fontFamily: string, path: string, weight = 400) => ({
  fontFamily,
  fontDefinitions: [{ path: `./node_modules/${path}.ttf`, weight }],
});
const openSans = '@expo-google-fonts/open-sans';
const iconFonts = '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts';

const config: ExpoConfig = {
  name: 'Quorvia',
  slug: 'quorvia-native-app',
  scheme: 'quorvia',
  version: '8.0.14',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/assets/images/app/icon.png',
  platforms: ['android', 'web'],
  android: {
    package: 'com.quorvia.nativeapp',
    versionCode: 80014,
    adaptiveIcon: {
      foregroundImage: './src/assets/images/app/adaptiveForeground.png',
      backgroundColor: '#298e4d',
    },
    intentFilters: [
      // A YouTube link shared from another app becomes a question with that video.
      { action: 'SEND', category: ['DEFAULT'], data: [{ mimeType: 'text/plain' }] },
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['DEFAULT', 'BROWSABLE'],
        data: linkHosts.map((host) => ({ scheme: 'https', host })),
      },
    ],
    softwareKeyboardLayoutMode: 'resize',
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_PHONE_STATE',
    ],
    permissions: [
      // Weather, fellow farmers and ads near the farm.
      'android.permission.ACCESS_FINE_LOCATION',
      'android.permission.ACCESS_COARSE_LOCATION',
      // Photos of diseased plants, questions and ads.
      'android.permission.CAMERA',
      // Searching by voice.
      'android.permission.RECORD_AUDIO',
      // Answers, claps and orders.
      'android.permission.POST_NOTIFICATIONS',
      'android.permission.ACCESS_NETWORK_STATE',
      'android.permission.ACCESS_WIFI_STATE',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/images/app/favicon.png' },
  updates: { url: process.env.UPDATES_URL, checkAutomatically: 'ON_ERROR_RECOVERY' },
  runtimeVersion: { policy: 'appVersion' },
  plugins: [
    ['./plugins/withAppName', { name: 'QuorviaNativeApp' }],
    './plugins/withLatestIntent',
    // Asking whether an app is installed needs its name in the manifest.
    ['./plugins/withOpenableApps', ['whatsapp']],
    [
      'expo-splash-screen',
      { image: './src/assets/images/app/splash.png', imageWidth: 180, backgroundColor: '#298e4d' },
    ],
    [
      'expo-image-picker',
      { colors: { cropToolbarColor: '#000000', cropToolbarIconColor: '#ffffff' } },
    ],
    ['expo-camera', { recordAudioAndroid: false }],
    ['expo-secure-store', { configureAndroidBackup: true }],
    [
      'expo-font',
      {
        android: {
          fonts: [
            font('OpenSans-Regular', `${openSans}/400Regular/OpenSans_400Regular`),
            font('OpenSans-Medium', `${openSans}/500Medium/OpenSans_500Medium`, 500),
            font('OpenSans-Bold', `${openSans}/700Bold/OpenSans_700Bold`, 700),
            font('MaterialIcons', `${iconFonts}/MaterialIcons`),
            font('MaterialCommunityIcons', `${iconFonts}/MaterialCommunityIcons`),
            font('FontAwesome', `${iconFonts}/FontAwesome`),
            font('FontAwesome5', `${iconFonts}/FontAwesome5_Solid`),
          ],
        },
      },
    ],
    'expo-location',
    '@maplibre/maplibre-react-native',
    'expo-speech-recognition',
    '@react-native-community/datetimepicker',
    ['expo-build-properties', { android: { usesCleartextTraffic: plainAddresses } }],
  ],
};

export default config;
