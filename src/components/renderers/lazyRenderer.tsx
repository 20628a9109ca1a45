import { type ComponentType, lazy, Suspense } from 'react';

import { loadPart } from '@/utils/loadPart';

import type { TagProps } from './tagProps';

/** A renderer whose code, a player or a web view, is loaded when the first body needs it. */
export const lazyRenderer = (load: () => Promise<ComponentType<TagProps>>) => {
  const Renderer = lazy(async () => ({ default: await loadPart(load) }));
  return ({ tnode }: TagProps) => (
    <Suspense>
      <Renderer tnode={tnode} />
    </Suspense>
  );
};
