import type { ImageRequireSource } from 'react-native';

export type TVConnectionScreenTypes =
  | 'stepsMayVaryByTv'
  | 'openTvConfig'
  | 'openNetworkConfig'
  | 'askConnectCableOrWifi'
  | 'checkIfTvHasWifi'
  | 'selectWirelessNetworks'
  | 'selectYourNetwork'
  | 'typePassword'
  | 'openTvConfigWifiCheck'
  | 'selectNetworkStatusWifiCheck'
  | 'isYourTvConnectedWifiCheck'
  | 'makeSureCableIsConnected'
  | 'selectWiredNetwork'
  | 'nowClickConnect'
  | 'openTvConfigWiredCheck'
  | 'selectNetworkStatusWiredCheck'
  | 'isYourTvConnectedWiredCheck'
  | 'changeNetworkCable'
  | 'tvConnectSuccess'
  | 'tvConnectFailedWiFi'
  | 'tvConnectFailedWired';

export type TVLink = 'cable' | 'wifi' | 'checkNetwork';

export type TVConnectionStep = {
  icon?: 'warn' | 'success';
  /** The caption of the branch. */
  subFlow?: string;
  titleText: string;
  secondaryText?: string;
  tertiaryText?: string;
  imageStep?: ImageRequireSource;
  links?: TVLink[];
  /** The "no" of "yesAndNo" leads back, that of "yesAndNoIsConnected" to the change of the cable. */
  buttonType:
    | 'advance'
    | 'advanceAndBack'
    | 'not'
    | 'yesAndNo'
    | 'yesAndNoIsConnected'
    | 'backToHome';
  buttonTextYes?: string;
  buttonTextNo?: string;
  /** Going on first asks whether the TV is connected; `nextScreen` follows only when it is not. */
  showConfirmationModal?: true;
  titleBottomSheet?: string;
  nextScreen?: TVConnectionScreenTypes;
  /** The help keeps no history. Where this is absent, going back leaves it. */
  backScreen?: TVConnectionScreenTypes;
  /** Reported as a view when the step is left, which is why many name the step that follows. */
  tagScreen: string;
};
