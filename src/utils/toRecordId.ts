/** Links bring ids as text. As a number one names the same cached record as the record's own id. */
export const toRecordId = (id: number | string) => (/^\d+$/.test(String(id)) ? Number(id) : id);
