/*
 * Opens the sheet through its handle, closes it with its button and checks the two analytics
 * events that follow, the view and the click. Both reasons run for a company customer.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { bySegment } from '@/core/analytics/tagTable';
import { analytics } from '@/core/platform/telemetry';
import * as authentication from '@/core/session/Authentication';
import { renderScreen, wait } from '@/test/renderScreen';

import type { SheetRef } from '../sheets/Sheet';
import { ChatNotices } from './ChatNotices';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['OFFICE_HOURS', 'fora_de_horario'],
  ['AGENT', 'algo_deu_errado'],
])('that nobody can chat because of %s is reported, and what follows', async (type, reason) => {
  // For a company `bySegment` turns `app_ptv_pagamentos` into `app_ptv_pme_pagamentos`, and the
  // category gets its `pme` in the same way.
  const userInfo = { isCompany: true };
  jest.spyOn(authentication, 'useAuthentication').mockReturnValue({ userInfo } as never);
  const logEvent = jest.spyOn(analytics, 'logEvent').mockReset();
  const refRBSheet = createRef<SheetRef>();
  const chat = { notAvailabilityType: type, loading: false } as never;
  await renderScreen(
    <ChatNotices {...{ chat, refRBSheet }} event={bySegment('app_ptv_pagamentos')} />,
  );
  await act(async () => refRBSheet.current?.open());
  await fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  await wait(300);
  const category = `app_ptv_pme_chat_${reason}`;
  // The whole list of calls is compared, so a report sent twice fails the test too.
  expect(logEvent.mock.calls).toEqual([
    ['app_ptv_pme_pagamentos', { category, action: `modal_${reason}`, label: 'visualizou' }],
    ['app_ptv_pme_pagamentos', { category, action: 'btn_sair', label: 'clicou' }],
  ]);
});
