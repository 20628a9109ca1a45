/*
 * Fills the shared not-found view with the translated texts for a post.
 */
import { NotFoundView } from '@/components/containers/NotFoundView';
import { t } from '@/i18n/translate';

export const PostNotFound = () => (
  <NotFoundView title={t('post.postNotFound')} description={t('post.postNotFoundDescription')} />
);
