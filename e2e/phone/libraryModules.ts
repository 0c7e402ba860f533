/** What a phone keeps when the app ends. */
export interface Storage {
  plain: Map<string, string>;
  secret: Map<string, string>;
}

type Callback<Value> = (error: null, value?: Value) => void;

/**
 * Stands in for the native modules of libraries and of the app itself, by their native names. A
 * linked module needs an entry only when the app waits for an answer of it: else its functions do
 * nothing and answer `undefined`.
 */
export const createLibraryModules = ({ plain, secret }: Storage): Record<string, object> => ({
  ExpoApplication: {
    applicationId: 'com.quorvia.nativeapp',
    applicationName: 'QuorviaNativeApp',
    nativeApplicationVersion: '8.0.14',
    nativeBuildVersion: '80014',
    androidId: 'f00dfeed',
  },
  ExpoDevice: { platformApiLevel: 34, brand: 'brand', modelName: 'model' },
  ExpoFontLoader: {
    getLoadedFonts: () => [
      'OpenSans-Regular',
      'OpenSans-Medium',
      'OpenSans-Bold',
      'MaterialIcons',
      'MaterialCommunityIcons',
      'FontAwesome',
      'FontAwesome5',
    ],
  },
  ExpoInAppUpdates: { checkForUpdate: async () => ({ updateAvailable: false }) },
  ExpoLocation: {
    hasServicesEnabledAsync: async () => true,
    getCurrentPositionAsync: async () => ({ coords: { latitude: 17.4, longitude: 78.5 } }),
  },
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => secret.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void secret.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void secret.delete(key),
  },
  ExpoSpeechRecognition: { isRecognitionAvailable: () => true },
  OtpVerify: { getHash: async () => ['hash'], getOtp: async () => true },
  RNCAsyncStorage: {
    multiGet: (keys: string[], answer: Callback<[string, string | null][]>) =>
      answer(
        null,
        keys.map((key) => [key, plain.get(key) ?? null]),
      ),
    multiSet(pairs: [string, string][], answer: Callback<void>) {
      for (const [key, value] of pairs) plain.set(key, value);
      answer(null);
    },
    multiRemove(keys: string[], answer: Callback<void>) {
      for (const key of keys) plain.delete(key);
      answer(null);
    },
    getAllKeys: (answer: Callback<string[]>) => answer(null, [...plain.keys()]),
  },
  RNCNetInfo: {
    getCurrentState: async () => ({
      type: 'wifi',
      isConnected: true,
      isInternetReachable: true,
      isWifiEnabled: true,
      details: {},
    }),
  },
  RNCSafeAreaContext: {
    getConstants: () => ({
      initialWindowMetrics: {
        insets: { top: 24, left: 0, right: 0, bottom: 48 },
        frame: { x: 0, y: 0, width: 360, height: 780 },
      },
    }),
  },
});
