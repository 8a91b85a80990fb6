/*
 * Checks that asking to cancel a visit consults the work order and passes its reasons to the next
 * screen. The hook runs inside a two-screen navigator, since it needs `useNavigation`, and the
 * HTTP client is mocked at `request`, so the real service still builds the body.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button, Text } from 'react-native';

import { client } from '@/core/http/client';
import { type ScreenProps, stackOf } from '@/core/navigation/navigation';

import { useChangeAddress } from './useChangeAddress';

afterEach(() => jest.restoreAllMocks());

function Request() {
  const { consultWorkOrderStatus } = useChangeAddress(() => {});
  return <Button title="Cancelar" onPress={() => consultWorkOrderStatus('cancelamento', '123')} />;
}
/**
 * Prints both params in one text, so '123: Adiada' proves that the protocol and the reasons
 * arrived.
 */
const Reasons = ({ route: { params } }: ScreenProps<'ChangeAddressCancelScheduleScreen'>) => (
  <Text>{`${params.protocolNumber}: ${params.cancellationReasons?.[0]?.valor}`}</Text>
);
const Flow = stackOf({
  ChangeAddressStatusHistory: Request,
  ChangeAddressCancelScheduleScreen: Reasons,
});

test("a visit that can still be cancelled leads to the work order's reasons", async () => {
  // Any status but '9998' lets the cancelling go on.
  const data = { status: '0000', cancellationReasons: [{ valor: 'Adiada' }] };
  const request = jest.spyOn(client, 'request').mockResolvedValue({ data });
  await render(
    <NavigationContainer>
      <Flow />
    </NavigationContainer>,
  );
  await fireEvent.press(screen.getByText('Cancelar'));
  await screen.findByText('123: Adiada');
  expect(request.mock.calls[0]?.[0].data).toEqual({
    activityType: 'addressChangeCancellation',
    protocolNumber: '123',
  });
});
