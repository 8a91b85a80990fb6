import { openApp } from '@/test/openApp';
import { findFaultyResults } from '@/test/resultVisits';

import { config } from './planResults';

test('every result can be read and left, with nothing but its type', async () => {
  await openApp();
  const path = ['UpDownSellingStack', 'UpDownSellingFeedback'];
  const visits = [...Object.keys(config), 'constructor'].map((type) => ({
    path,
    params: { type },
  }));
  expect(await findFaultyResults(visits)).toEqual({});
});
