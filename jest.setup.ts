// Adapters whose real form needs a phone.
jest.mock('@/platform/inAppUpdate');
// Here and below no factory is given: Jest takes the module's file from the `__mocks__` folder
// beside it, or derives an automatic mock where there is none.
jest.mock('@/platform/smsRetriever');
jest.mock('@/platform/speech');
jest.mock('@/platform/storage');
jest.mock('@/platform/secureStorage');
jest.mock('@/platform/network');
jest.mock('@/platform/device');
jest.mock('@/platform/permissions');
jest.mock('@/platform/position');
jest.mock('@/platform/webView');
jest.mock('@/platform/youtube');
jest.mock('@/platform/datePicker');
jest.mock('@/platform/audio');
jest.mock('@/platform/sound');
