type MaybeDate = Date | null | undefined;

/** A missing date is older than any other. */
export const dateToTimeInMilliSeconds = (date: MaybeDate) => date?.getTime() ?? -1;

export const dateDifferenceInMilliSeconds = (date1: MaybeDate, date2: MaybeDate) =>
  dateToTimeInMilliSeconds(date1) - dateToTimeInMilliSeconds(date2);

export const date1GreaterThanDate2 = (date1: MaybeDate, date2: MaybeDate) =>
  dateDifferenceInMilliSeconds(date1, date2) > 0;
