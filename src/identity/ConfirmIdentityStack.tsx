import { stackOf } from '@/core/navigation/navigation';
import { NotBuiltScreen } from '@/shell/NotBuiltScreen';

export const ConfirmIdentityStack = stackOf({
  ConfirmIdentityCpf: NotBuiltScreen,
});
