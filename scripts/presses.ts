// How long the app takes to answer a press: from the finger to the next frame, as the browser times it.
import type { Page } from '@playwright/test';

const tabs = ['Pagamentos', 'Produtos', 'Suporte', 'Mais', 'Início'];

/** The first press of each main flow: its tab, and a text on the control. */
const flows: Record<string, [tab: string, text: string | RegExp]> = {
  'a bill': ['Pagamentos', 'Detalhes'],
  'payment method': ['Pagamentos', 'Alterar meio de pagamento'],
  'a product': ['Produtos', /^Zelto Fibra \d+ Mega/],
  'change of plan': ['Produtos', /^aumentar$/i],
  diagnosis: ['Suporte', /^Internet\slenta$/],
  'home network': ['Suporte', 'Configure suas redes'],
  requests: ['Mais', 'Histórico de solicitações'],
  profile: ['Mais', 'Meu Perfil'],
  help: ['Mais', 'Precisa de ajuda?'],
  identity: ['Mais', 'Confirmação de identidade'],
  'change of address': ['Início', 'Mudar o endereço'],
};

/** Until the page has had nothing to do for a while, as it has when a person reads it. */
const rest = (page: Page) =>
  page.evaluate(async () => {
    for (let quiet = 0; quiet < 6;) {
      const start = performance.now();
      await new Promise((resolve) => setTimeout(resolve, 50));
      quiet = performance.now() - start < 60 ? quiet + 1 : 0;
    }
  });

/** Times of one round through all presses, in milliseconds, by name. The customer is on the home. */
export async function pressEverything(page: Page) {
  const tab = (name: string) => page.getByRole('tab', { name });
  const times: Record<string, number> = {};
  await page.evaluate(() => {
    const slow: number[] = [];
    Object.assign(window, { slow });
    // Quicker answers than these 16 ms the browser does not report.
    new PerformanceObserver((list) => {
      for (const entry of list.getEntries() as PerformanceEventTiming[])
        if (entry.interactionId > 0) slow.push(entry.duration);
    }).observe({ type: 'event', durationThreshold: 16 } as PerformanceObserverInit);
  });

  async function press(name: string, control: ReturnType<typeof tab>) {
    await control.hover();
    await rest(page);
    await page.evaluate('slow.length = 0');
    await page.mouse.down();
    await page.waitForTimeout(80); // as long as a finger stays
    await page.mouse.up();
    await rest(page);
    times[name] = await page.evaluate<number>('Math.max(16, ...slow)');
  }

  await page.waitForTimeout(1500);
  for (const name of tabs) await press(`tab ${name}`, tab(name));
  for (const [name, [start, text]] of Object.entries(flows)) {
    await tab(start).click();
    const control = page.getByText(text).and(page.locator(':not([aria-hidden=true] *)'));
    await press(name, control.first());
    await page.evaluate("container.reset({ routes: [{ name: 'AppStack' }] })");
  }
  return times;
}
