import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { deleteCopy } from '@/core/platform/files';

import { type PhotoType, useConfirmIdentity } from '../ConfirmIdentity';
import { type AttachedFile, pickFile } from './pickedFiles';

const PROGRESS_STEP = 40;

/** The file for one side of the document. Its copy is deleted with the box, unless it has been handed on. */
export function useAttachment(side: PhotoType) {
  const navigation = useNavigation();
  const { photos, setPhoto } = useConfirmIdentity();
  const [file, setFile] = useState<AttachedFile>();
  const [progress, setProgress] = useState(0);
  const isLoading = file !== undefined && progress < 100;

  useEffect(() => {
    if (!isLoading) return;
    const advance = () => setProgress((percent) => Math.min(percent + 1, 100));
    const timer = setInterval(advance, PROGRESS_STEP);
    return () => clearInterval(timer);
  }, [isLoading]);

  const release = useEffectEvent((uri: string) => {
    if (uri !== photos[side]) deleteCopy(uri);
  });
  useEffect(() => {
    if (file) return () => release(file.uri);
  }, [file]);

  return {
    file,
    progress,
    isLoaded: file !== undefined && !isLoading,
    selectDocument: async () => {
      const picked = await pickFile();
      if (!picked) return;
      if (!navigation.isFocused()) return deleteCopy(picked.uri);
      setFile(picked);
      setProgress(0);
    },
    resetSelection: () => {
      if (file?.uri === photos[side]) setPhoto(side, '');
      setFile(undefined);
    },
    /** An empty box leaves no photo of an earlier attempt in its place. */
    handOn: () => setPhoto(side, file?.uri ?? ''),
  };
}
