import { StandIn } from '@/shell/StandIn';
import { texts } from '@/ui/texts/texts';

export const ConfirmIdentityCpf = () => <StandIn title={texts.getConfirmIdentityText()} />;
