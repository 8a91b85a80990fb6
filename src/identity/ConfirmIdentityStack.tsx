import { Stack } from '@/core/navigation/navigation';
import { NotBuiltScreen } from '@/shell/NotBuiltScreen';

export const ConfirmIdentityStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="ConfirmIdentityCpf" component={NotBuiltScreen} />
  </Stack.Navigator>
);
