import { type ComponentType, lazy, Suspense } from 'react';

import { loadPart } from '@/utils/loadPart';

/** A screen whose module is loaded when it is opened for the first time. */
export function lazyScreen<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
) {
  const Screen = lazy(async () => ({
    default: (await loadPart(load))[name] as ComponentType<object>,
  }));
  return function LazyScreen(props: Props) {
    return (
      <Suspense fallback={null}>
        <Screen {...props} />
      </Suspense>
    );
  };
}
