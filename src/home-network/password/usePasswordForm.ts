/*
 * Keeps both entries of a new password and derives the rule verdicts and the overall validity anew
 * at each render.
 */
import { useState } from 'react';

import { judgePassword } from './passwordRules';

/** A new password, typed twice. */
export function usePasswordForm() {
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [showErrorMessage, setShowErrorMessage] = useState(false);
  const validationRules = judgePassword(password);
  return {
    password,
    validationRules,
    showErrorMessage,
    isValid: password === confirmation && validationRules.every(({ isValid }) => isValid),
    // Both handlers compare the incoming `text`, since the state still holds the previous value
    // until the next render.
    handlePasswordChange: (text: string) => {
      setPassword(text);
      if (confirmation !== '') setShowErrorMessage(text !== confirmation);
    },
    handleConfirmationChange: (text: string) => {
      setConfirmation(text);
      setShowErrorMessage(text !== password);
    },
  };
}
