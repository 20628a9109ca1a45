export type Drag = {
  /** Called while something is dragged: the end of the drag is no tap on what lies there. */
  ignoreClickOfDrag: () => void;
};
