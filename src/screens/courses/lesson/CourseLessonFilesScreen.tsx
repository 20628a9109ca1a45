import { View } from 'react-native';

import { List } from '@/components/lists/List';
import { useGetCourseLessonFiles } from '@/data/courses/queries';
import type { LessonFile } from '@/data/courses/records';
import { FileItem } from '@/richText/view/FileItem';
import { useOpenFile } from '@/richText/view/useOpenFile';
import { asText } from '@/utils/asText';

import { CourseSkeleton } from '../CourseSkeleton';

type FilesTabProps = { courseId: number | string; lessonId: number | string };

/** The files that belong to a lesson. */
export function CourseLessonFilesScreen(lesson: FilesTabProps) {
  const { files, isLoading, ...list } = useGetCourseLessonFiles(lesson);
  const openFile = useOpenFile();
  if (isLoading) return <CourseSkeleton />;

  const open = ({ url, filename, content_type }: LessonFile) =>
    openFile({ url, filename: asText(filename), contentType: content_type ?? undefined });

  return (
    <List
      data={files}
      renderItem={({ item }) => (
        <FileItem
          byteSize={item.byte_size}
          contentType={item.content_type ?? ''}
          filename={item.filename}
          onPress={() => open(item)}
        />
      )}
      ItemSeparatorComponent={Gap}
      query={list}
      contentContainerStyle={{ padding: 20 }}
    />
  );
}

const Gap = () => <View style={{ height: 12 }} />;
