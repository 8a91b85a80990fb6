import { texts } from '@/ui/texts/texts';

import { StandIn } from '../StandIn';

export const MaintenanceErrorScreen = () => <StandIn title={texts.getOurAppOnMaintenanceText()} />;
