import { QueryClientProvider, type QueryClient } from '@tanstack/react-query';
import type { ReactNode } from 'react';

type Props = { client: QueryClient; children: ReactNode };

export function QueryClientProviderWrapper({ client, children }: Props) {
  return <QueryClientProvider client={client}>{children}</QueryClientProvider>;
}
