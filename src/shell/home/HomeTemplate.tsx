import { StyleSheet, View } from 'react-native';

import { useAuthentication } from '@/core/session/Authentication';
import type { AlertBlockMessage } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { UpgradeProductsOrganism } from '@/plans/UpgradeProductsOrganism';
import { ScrollArea } from '@/ui/atoms/ScrollArea';
import { Separator } from '@/ui/atoms/Separator';
import { ActionBarProfile } from '@/ui/bars/actionBars';
import { RoundedCornerTemplateOrganism } from '@/ui/frames/RoundedCornerTemplateOrganism';
import { TemplateOrganism } from '@/ui/frames/TemplateOrganism';

import { HomeProvisioningOrganism } from './HomeProvisioningOrganism';
import { HomeSkeletonLoadingOrganism } from './HomeSkeletonLoadingOrganism';
import { HomeWithAlertsOrganism } from './HomeWithAlertsOrganism';
import { HomeWithoutAlertsOrganism } from './HomeWithoutAlertsOrganism';
import { RegulatoryNotice, SelectedContract } from './SelectedContract';

type Props = {
  blockMessages?: AlertBlockMessage[] | null;
  userName: string;
  addonActivation: (alert: AlertBlockMessage) => void;
  upgradeEligibilityFlag: boolean;
  addonEligibilityFlag: boolean;
  fetchUpDownSelling: () => void;
  navigateToOttOffers: () => void;
};

export function HomeTemplate(props: Props) {
  const { isLoading, isCancelled, error } = useAuthentication();
  return (
    <TemplateOrganism>
      <RoundedCornerTemplateOrganism padding={[0, 0, 0, 0]}>
        {isLoading || isCancelled || error ? (
          <HomeSkeletonLoadingOrganism />
        ) : (
          <ScrollArea showsVerticalScrollIndicator={false}>
            <View style={styles.bar}>
              <ActionBarProfile />
            </View>
            <News {...props} />
            <UpgradeProductsOrganism
              upgradeEligibility={props.upgradeEligibilityFlag}
              addonEligibility={props.addonEligibilityFlag}
              fetchUpDownSelling={props.fetchUpDownSelling}
              navigateToOttOffers={props.navigateToOttOffers}
            />
          </ScrollArea>
        )}
      </RoundedCornerTemplateOrganism>
    </TemplateOrganism>
  );
}

/** What matters most to the customer now, with his products below it. */
function News({ blockMessages, userName, addonActivation }: Props) {
  const contract = useSelector((state) => state.contract.contract);
  if (contract?.isProvisioning) {
    return <HomeProvisioningOrganism userName={userName} contractTitle={contract.title} />;
  }
  // Alerts may come at any time. What lies below them stays, with whatever was begun there.
  return (
    <>
      {blockMessages?.some(({ shouldDisplay }) => shouldDisplay === true) ? (
        <HomeWithAlertsOrganism {...{ blockMessages, userName, addonActivation }} />
      ) : (
        <HomeWithoutAlertsOrganism />
      )}
      <RegulatoryNotice />
      <SelectedContract />
      <Separator />
    </>
  );
}

const styles = StyleSheet.create({ bar: { paddingHorizontal: 24 } });
