/*
 * Sends `networkFetch` through the real store while a replaced HTTP adapter supplies the answer,
 * then compares both the returned answer and the stored networks with the expected list.
 */
import { client } from '@/core/http/client';
import { store } from '@/core/store/store';

import { networkFetch } from './networkFetch';

test('a network that comes without its index is neither kept nor handed on', async () => {
  const home = { wifiIndex: '0', ssid: 'Casa' };
  const data = JSON.stringify({
    status: '0000',
    networks: [{ wifiIndex: null, ssid: 'Visitas' }, home],
  });
  // The body is handed over as JSON text, as a server would send it.
  client.defaults.adapter = async (config) => ({
    data,
    status: 200,
    statusText: '',
    headers: {},
    config,
  });

  const answer = await store.dispatch(networkFetch('GP1'));

  expect(answer?.networks).toEqual([home]);
  expect(store.getState().networkDevices.data).toMatchObject([home]);
});
