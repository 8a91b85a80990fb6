import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { company } from '@/core/config/company';
import { setAppChooser } from '@/core/contact/appChooser';
import { type InstalledApp, openApp } from '@/core/platform/otherApps';

import { texts } from '../texts/texts';
import { CustomerServiceBottomSheet } from './CustomerServiceBottomSheet';
import type { SheetRef } from './Sheet';

/** Android tells an app's icon, not its name. */
const names: Record<string, string | undefined> = company.apps.banks;

/** Stands once in the root: offers the apps that `chooseApp` is given. */
export function AppChooserSheet() {
  const [apps, setApps] = useState<InstalledApp[]>();
  useEffect(() => setAppChooser(setApps), []);
  return apps && <Chooser apps={apps} />;
}

function Chooser({ apps }: { apps: InstalledApp[] }) {
  const sheet = useRef<SheetRef>(null);
  useEffect(() => sheet.current?.open(), [apps]);
  return (
    <CustomerServiceBottomSheet
      refRBSheet={sheet}
      title={texts.getOpenBankAppsText()}
      bottomMenuOptions={apps.map(({ id, icon }) => ({
        title: names[id] ?? id,
        leftIcon: icon ? <Image source={{ uri: icon }} alt="" style={styles.icon} /> : 'bank',
        onPress: () => {
          sheet.current?.close();
          openApp(id);
        },
      }))}
    />
  );
}

const styles = StyleSheet.create({ icon: { width: 24, height: 24 } });
