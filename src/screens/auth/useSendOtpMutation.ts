/*
 * Posts the address as JSON and hands out the mutation's promise, so the caller itself deals with
 * both the answer and a failure.
 */
import { fetchRequest } from '@/api/fetchRequest';
import { useMutation } from '@/api/query/useMutation';
import { getSendOtpCodeUrlWithEmail } from '@/api/urls/session';

/**
 * A missing success has to be treated like false.
 */
type SendOtpAnswer = { success?: boolean };

/** Asks the platform to e-mail a one-time code. */
export function useSendOtpMutation() {
  const { mutateAsync, isLoading } = useMutation(({ email }: { email: string }) =>
    fetchRequest<SendOtpAnswer>(getSendOtpCodeUrlWithEmail(), {
      method: 'POST',
      body: JSON.stringify({ email }),
    }),
  );
  return { sendOtpToken: mutateAsync, isLoading };
}
