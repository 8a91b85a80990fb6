import { environment } from '../core/config/environment';

// The phone that the tests run on; requests name the version of the app.
jest.mock('expo-application', () => ({
  nativeApplicationVersion: '1.13.20',
  nativeBuildVersion: '1013020',
}));

jest.mock('lottie-react-native', () => jest.requireActual('./LottieView'));

// A test speaks only to what it plays itself.
environment.remoteConfig = undefined;
environment.telemetry = undefined;
