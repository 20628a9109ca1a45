import type { ComponentType, ReactNode } from 'react';

import { usePart } from './loadPart';

/**
 * A component, such as a screen or a player, whose module is loaded when it is first drawn.
 */
export function lazyPart<Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
) {
  return function LazyPart(props: Props & { whileLoading?: ReactNode }) {
    const Part: ComponentType<Props> | undefined = usePart(load)?.[name];
    return Part ? <Part {...props} /> : props.whileLoading;
  };
}
