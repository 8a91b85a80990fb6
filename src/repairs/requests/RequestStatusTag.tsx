/*
 * Shows a request's status as a coloured tag, or nothing when the status is missing or empty.
 */
import { Tag } from '@/ui/atoms/Tag';

function requestStatus(status: string) {
  if (status === 'Aberto') return { text: status, color: 'rgba(216, 36, 130, 0.3)' };
  if (status === 'Concluído') return { text: status, color: 'rgba(0, 171, 15, 0.3)' };
  // Any other text, even an unknown status, is shown as under way instead of under its own name.
  return { text: 'Em andamento', color: 'rgba(255, 142, 44, 0.3)' };
}

export const RequestStatusTag = ({ status, testID }: { status?: string; testID?: string }) =>
  status ? <Tag containerID="ListTag" testID={testID} {...requestStatus(status)} /> : null;
