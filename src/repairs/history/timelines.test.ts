/*
 * Runs the timeline functions on short histories. Two tables pair a last status with the title,
 * description and circle it must give, and for repairs also with the option for the visit. The
 * other cases fix which histories must throw, and how the two kinds differ over a visit without an
 * end.
 */
import { addressChangeTimelineOf, repairTimelineOf, visitOptionOf } from './timelines';

/**
 * A complete step; `more` comes last, so a case can replace a field or blank it with undefined.
 * The dates name no zone and are read as local time, so 22:30 is expected back as 22:30.
 */
const entry = (repairStatus: string, more = {}) => ({
  repairStatus,
  protocol: '123',
  statusChangedDate: '2024-03-05 22:30:00',
  initialScheduleDate: '2024-03-08 21:00:00',
  endScheduleDate: '2024-03-08 23:00:00',
  ...more,
});

test.each([
  ['Abertura da solicitação', /solicitado\.\nProtocolo: 123$/, 'bordered', undefined],
  ['Agendamento confirmado', /08\/03\/2024, de 21:00 às 23:00$/, 'bordered', 'reagendamento'],
  ['Reagendamento confirmado', /08\/03\/2024, de 21:00 às 23:00$/, 'bordered', 'reagendamento'],
  ['Em andamento', /em até 48 horas$/, 'bordered', 'agendamento'],
  ['Agendamento desmarcado', /^$/, 'bordered', 'agendamento'],
  ['Concluído', /^$/, 'filled', undefined],
])('a repair that ends in "%s"', (title, description, circleStyle, option) => {
  // "Em andamento" is filled here because another step follows it. In the table's own row for that
  // status it is also the last step, and there it is bordered.
  expect(repairTimelineOf([entry('Em andamento'), entry(title)])).toMatchObject([
    { circleStyle: 'filled' },
    {
      movementDate: '05/03/2024 às 22:30',
      title,
      description: expect.stringMatching(description),
      circleStyle,
    },
  ]);
  expect(visitOptionOf(title)).toBe(option);
});

// The "constructor" row stands for a code that is not known. Every plain object inherits that
// name, so a lookup in an object would find something, whereas the `switch` falls to its default:
// no title and an empty description.
test.each([
  ['draft', 'Abertura de solicitação', /^Você pediu/, 'bordered'],
  ['in_progress', 'Solicitação confirmada', /08\/03\/2024, entre 21:00 e 23:00\.$/, 'bordered'],
  ['pending_client', 'Pendência Cliente', /^Você já pode/, 'bordered'],
  ['tech_pending', 'Pendência Técnica', /^Entraremos/, 'bordered'],
  ['finished', 'Solicitação concluída', /^$/, 'filled'],
  ['canceled', 'Solicitação cancelada', /^$/, 'filled'],
  ['constructor', undefined, /^$/, 'bordered'],
])('a change of address that ends in "%s"', (code, title, description, circleStyle) => {
  expect(addressChangeTimelineOf([entry(code)])).toMatchObject([
    { title, description: expect.stringMatching(description), circleStyle },
  ]);
});

test.each([
  ['no list', undefined],
  ['an empty list', []],
  ['a step without a date', [entry('Concluído', { statusChangedDate: undefined })]],
  ['a date in another form', [entry('Concluído', { statusChangedDate: '05/03/2024' })]],
  ['a date that there is not', [entry('Concluído', { statusChangedDate: '2024-13-45 10:00:00' })]],
  [
    'a visit without its start',
    [entry('Agendamento confirmado', { initialScheduleDate: undefined })],
  ],
])('there is no timeline for %s', (_, history) => {
  // The first two rows fail on the check for an empty history. The others end in an invalid Date,
  // whose `toISOString` throws "Invalid time value": "05/03/2024" misses the pattern, while
  // "2024-13-45" matches it but has no month 13.
  expect(() => repairTimelineOf(history)).toThrow(/empty|Invalid time/);
});

test('without the end of its visit a repair tells the day, and a change of address has no timeline', () => {
  const endless = (status: string) => [entry(status, { endScheduleDate: undefined })];
  // The start stands in for the missing end, so nothing throws, and the text is then cut before ",
  // de ".
  expect(repairTimelineOf(endless('Agendamento confirmado'))[0]?.description).toBe(
    'Nosso técnico fará a visita prevista para 08/03/2024',
  );
  // Here `visit()` falls back to the entry's own missing end, and reading that throws.
  expect(() => addressChangeTimelineOf(endless('in_progress'))).toThrow(/Invalid time/);
});
