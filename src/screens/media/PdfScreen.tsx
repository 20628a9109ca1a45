import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { Spinner } from '@/components/buttons/Spinner';
import { RetryView } from '@/components/containers/RetryView';
import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';
import { useOpenUrl } from '@/data/links/useOpenUrl';
import { PdfView } from '@/device/pdf/PdfView';
import { t } from '@/i18n/translate';
import { downloadFileFromUrl } from '@/richText/view/downloadFileFromUrl';
import type { ModalScreenProps } from '@/routes/routes';
import { asText } from '@/utils/asText';

const MAX_TITLE = 16;

const shorten = (name: string) =>
  name.length > MAX_TITLE ? `${name.slice(0, MAX_TITLE)}...` : name;

export function PdfScreen({ route, navigation }: ModalScreenProps<'ModalPdfScreen'>) {
  const { pdfSource } = route.params;
  const filename = asText(route.params.filename);
  const uri = pdfSource?.uri;
  const { background, labels } = useTheme();
  const { openUrl } = useOpenUrl();
  const [attempt, setAttempt] = useState(0);

  const showHeader = useEffectEvent(() =>
    navigation.setOptions({
      title: shorten(filename),
      headerLeft: () => (
        <HeaderButton
          label={t('modal.share')}
          onPress={() => uri && void downloadFileFromUrl(uri, filename, 'application/pdf')}
        />
      ),
      headerRight: () => <HeaderButton label={t('modal.done')} onPress={navigation.goBack} />,
    }),
  );
  useEffect(() => showHeader(), [filename, uri]);

  return (
    <View style={{ flex: 1, backgroundColor: background.secondary }}>
      {uri && (
        <PdfView
          key={`${uri} ${attempt}`}
          uri={uri}
          isFresh={attempt > 0}
          backgroundColor={background.secondary}
          waiting={<Spinner color={labels.primary} />}
          failure={<RetryView onRetry={() => setAttempt(attempt + 1)} />}
          onPressLink={openUrl}
        />
      )}
    </View>
  );
}

const HeaderButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable accessibilityLabel={label} hitSlop={12} onPress={onPress}>
    <Display type="subhead-semibold" textAlign="left">
      {label}
    </Display>
  </Pressable>
);
