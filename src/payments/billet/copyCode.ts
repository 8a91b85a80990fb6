import { copyText } from '@/core/platform/clipboard';
import { showToast } from '@/ui/sheets/Toast';
import { TOAST_OPTIONS } from '@/ui/sheets/toastOptions';
import { texts } from '@/ui/texts/texts';

const messages = {
  pix: { copied: texts.getPixCopiedText(), failed: texts.getPixCopiedErrorText() },
  barcode: { copied: texts.getBarcodeCopiedText(), failed: texts.getBarcodeCopiedErrorText() },
};

/** Puts a whole payment code on the clipboard and tells the customer; answers whether it is there. */
export async function copyCode(kind: keyof typeof messages, code = '') {
  const isCopied =
    code !== '' &&
    (await copyText(code).then(
      () => true,
      () => false,
    ));
  showToast(messages[kind][isCopied ? 'copied' : 'failed'], TOAST_OPTIONS);
  return isCopied;
}
