import { pickDocument } from '@/core/platform/documentPicker';

const KB = 1024;
const MB = KB * KB;

function calculateFileSize(bytes = 0) {
  if (bytes >= MB) return `${(bytes / MB).toFixed(2)} MB`;
  return bytes >= KB ? `${(bytes / KB).toFixed(2)} KB` : `${bytes} Bytes`;
}

export type AttachedFile = { uri: string; name: string; sizeLabel: string };

/** The app's own copy of a file, named as the JPEG that it is to become; nothing when the pick is cancelled or fails. */
export async function pickFile(): Promise<AttachedFile | undefined> {
  const file = await pickDocument().catch(() => undefined);
  if (!file) return undefined;
  const { uri, name, size } = file;
  return { uri, name: name.replace(/\.\w+$/, '.jpg'), sizeLabel: calculateFileSize(size) };
}
