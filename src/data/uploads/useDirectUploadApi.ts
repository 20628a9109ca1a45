import { fetchRequest } from '@/api/fetchRequest';
import { useMutation } from '@/api/query/useMutation';
import { getDirectUploadUrl } from '@/api/urls/services';

import type { DirectUploadRequest, DirectUploadResponse } from './records';

/** Announces a file to the platform, which answers where its bytes go. */
export function useDirectUploadApi() {
  const { mutateAsync: directUploadFile, isLoading } = useMutation(
    ({ file }: { file: DirectUploadRequest }) =>
      fetchRequest<DirectUploadResponse>(
        getDirectUploadUrl(),
        { method: 'POST', body: JSON.stringify({ blob: file }) },
        true,
      ),
  );
  return { directUploadFile, isLoading };
}
