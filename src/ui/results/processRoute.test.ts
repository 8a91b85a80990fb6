import { processRoute } from './processRoute';

const table = { DONE: { title: 'row', subtitle: 'row', image: 'row' } };

test('the screen wins over the row, the row over the parameters; the type is used up', () => {
  const params = { type: 'DONE', title: 'caller', context: 'fixora' };
  expect(processRoute({ params }, table, { subtitle: 'screen' })).toEqual({
    config: { title: 'row', subtitle: 'screen', image: 'row' },
    _route: { params: { title: 'row', subtitle: 'screen', image: 'row', context: 'fixora' } },
  });
  expect(params).toEqual({ type: 'DONE', title: 'caller', context: 'fixora' });
});

test.each([undefined, { type: 'UNKNOWN' }, { type: 'toString' }])(
  'without a row for %o the screen alone counts',
  (params) => {
    const { config, _route } = processRoute({ params }, table, { title: 'screen' });
    expect([config, _route.params]).toEqual([{ title: 'screen' }, { title: 'screen' }]);
  },
);
