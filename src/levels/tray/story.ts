/** What is missing on the tray? And then Mom is there, and the day is over. */
import type { Story } from '../../library/level.ts';

export const story: Story = {
  setUp(g, again) {
    // whom lunch has left waiting
    if (!again) g.kidsHintCalled = false;
  },
  tick: ['end', 'setUp', 'pops', 'patience'],
  end: { who: 'wynna1', after: 80 },
  picks: {},
  drops: {},
  after: {},
};
