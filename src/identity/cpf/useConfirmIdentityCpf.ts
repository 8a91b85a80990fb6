import { useState } from 'react';

import { useAnalytics } from '@/core/analytics/Analytics';
import type { Navigation } from '@/core/navigation/navigation';
import { useNewest } from '@/core/navigation/useNewest';

import { useConfirmIdentity } from '../ConfirmIdentity';
import { confirmIdentityCheckCpf } from '../services/identityServices';
import { CPF_LENGTH, maskCpf, validateCPF } from './cpf';

const isCustomer = async (cpf: string) =>
  validateCPF(cpf) && (await confirmIdentityCheckCpf(cpf))?.valid === true;

/** Both the check and the look-up count only for the text that is still in the field. */
export function useConfirmIdentityCpf({ navigation }: { navigation: Navigation }) {
  const { tagFill, tagView } = useAnalytics();
  const { onVerifyConditionStatus } = useConfirmIdentity();
  const begin = useNewest();
  const [cpf, setCpf] = useState('');
  /** Absent until a whole CPF has been checked. */
  const [isKnown, setIsKnown] = useState<boolean>();

  async function handleCpfChange(text: string) {
    const masked = maskCpf(text);
    const isCurrent = begin();
    setCpf(masked);
    setIsKnown(undefined);
    if (masked.length !== CPF_LENGTH) return;
    tagFill('cpf');
    const answer = await isCustomer(masked);
    if (!isCurrent()) return;
    setIsKnown(answer);
    if (!answer) tagView('erro_campo_cpf');
  }

  return {
    cpf,
    error: isKnown === false,
    disabledButton: isKnown !== true,
    handleCpfChange,
    handleOnPressSubmit: () => onVerifyConditionStatus(cpf, navigation, begin()),
  };
}
