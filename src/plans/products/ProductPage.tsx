import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { exitToProducts } from '@/core/navigation/exits';
import type { Navigation } from '@/core/navigation/navigation';
import type { ContractProduct } from '@/core/store/records';
import { TitleText } from '@/ui/atoms/texts';
import { TitledPage } from '@/ui/frames/TitledPage';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';

import { StatusTag } from '../StatusTag';

type Props = { product: ContractProduct; onSystemBack?: () => void; children: ReactNode };

/** The frame of a product's detail: its name and status, and the way back to the list. */
export function ProductPage({ product, onSystemBack, children }: Props) {
  const navigation = useNavigation<Navigation>();
  return (
    <TitledPage
      title={texts.getContractResumeText()}
      onBack={() => exitToProducts(navigation)}
      onSystemBack={onSystemBack}
    >
      <View style={styles.title}>
        <TitleText
          textContent={product.name}
          fontSize={28}
          fontFamily={fontFamily.simplonBold}
          numberOfLines={2}
        />
        <StatusTag {...product} />
      </View>
      {children}
    </TitledPage>
  );
}

const styles = StyleSheet.create({ title: { gap: 12 } });
