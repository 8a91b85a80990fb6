import type { Locator, Page } from '@playwright/test';

import { askForHouse, chooseVisit, promiseAdult } from '../address-change/moving.ts';
import { type Company, expect, press, test } from '../app.ts';
import { openSupport, see, walk } from '../diagnostics/support.ts';
import { openProducts, pressInSheet, tile } from '../products/steps.ts';

/**
 * Presses where the control is now, whatever will have come there by then. The presses carry their own
 * time: a busy machine may play them later, but the finger was no slower. (A clock that a journey has
 * installed replaces that time.)
 */
async function pressQuickly(control: Locator, times: number, gap: number) {
  const page = control.page();
  const finger = await page.context().newCDPSession(page);
  await control.click({ trial: true }); // nothing lies over it any more
  const { x, y, width, height } = (await control.boundingBox())!;
  const place = { x: x + width / 2, y: y + height / 2, button: 'left', clickCount: 1 } as const;
  const begin = Date.now();
  for (let pressed = 0; pressed < times; pressed += 1) {
    if (pressed > 0) await page.waitForTimeout(gap);
    const timestamp = (begin + pressed * gap) / 1000;
    await finger.send('Input.dispatchMouseEvent', { ...place, type: 'mousePressed', timestamp });
    await finger.send('Input.dispatchMouseEvent', { ...place, type: 'mouseReleased', timestamp });
  }
}

async function openShowcase(page: Page, company: Company, customer: 'nina' | 'joao') {
  await openProducts(page, company, { customer });
  await tile(page, 'Eu quero').click();
}

type Place = {
  reach: (page: Page, company: Company) => Promise<unknown>;
  control: string;
  /** Milliseconds after which the other control is there. */
  gap: number;
  /** What the press leads to, where another control lies in the same place. */
  shown: string | RegExp;
  /** The request of that other control. */
  unsent: string;
};

const places: Record<string, Place> = {
  'on a new screen': {
    async reach(page, company) {
      await openShowcase(page, company, 'nina');
      await page.getByRole('checkbox', { name: 'Lidora Max' }).click();
    },
    control: 'Confirmar',
    gap: 150,
    shown: 'Confira o valor',
    unsent: '/purchase',
  },
  'in the new content of a screen': {
    async reach(page, company) {
      await page.setViewportSize({ width: 360, height: 640 });
      await openProducts(page, company, { customer: 'carla' });
      await page.getByRole('tab', { name: 'Mais' }).click();
      await walk(page, 'Precisa de ajuda?', 'Cancelamento');
    },
    control: 'Continuar cancelamento',
    gap: 150,
    shown: 'Selecione qual produto deseja cancelar',
    unsent: '/domDateInfo',
  },
  'on the screen to which a sheet leads': {
    async reach(page, company) {
      await company.happen('optimisationCuresTheLine');
      await openSupport(page, company, 2);
      await walk(page, 'Internet lenta', 'Verificar rede', 'Melhorar sinal');
    },
    control: 'Ainda não',
    gap: 300,
    shown: /Atenção ao\spróximo passo!/,
    unsent: '/modemreboot',
  },
  'on the screen below a sheet': {
    async reach(page, company) {
      await company.reset({});
      await askForHouse(page, '120');
      await press(page, 'Continuar');
      await promiseAdult(page);
      await chooseVisit(page);
      await page.clock.fastForward('10:00'); // the offer expires
    },
    control: 'Confirmar visita',
    gap: 210,
    shown: 'Escolha a data',
    unsent: '/scheduleTimeSlot',
  },
};

for (const [where, { reach, control, gap, shown, unsent }] of Object.entries(places))
  test(`the second half of a double press does nothing ${where}`, async ({ page, company }) => {
    await reach(page, company);
    await pressQuickly(page.getByRole('button', { name: control }).last(), 2, gap);
    await page.waitForTimeout(1000);
    await see(page, shown);
    expect(await company.requests(unsent)).toEqual([]);
  });

test('the back arrow pressed twice leaves two screens', async ({ page, company }) => {
  await openShowcase(page, company, 'nina');
  await page.getByRole('checkbox', { name: 'Lidora Max' }).click();
  await press(page, 'Confirmar');
  await see(page, 'Confira o valor');
  await pressQuickly(page.getByTestId('arrow-back').last(), 2, 150);
  await expect(tile(page, 'Eu quero')).toBeVisible();
});

test('presses of the same control are as quick as the finger', async ({ page, company }) => {
  await openShowcase(page, company, 'joao');
  await page.getByRole('checkbox', { name: 'Telemedicina' }).click();
  await pressQuickly(page.getByRole('button', { name: 'Aumentar a quantidade' }), 3, 50);
  await expect(page.getByTestId('quantity')).toHaveText('4', { timeout: 100 });
  await pressInSheet(page, 'Fechar');
  await press(page, 'Voltar');

  await page.getByRole('tab', { name: 'Suporte' }).click();
  await press(page, 'Como melhorar o seu Wi-Fi');
  await press(page, 'Próxima');
  await see(page, /^Dica 2 de/);
  await pressQuickly(page.getByRole('button', { name: 'Próxima' }), 3, 50);
  await expect(page.getByText(/^Dica 5 de/)).toBeVisible({ timeout: 100 });
});
