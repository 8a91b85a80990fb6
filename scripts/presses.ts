// How long a customer waits after a press: from the finger's leaving to the frame that shows what was asked for.
import type { Page } from '@playwright/test';

/** Each tab, with words of its content. */
const tabs = {
  Pagamentos: 'Contas em aberto',
  Produtos: 'Meus\nProdutos',
  Suporte: 'Dicas e mais conteúdos',
  Mais: 'Ana Souza Lima',
  Início: 'Zelto, Ana!',
};

/** The first press of each main flow: its tab, a text on the control, and words of what it opens. */
const flows: Record<string, [tab: keyof typeof tabs, text: string | RegExp, content: string]> = {
  'a bill': ['Pagamentos', 'Detalhes', 'Detalhes da conta'],
  'payment method': ['Pagamentos', 'Alterar meio de pagamento', 'Como você quer pagar ?'],
  'a product': ['Produtos', /^Zelto Fibra \d+ Mega/, 'Detalhes de contratação'],
  'change of plan': ['Produtos', /^aumentar$/i, 'SEU PLANO ATUAL'],
  diagnosis: ['Suporte', /^Internet\slenta$/, '00:'],
  'home network': ['Suporte', 'Configure suas redes', 'O que você quer fazer?'],
  requests: ['Mais', 'Histórico de solicitações', 'Você ainda não possui'],
  profile: ['Mais', 'Meu Perfil', 'Perfil e ajustes'],
  help: ['Mais', 'Precisa de ajuda?', 'Conte com a gente!'],
  identity: ['Mais', 'Confirmação de identidade', 'Tenha em mãos'],
  'change of address': ['Início', 'Mudar o endereço', 'Evite ficar sem sinal'],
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

/** In the page: milliseconds from the next press to the frame that shows the words. */
async function timeToContent(words: string) {
  const isShown = () => {
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { data, parentElement: holder } = texts.currentNode as Text;
      if (
        data.includes(words) &&
        holder?.checkVisibility() &&
        !holder.closest('[aria-hidden=true]')
      )
        return true;
    }
    return false;
  };
  const frame = () => new Promise(requestAnimationFrame);
  const press = await new Promise<Event>((resolve) =>
    addEventListener('pointerup', resolve, { capture: true, once: true }),
  );
  do await frame();
  while (!isShown());
  await frame();
  return Math.round(performance.now() - press.timeStamp);
}

/** Times of one round through all presses, in milliseconds, by name. The customer is on the home. */
export async function pressEverything(page: Page) {
  const tab = (name: string) => page.getByRole('tab', { name });
  const times: Record<string, number> = {};

  async function press(name: string, control: ReturnType<typeof tab>, content: string) {
    await control.hover();
    await rest(page);
    const time = page.evaluate(timeToContent, content);
    await page.mouse.down();
    await page.waitForTimeout(80); // as long as a finger stays
    await page.mouse.up();
    times[name] = await time;
    await rest(page);
  }

  await page.waitForTimeout(1500);
  for (const [name, content] of Object.entries(tabs))
    await press(`tab ${name}`, tab(name), content);
  for (const [name, [start, text, content]] of Object.entries(flows)) {
    await tab(start).click();
    const control = page.getByText(text).and(page.locator(':not([aria-hidden=true] *)'));
    await press(name, control.first(), content);
    await page.evaluate("container.reset({ routes: [{ name: 'AppStack' }] })");
  }
  return times;
}
