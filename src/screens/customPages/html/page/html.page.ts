/** Runs in pages with HTML of administrators, before anything of their own. */
export { fitBlock } from './fitBlock';
export { fitInline } from './fitInline';
export { fitSheet, fitWholeDocument } from './fitSheet';
export { setLook, setMember } from './setLook';
