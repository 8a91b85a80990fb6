import type { ReactNode, RefObject } from 'react';

import type { Invoice } from '@/core/store/records';
import { useSelector } from '@/core/store/store';
import { BillingType } from '@/payment-method/billingType';
import { AlertSimple } from '@/ui/atoms/AlertSimple';
import { ButtonPrimaryV2 } from '@/ui/atoms/buttons';
import { StyleTextV2 } from '@/ui/atoms/StyleTextV2';
import { SimpleText } from '@/ui/atoms/texts';
import { RoundedInfo, Warn } from '@/ui/icons/Icon';
import { DefaultDialogOrganismV2 } from '@/ui/sheets/DefaultDialogOrganismV2';
import { closeThenAct } from '@/ui/sheets/DialogButtons';
import { NetworkErrorDialogOrganism } from '@/ui/sheets/NetworkErrorDialogOrganism';
import type { SheetRef } from '@/ui/sheets/Sheet';
import { TextIconBody } from '@/ui/sheets/TextIconBody';
import { texts } from '@/ui/texts/texts';
import { fontFamily } from '@/ui/theme/fonts';
import { useTheme } from '@/ui/theme/theme';

import { BilletRequestNotices, type BilletRequestProps } from '../billet/BilletRequestNotices';
import { getDetachedBilletNotice } from '../billet/detachedBilletNotice';

/** What comes between "Solicitar boleto" and the billet. */
export function BilletRequestSheets(props: BilletRequestProps & { invoice: Invoice }) {
  const { invoice, request } = props;
  const { newBillet, detachedBillet, selected } = request;
  return (
    <>
      <BilletRequestNotices {...props} />
      <NewBilletSheet
        refRBSheet={request.newBilletSheet}
        invoice={invoice}
        onAgree={() => void newBillet.run(invoice)}
      />
      <DetachedBilletSheet
        refRBSheet={request.detachedBilletSheet}
        invoice={invoice}
        isSecondTry={selected?.isSecondTry ?? false}
        onAgree={() => void detachedBillet.run(invoice)}
      />
      <NetworkErrorDialogOrganism
        refRBSheet={newBillet.refRBSheet}
        onPressPrimary={newBillet.retry}
      />
    </>
  );
}

type SheetProps = {
  refRBSheet: RefObject<SheetRef | null>;
  invoice: Invoice;
  onAgree: () => void;
};

function NewBilletSheet({ invoice, ...sheet }: SheetProps) {
  const { theme } = useTheme();
  if (invoice.billingType === BillingType.POST_PAID)
    return (
      <NoticeSheet
        {...sheet}
        tagId="modal_vencimento_sera_o_mesmo"
        title={texts.getImportantWarningText()}
        text={texts.getGeneratePostPaidPaymentSlipAndUpdateClosingDateText()}
        buttonTitle={texts.getRequestBilletPostPaidText()}
      />
    );
  return (
    <NoticeSheet
      {...sheet}
      tagId="modal_vencimento_pode_ser_alterado"
      icon={<Warn width={32} style={theme.icons.errorIcon} />}
      title={texts.getAttentionExpirationCouldBeChangedText()}
      text={texts.getGeneratePaymentSlipAndUpdateClosingDateText()}
    />
  );
}

/** The discount and the due date may go with the automatic charge. */
function DetachedBilletSheet(props: SheetProps & { isSecondTry: boolean }) {
  const { invoice, isSecondTry, ...sheet } = props;
  const { alerts, colors } = useTheme().theme;
  const mean = useSelector(({ contract }) => contract.contract?.paymentMean);
  const notice = getDetachedBilletNotice(invoice, isSecondTry, mean);
  return (
    <NoticeSheet
      {...sheet}
      tagId="modal_mantenha_o_pagamento_em_dia"
      icon={<RoundedInfo width={32} style={{ color: colors.blue_light }} />}
      title={notice.title}
      text={notice.introduction}
    >
      {notice.alert !== undefined && (
        <AlertSimple backgroundColor={alerts.orange.bgColor}>
          <StyleTextV2
            content={notice.alert}
            rootStyle={{
              fontFamily: fontFamily.simplonRegular,
              fontSize: 16,
              lineHeight: 24,
              color: alerts.orange.textColor,
            }}
          />
        </AlertSimple>
      )}
    </NoticeSheet>
  );
}

type NoticeProps = Omit<SheetProps, 'invoice'> & {
  tagId: string;
  icon?: ReactNode;
  title: string;
  text: string;
  buttonTitle?: string;
  children?: ReactNode;
};

function NoticeSheet({ refRBSheet, tagId, icon, title, text, ...rest }: NoticeProps) {
  const { buttonTitle = texts.getSimpleGoItText(), onAgree, children } = rest;
  return (
    <DefaultDialogOrganismV2
      refRBSheet={refRBSheet}
      label={title}
      height={400}
      tagId={tagId}
      bodyContent={
        <TextIconBody
          iconContent={icon}
          headerContent={
            <SimpleText
              role="heading"
              textContent={title}
              fontSize={24}
              fontFamily={fontFamily.simplonMedium}
            />
          }
          bodyContent={
            <>
              <SimpleText
                textContent={text}
                fontSize={16}
                lineHeight={24}
                fontFamily={fontFamily.simplonRegular}
              />
              {children}
            </>
          }
        />
      }
      buttonsContent={
        <ButtonPrimaryV2
          title={buttonTitle}
          tagId={`${tagId}_btn_entendi`}
          onPress={() => closeThenAct(refRBSheet, onAgree)}
        />
      }
    />
  );
}
