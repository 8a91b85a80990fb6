/*
 * Changes a customer with an unpaid bill from card to billet, and checks that the result screen
 * mentions the bill and leads to it.
 */
import { barriers } from '../accessibility.ts';
import { expect, openPayments, test } from '../app.ts';

test('a change of payment mean reminds of the bill that is still open', async ({
  page,
  company,
}) => {
  await company.reset({
    customer: 'lucas',
    switches: { enable_change_payment_method_new_flow_F24146: true },
  });
  await openPayments(page);
  await page.getByText('Alterar meio de pagamento').click();
  await page.getByText('Boleto', { exact: true }).click();
  await page.getByText('Confirmar alteração').click();

  await expect(page.getByText('Pedido concluído')).toBeVisible();
  await expect(page.getByText('Você ainda tem contas em aberto')).toBeVisible();
  expect(await barriers(page)).toEqual([]);
  await page.getByText('Gerar boleto').click();
  // Being in the document is not enough here: the button has to bring the open bills into view.
  await expect(page.getByText('Contas em aberto')).toBeInViewport();
});
