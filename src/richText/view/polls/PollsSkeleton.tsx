import styled from 'styled-components/native';

import { Skeleton } from '@/components/skeleton/Skeleton';

export const Wrapper = styled.View`
  width: 100%;
  margin-top: 16px;
  padding: 16px;
  gap: 16px;
  border: 1px solid ${({ theme }) => theme.border.primary};
  border-radius: 8px;
`;

const OPTION_ROWS = ['first', 'second', 'third'];

export function PollsSkeleton() {
  return (
    <Wrapper testID="polls-skeleton">
      <Skeleton.Row width="50%" height={24} shouldAddMargin={false} />
      {OPTION_ROWS.map((row) => (
        <Skeleton.Row
          key={row}
          width="100%"
          height={54}
          borderRadius={12}
          shouldAddMargin={false}
        />
      ))}
    </Wrapper>
  );
}
