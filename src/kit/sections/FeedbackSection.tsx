/*
 * Lets a toast and two alerts be tried by hand. The buttons of the first alert write the answer
 * into state, and the text under the buttons shows it.
 */
import { useState } from 'react';

import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Display } from '@/components/typography/Display';
import { showAlert } from '@/device/alert/alert';
import { showToast } from '@/device/toast/showToast';

import { Sample } from '../Sample';

export function Section() {
  const [answer, setAnswer] = useState('No answer yet');

  const ask = () => {
    showAlert('Leave this space?', 'Its posts disappear from your home feed.', [
      { text: 'Cancel', style: 'cancel', onPress: () => setAnswer('Cancelled') },
      { text: 'Leave', style: 'destructive', onPress: () => setAnswer('Left') },
    ]);
    // Asked for in the same press, before the first alert has an answer. It passes no buttons, so
    // it leaves the shown answer alone.
    showAlert('A second alert', 'It waits for the first one.');
  };

  return (
    <Sample name="Toast, alerts">
      <RoundedButton title="Show a toast" onPress={() => showToast('Link copied to clipboard')} />
      <RoundedButton title="Ask a question" onPress={ask} />
      <Display>{answer}</Display>
    </Sample>
  );
}
