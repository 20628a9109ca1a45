import { Headline } from '@/components/typography/Headline';
import { t } from '@/i18n/translate';

export const NewChatTitle = () => <Headline type="semibold">{t('newMessage.title')}</Headline>;
