import { LargeHeader } from './LargeHeader';
import { SmallHeader } from './SmallHeader';

/** The two headers of a `ListWithHeaders`. */
export const Header = { Small: SmallHeader, Large: LargeHeader };
