import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/navigation';
import { useSelector } from '@/core/store/store';
import { useAnalytics, useAuthentication } from '@/hooks';
import { ButtonPrimary } from '@/ui/atoms/buttons';
import { MessageText, TitleText } from '@/ui/atoms/texts';
import { DropDown } from '@/ui/inputs/DropDown';
import { MultiLineTextInput } from '@/ui/inputs/MultiLineTextInput';
import { texts } from '@/ui/texts/texts';

import { VisitBar, VisitPage } from '../VisitPage';
import * as tags from './bookingTags';

type Motive = { value: string; hasDecription?: boolean };

const content = texts.getNotSpecifiedText();
const infoList = [
  { title: texts.getDateText(), content, icon: texts.getCalendarIconText() },
  { title: texts.getPeriodText(), content, icon: texts.getClockIconText() },
];

/** Why none of the offered days will do. */
export function RepairMotive({ navigation, route }: ScreenProps<'RepairMotive'>) {
  const { scope, customerOption } = route.params;
  const isCompany = useAuthentication().userInfo?.isCompany;
  const { changeScreen, tagClick } = useAnalytics();
  const motives = useSelector((state) => state.scheduleSlots.motives);
  const items = useMemo(
    () =>
      (motives ?? []).filter(({ value }) => value).map((item) => ({ ...item, label: item.value })),
    [motives],
  );
  const [motive, setMotive] = useState<Motive>();
  const [description, setDescription] = useState('');

  useEffect(() => tags.tagScreenMotiveNotScheduling(isCompany), [isCompany]);
  useEffect(
    () => changeScreen('nao_posso_agendar_visita', 'agendar_visita_tecnica'),
    [changeScreen],
  );

  function choose(chosen: Motive) {
    tagClick(`select_motivo_${chosen.value}`);
    setMotive(chosen);
    tags.tagClickRepairSchedulingMotive(chosen.value, isCompany);
    setDescription('');
  }
  function confirm({ value, hasDecription }: Motive) {
    navigation.navigate('RepairScheduleConfirmation', {
      type: 'reasonConfirmation',
      data: { motive: value, description },
      infoList,
      scope,
      customerOption,
    });
    tags.tagClickRepairSchedulingMotiveConfirm(isCompany);
    if (hasDecription) tags.tagClickRepairSchedulingFillMotive(isCompany);
  }

  return (
    <VisitPage
      bar={<VisitBar closeTagId="btn_voltar" />}
      buttons={
        <ButtonPrimary
          testID="confirmaMotivoButton"
          tagId="btn_confirmar"
          title={texts.getConfirmText()}
          disabled={!motive || (motive.hasDecription === true && description === '')}
          onPress={() => motive && confirm(motive)}
        />
      }
    >
      <TitleText textContent={texts.getWhyCanNotScheduleVisitText()} fontSize={16} />
      <View style={styles.field}>
        <MessageText textContent={texts.getReasonText()} />
        <DropDown
          items={items}
          placeholder={texts.getSelectReasonText()}
          onSelectionChange={choose}
        />
      </View>
      {motive?.hasDecription && (
        <MultiLineTextInput
          testID="textAreaInput"
          aria-label={texts.getWhyCanNotScheduleVisitText()}
          inputValue={description}
          onChangeText={setDescription}
          maxLength={250}
          numberOfLines={7}
          textInputStyle={styles.description}
        />
      )}
    </VisitPage>
  );
}

const styles = StyleSheet.create({ field: { gap: 8 }, description: { height: 150 } });
