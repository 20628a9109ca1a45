import { fetchRequest } from '@/api/fetchRequest';
import type { PagedResponse } from '@/api/query/paging';

/** What the platform answers to the member who is signed in. */
export const get = <T>(url: string) => fetchRequest<T>(url, {}, true);
export const getList = async <T>(url: string) => (await get<PagedResponse<T>>(url)).records;
