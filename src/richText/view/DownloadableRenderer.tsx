import { useNavigation } from '@react-navigation/native';

import { useTheme } from '@/components/theme/useTheme';
import { Display } from '@/components/typography/Display';

import { downloadFileFromUrl } from './downloadFileFromUrl';
import { readAttribute, type TagProps } from './tagProps';

type FileNameProps = TagProps<'file'> & { space: { marginTop: number; marginBottom?: number } };

function FileName({ tnode, space }: FileNameProps) {
  const src = readAttribute(tnode.attributes.src);
  const name = readAttribute(tnode.attributes.name);
  const { background } = useTheme();
  const navigation = useNavigation();

  const open = () => {
    if (name.endsWith('.pdf')) {
      const params = { filename: name, pdfSource: { uri: src } };
      navigation.navigate('ModalNavigator', { screen: 'ModalPdfScreen', params });
    } else {
      void downloadFileFromUrl(src, name);
    }
  };
  return (
    <Display
      accessibilityRole="link"
      color={background.brand}
      fontWeight="500"
      textAlign="left"
      textDecoration="underline"
      style={space}
      onPress={open}
    >
      {name}
    </Display>
  );
}

/** A file of a legacy post, as its name. */
export const DownloadableRenderer = (props: TagProps<'file'>) => (
  <FileName {...props} space={{ marginTop: 16 }} />
);

export const MessageDownloadableRenderer = (props: TagProps<'file'>) => (
  <FileName {...props} space={{ marginTop: 4, marginBottom: 4 }} />
);
