import { useRef } from 'react';
import { View } from 'react-native';

import { fetchSvaSvodCancelingReasons } from '@/cancellation/addonCancelServices';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { ContractProduct } from '@/core/store/records';
import { configNames, useRemoteConfig } from '@/hooks';
import { KeyValueItemV3 } from '@/ui/atoms/KeyValueItemV3';
import { LinkWithIconV2 } from '@/ui/atoms/links';
import { Separator } from '@/ui/atoms/Separator';
import { ChevronRight } from '@/ui/icons/Icon';
import { LoadingOverlay } from '@/ui/sheets/LoadingOverlay';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { useRetryableRequest } from '@/ui/sheets/useRetryableRequest';
import { texts } from '@/ui/texts/texts';

import { ChoiceSheet } from '../products/ChoiceSheet';
import { ProductPage } from '../products/ProductPage';
import { perPerson, priceFor } from '../products/productTexts';

const ONE_AT_A_TIME = 'modal_cancelar_assinaturas_servico_sulamerica';

function rowsOf(product: ContractProduct) {
  const { lifes = 1, formatedPrice } = product;
  const prices =
    lifes > 1
      ? [
          [texts.getProductDetailPriceText(), perPerson(formatedPrice)],
          [texts.getQuantityText(), texts.getNPeopleText({ qty: lifes })],
          [texts.getTotalText(), priceFor({ ...product, period: 'mês' }, lifes)],
        ]
      : [[texts.getProductDetailPriceText(), formatedPrice]];
  return [
    ...prices,
    [texts.getProductDetailAdherenceText(), product.adherenceDate],
    [texts.getProductDetailFrequencyText(), product.frequency],
  ].filter(([, value]) => value);
}

export function SulAmericaDetailScreen({ navigation, route }: ScreenProps<'SulAmericaDetail'>) {
  const { productDetail } = route.params;
  const canCancel = useRemoteConfig().getConfigAsBoolean(configNames.ENABLE_SULAMERICA_CANCEL);
  const multipleLifes = (productDetail.lifes ?? 1) > 1;
  const sheet = useRef<SheetRef>(null);

  const request = useRetryableRequest(() => fetchSvaSvodCancelingReasons('sva'), {
    sheetDelay: 0,
    onAnswer(reasons) {
      if (reasons.length === 0) throw new Error('There is no reason to choose');
      navigation.navigate('SulAmericaCancel', { reasons, productDetail, multipleLifes });
    },
  });
  const start = () => void request.run();

  const link = multipleLifes
    ? {
        title: texts.getCancelOneSignatureText(),
        tagId: 'btn_cancelar_assinaturas',
        onPress: () => sheet.current?.open(),
      }
    : { title: texts.getCancelPlanText(), tagId: 'btn_cancelar', onPress: start };

  return (
    <ProductPage product={productDetail}>
      <View>
        {rowsOf(productDetail).map(([keyName, value]) => (
          <KeyValueItemV3 key={keyName} keyName={keyName} value={value} spacing={16} />
        ))}
      </View>
      {canCancel && (
        <>
          <Separator />
          <LinkWithIconV2
            {...link}
            rightIcon={<ChevronRight />}
            containerStyle={{ justifyContent: 'space-between' }}
          />
        </>
      )}
      <ChoiceSheet
        refRBSheet={sheet}
        height={400}
        tagId={ONE_AT_A_TIME}
        title={texts.getCancelMultipleLifesBSTitleText({ sva: productDetail.name })}
        message={texts.getCancelMultipleLifesBSTextText()}
        primary={{
          title: texts.getCancelOneSignatureText(),
          tagId: `${ONE_AT_A_TIME}_btn_cancelar_assinaturas`,
          onPress: start,
        }}
        link={{ title: texts.getGiveUpText(), tagId: `${ONE_AT_A_TIME}_btn_desistir` }}
      />
      <LoadingOverlay isVisible={request.loading} />
      <NetworkErrorDialogOrganism
        refRBSheet={request.refRBSheet}
        onPressPrimary={start}
        attemptsRetryTimes={3}
      />
    </ProductPage>
  );
}
