/*
 * Turns one block of a custom page into the component that draws it. The block's type picks the
 * component and with it the shape of the props that are handed on. Only CustomHtml is told the
 * height of the container as well.
 */
import type { BlockDescriptor } from '@/data/customPages/records';

import { PrimaryCta, SecondaryCta } from './blocks/Cta';
import { FeatureCard } from './blocks/FeatureCard';
import { ImageBlock } from './blocks/ImageBlock';
import { SectionBlock } from './blocks/SectionBlock';
import { Embed } from './embeds/Embed';
import { CustomHtml } from './html/CustomHtml';

type ComponentFactoryProps = { component?: BlockDescriptor; containerHeight: number };

export function ComponentFactory({ component, containerHeight }: ComponentFactoryProps) {
  switch (component?.type) {
    case 'Embed':
      return <Embed {...component.props} />;
    case 'CustomHtml':
      return <CustomHtml {...component.props} containerHeight={containerHeight} />;
    case 'FeatureCard':
      return <FeatureCard {...component.props} />;
    case 'ImageBlock':
      return <ImageBlock {...component.props} />;
    case 'SectionBlock':
      return <SectionBlock {...component.props} />;
    case 'PrimaryCta':
      return <PrimaryCta {...component.props} />;
    case 'SecondaryCta':
      return <SecondaryCta {...component.props} />;
    // A missing block and a type without a case both end here and draw nothing, so the blocks
    // around them still show.
    default:
      return null;
  }
}
