/*
 * Supplies the route parameters with which the screens for changing a network's name or password
 * can be opened directly, without walking there. They share one sample network and one protocol,
 * and the feedback screens get a very long name to strain their layout.
 */
import { keyValues, protocol, type Samples } from '../samples.ts';

const network = { ssid: 'ZELTO-4F2A', mode: '802.11n', frequencyBand: '2.4GHz', wifiIndex: '1' };
/**
 * W is a wide letter, and 64 in a row offer no space to break the line at.
 */
const longestName = 'W'.repeat(64);
const change = { context: 'changePass', protocol } as const;

export const homeNetwork: Samples = {
  parameters: () => ({
    ChangeNetworkDiag: { ...change, scope: 'verificarnomerede' },
    ChangeNetworkList: { ...change, contextTitle: 'Troca de senha de rede' },
    ChangeNetworkSetInfo: { ...change, networks: [network] },
    ChangeNetNetName: { context: 'changeName', networks: [network] },
    FeedbackChangeNetwork: {
      type: 'CHANGE_NETWORK_NAME_SUCCESS',
      keyValues: [{ keyName: 'Nome atual da rede', value: longestName }, ...keyValues],
    },
    FeedbackPartialChangeNetwork: {
      protocol,
      renderProtocol: { keyValues },
      networks: { success: `${longestName} 2.4GHz`, error: 'ZELTO-4F2A 5GHz, Visitas 2.4GHz' },
    },
    FixoraSetPasswordScreen: { network },
    FixoraPasswordLoading: { network },
    FixoraConfirmationStep: { type: 'newPasswordVerification', ssid: network.ssid },
  }),
};
