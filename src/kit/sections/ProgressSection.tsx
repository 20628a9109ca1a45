/*
 * Shows progress bars and the spinner of endless lists; the first two bars share one value that a
 * button moves on.
 */
import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { InfiniteScrollSpinner } from '@/components/progress/InfiniteScrollSpinner';
import { ProgressBar } from '@/components/progress/ProgressBar';

import { Sample } from '../Sample';

export function Section() {
  // Pressing adds 20 and wraps at 120, not at 100, so that the full bar is shown too: 40, 60, 80,
  // 100, then 120 % 120 = 0.
  const [progress, setProgress] = useState(40);
  return (
    <>
      <Sample name="ProgressBar">
        <ProgressBar itemId="sample" progress={progress} />
        <ProgressBar
          itemId="sample"
          progress={progress}
          progressText="4 / 10"
          height={12}
          color="green"
        />
        <ProgressBar itemId="sample" progress={0} />
        <ProgressBar itemId="sample" progress={100} />
        <Button title="Move on" onPress={() => setProgress((progress + 20) % 120)} />
      </Sample>
      <Sample name="InfiniteScrollSpinner">
        <InfiniteScrollSpinner />
      </Sample>
    </>
  );
}
