import { address } from './address';
import { BothThemes } from './BothThemes';
import { Sections } from './Sections';

/** All components in both themes, or what the address asks for. */
export function KitPage() {
  return address.section || address.theme || address.post ? <Sections /> : <BothThemes />;
}
