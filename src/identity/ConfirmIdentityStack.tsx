import { Stack } from '@/core/navigation/navigation';

import { ConfirmIdentityCpf } from './cpf/ConfirmIdentityCpf';

export const ConfirmIdentityStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="ConfirmIdentityCpf" component={ConfirmIdentityCpf} />
  </Stack.Navigator>
);
