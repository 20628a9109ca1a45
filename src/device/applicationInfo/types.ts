export type ApplicationInfo = {
  /** Lower-cased, so that it compares with the known ids. */
  applicationId: string;
  versionName: string | null;
  versionCode: string | null;
};
