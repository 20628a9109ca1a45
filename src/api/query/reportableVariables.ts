/** Ids and kinds; the ids of devices and of signed uploads are secrets of their own. */
const SAFE_TEXT_FIELD = /(^|_)(id|uuid|type)$|[a-z](Id|Uuid|UUID|Type)$/;
const SECRET_FIELD = /device|signed|token|session/i;

/**
 * A mutation's input as a crash report may see it: numbers, switches and ids. Everything else may
 * hold what a member typed, an address or a credential, and is left out.
 */
export function getReportableVariables(variables: unknown): unknown {
  if (Array.isArray(variables)) return variables.map(getReportableVariables);
  if (typeof variables === 'object' && variables !== null) {
    return Object.fromEntries(
      Object.entries(variables)
        .filter(([field]) => !SECRET_FIELD.test(field))
        .map(([field, value]) => [
          field,
          typeof value === 'string' && SAFE_TEXT_FIELD.test(field)
            ? value
            : getReportableVariables(value),
        ]),
    );
  }
  return typeof variables === 'number' || typeof variables === 'boolean' ? variables : undefined;
}
