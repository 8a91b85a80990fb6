import { act, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';

import { container } from '@/core/navigation/navigation';
import { openApp } from '@/test/openApp';

import { resetToChangeStack } from '../navigateByOrderCode';

const pressBack = () => act(async () => DeviceEventEmitter.emit('hardwareBackPress'));

test.each(['BilletSuccess', 'DaccSuccess'] as const)(
  'after %s an open bill comes first, then the rating, then the payments',
  async (result) => {
    const body = { shouldAskNewFeedback: true };
    await openApp({
      customer: 'lucas',
      before: ({ scripted }) => scripted.add([{ method: 'GET', path: '/getLastFeedback', body }]),
    });
    await act(async () => resetToChangeStack(container, result));
    await screen.findByText('Você ainda tem contas em aberto');
    await act(() => new Promise((resolve) => setTimeout(resolve, 1000)));
    expect(screen.queryByText(/Você está gostando/)).toBeNull();

    await pressBack();
    await screen.findByText(/Você está gostando/, undefined, { timeout: 5000 });
    await pressBack();
    await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
    await pressBack();
    expect(await screen.findByText('Dados de pagamento')).toBeOnTheScreen();
  },
);
