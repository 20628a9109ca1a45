export function countPercentage(part?: number | null, total?: number | null): number {
  return part && total ? (part / total) * 100 : 0;
}

/** Begins with a blank, since it always follows another text. */
export function convertPercentageString(value: number): string {
  return ` ${Math.round(value)}%`;
}
