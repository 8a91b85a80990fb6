/*
 * Sends identity documents through the whole flow, by camera and from files, signed in and signed
 * out, and checks what arrives. Photos get different colours, so the uploads show which picture
 * went out, in which order and size. The tests also watch that cameras stop, that copies held by
 * the browser are released, and that failed, repeated or abandoned uploads end where they should.
 * equip and the prepared answers come before the steps that depend on them.
 */
import { expect, heading, holdBack, opened, press, signOut, test } from '../app.ts';
import { attach, copies, equip, runningCameras, sentPictures, setCamera, shoot } from './phone.ts';
import {
  button,
  choose,
  cpfField,
  cpfs,
  lookUp,
  openSignedIn,
  openSignedOut,
  photographCnh,
  takeSelfie,
  uploads,
  watchReports,
} from './steps.ts';

/**
 * The tests add a status or a body to this to make the upload fail.
 */
const upload = { method: 'POST', path: '/sendAnalysis' } as const;
const received = 'Pronto, suas fotos estão em análise!';

test('signed out, RG by camera, the first upload fails', async ({ page, company }) => {
  await company.answer([{ ...upload, status: 500 }]);
  const reported = watchReports(page);
  await equip(page);
  await openSignedOut(page);
  // The last digit is wrong, so the check digits do not add up and the app refuses the number
  // without asking the company. Replacing the 4 by a 5 makes it Ana's.
  await cpfField(page).pressSequentially('52998224724');
  await expect(page.getByText('Cliente não encontrado')).toBeVisible();
  expect(await company.requests('/document/validate')).toEqual([]);
  await cpfField(page).press('Backspace');
  await cpfField(page).press('5');
  await press(page, 'Começar');

  await press(page, 'Continuar');
  await expect(button(page, 'Continuar')).toBeDisabled();
  await choose(page, 'Carteira de identidade (RG / CIN)', 'Tirar foto agora');
  await press(page, 'Entendi, vamos lá');
  await expect(heading(page, 'da frente')).toBeVisible();
  await shoot(page, 'red');
  await press(page, 'Continuar');
  // The yellow photo is taken again in lime, and so must not be among the pictures sent.
  await shoot(page, 'yellow');
  await press(page, 'Tirar outra foto');
  await expect(heading(page, 'do verso')).toBeVisible();
  await shoot(page, 'lime');
  await press(page, 'Continuar');
  await takeSelfie(page);
  await expect.poll(() => runningCameras(page)).toBe(0);

  // Both clicks happen in one go, before the app can redraw the button. Two forms are expected
  // below, the failed upload and its retry; a click that counted twice would add another.
  await button(page, 'Enviar').evaluate((send: HTMLElement) => [send.click(), send.click()]);
  await press(page, 'Tentar novamente');
  await expect(heading(page, received)).toBeVisible();
  const files = ['photoDocumentFront.jpg', 'photoDocumentBack.jpg', 'photoSelfie.jpg'];
  // Signed out there is no contract, so its field is empty. The document types follow the order of
  // the files.
  const form = [...files, 'contract=', 'documentType=RG,RG,SELFIE', `document=${cpfs.ana}`];
  expect(await uploads(company)).toEqual([form, form]);
  const pictures = ['red 480x640', 'lime 480x640', 'blue 480x640'];
  expect(await sentPictures(page)).toEqual([pictures, pictures]);
  expect(await copies(page)).toBe(0);

  // Going back must not leave the confirmation: its button is pressed next.
  await page.goBack();
  await press(page, 'Ok, entendi');
  await expect(button(page, 'Pra você')).toBeVisible();
  await press(page, 'Confirmação de identidade');
  await lookUp(page, cpfs.ana);
  await expect(heading(page, 'Estamos analisando as suas fotos')).toBeVisible();

  // Waits for the last event of the walk, so the earlier ones are in the text as well.
  const reports = await reported('visualizou_identidade_em_andamento');
  for (const tag of ['preencheu_cpf', 'visualizou_erro_campo_cpf', 'clicou_select_tirar_foto'])
    expect(reports).toContain(tag);
  const stored = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  // Nine digits are enough to match, with or without a sign between the groups, so the mistyped
  // number would be found too. Picture data and addresses of copies must not appear either.
  expect(reports + stored).not.toMatch(/529\D?982\D?247|data\W?image|blob:/);
});

test('signed in, files attached: only what is in the boxes is sent, and no copy stays', async ({
  page,
  company,
}) => {
  // With the clock installed, runFor can carry the progress of a file to its end without a real
  // wait.
  await page.clock.install();
  await equip(page);
  await openSignedIn(page);
  await press(page, 'Continuar');
  await choose(page, 'RG / CIN', 'Anexar foto já existente');

  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Frente Anexar');
  // A chooser closed without a file must leave the box usable; the next step attaches to it.
  await (await chooser).element().dispatchEvent('cancel');
  await attach(page, 'Frente', 'yellow');
  await press(page, 'Remover Frente');
  await expect.poll(() => copies(page)).toBe(0);
  await attach(page, 'Frente', 'red');
  await page.clock.runFor(4000);
  await expect(page.getByText(/100% carregado \| \d+\.\d\d KB/)).toBeVisible();
  // The front alone is not enough for an identity card: the verse is still missing.
  await expect(button(page, 'Continuar')).toBeDisabled();
  await attach(page, 'Verso', 'lime');
  await page.clock.runFor(4000);
  await press(page, 'Continuar');

  // The customer thinks again, and sends a driving licence in place of the identity card.
  await expect(heading(page, 'tirar a sua selfie')).toBeVisible();
  await press(page, 'Voltar');
  await press(page, 'Remover Frente');
  await attach(page, 'Frente', 'red');
  await press(page, 'Voltar');
  // The second front was not confirmed with "Continuar" and is released on leaving the boxes,
  // while the verse confirmed earlier is kept.
  await expect.poll(() => copies(page)).toBe(1); // the verse
  await press(page, 'Voltar');
  await choose(page, 'CNH', 'Anexar foto já existente');
  await attach(page, 'Aberta / Frente', 'yellow');
  await page.clock.runFor(4000);
  await press(page, 'Continuar');
  await takeSelfie(page);
  await press(page, 'Enviar');

  await expect(heading(page, received)).toBeVisible();
  // The 2000 by 1000 picture arrives at 1280 by 640, its proportions kept. Neither the red front
  // nor the lime verse of the identity card may be among the files.
  expect(await sentPictures(page)).toEqual([['yellow 1280x640', 'blue 480x640']]);
  // The first two parts are the files, checked above by their colours. Signed in, the contract is
  // filled.
  expect((await uploads(company))[0]?.slice(2)).toEqual([
    expect.stringMatching(/^contract=GP\d+$/),
    'documentType=CNH,SELFIE',
    `document=${cpfs.ana}`,
  ]);
  await expect.poll(() => copies(page)).toBe(0);
  await press(page, 'Ok, entendi');
  await expect(page.getByText('Zelto, Ana!')).toBeVisible();
});

test("after a sign-out, neither the last customer's contract nor a verse goes out with another document", async ({
  page,
  company,
}) => {
  await equip(page);
  await openSignedIn(page);
  await press(page, 'Continuar');
  await choose(page, 'RG / CIN', 'Tirar foto agora');
  await press(page, 'Entendi, vamos lá');
  await shoot(page, 'yellow');
  await press(page, 'Continuar');
  await shoot(page, 'lime');
  // Eight screens lie behind: the first instructions, the type, the method, the camera
  // instructions, and camera and review for both front and verse.
  for (let screens = 0; screens < 8; screens++) await press(page, 'Voltar');
  await signOut(page);

  await press(page, 'Confirmação de identidade');
  // It is the same person's CPF, but looked up signed out, so the contract of the ended session
  // must not return.
  await lookUp(page, cpfs.ana);
  await press(page, 'Continuar');
  await choose(page, 'Outro documento', 'Tirar foto agora');
  await press(page, 'Entendi, vamos lá');
  await shoot(page, 'red');
  await press(page, 'Continuar');
  await takeSelfie(page);
  await press(page, 'Enviar');
  await expect(heading(page, received)).toBeVisible();
  expect(await sentPictures(page)).toEqual([['red 480x640', 'blue 480x640']]);
  const fields = ['contract=', 'documentType=Outros,SELFIE', `document=${cpfs.ana}`];
  expect((await uploads(company))[0]?.slice(2)).toEqual(fields);
});

test('a document in a PDF goes as it is, and the second failure ends the submission', async ({
  page,
  company,
}) => {
  // Two failures: one for the first attempt, one for the retry.
  await company.answer([{ ...upload, status: 500, times: 2 }]);
  await page.clock.install();
  await equip(page);
  await openSignedOut(page);
  await lookUp(page, cpfs.ana);
  await press(page, 'Continuar');
  await choose(page, 'Outro documento', 'Anexar foto já existente');
  await attach(page, 'Frente', 'pdf');
  await page.clock.runFor(4000);
  await press(page, 'Continuar');
  await takeSelfie(page);
  await press(page, 'Enviar');
  await press(page, 'Tentar novamente');

  await expect(heading(page, 'Não foi possível concluir seu pedido')).toBeVisible();
  const [first, second] = await company.requests('/sendAnalysis');
  // The PDF is not turned into a JPEG: its size is still the eight bytes that were attached. The
  // five parts are two files and three fields.
  expect(first?.body).toMatchObject([{ isJpeg: false, size: '%PDF-1.4'.length }, {}, {}, {}, {}]);
  expect(second?.body).toEqual(first?.body);
  await expect.poll(() => copies(page)).toBe(0);
  // Going back must keep the failure on the screen, where the call and the way home are offered.
  await page.goBack();
  await press(page, 'Falar com a Zelto');
  await expect.poll(() => opened(page)).toEqual([expect.stringMatching(/^tel:0800/)]);
  await press(page, 'Ok, vou tentar mais tarde');
  await expect(button(page, 'Pra você')).toBeVisible();
});

test('an upload that was left does nothing when it ends; an empty answer is a failure', async ({
  page,
  company,
}) => {
  await equip(page);
  await openSignedOut(page);
  await lookUp(page, cpfs.ana);
  await photographCnh(page);

  const letUploadEnd = await holdBack(page, '/sendAnalysis');
  // Listening starts before the press, and awaiting it makes sure that the upload is really under
  // way when the customer leaves.
  const asked = page.waitForRequest('**/sendAnalysis');
  await press(page, 'Enviar');
  await asked;
  await press(page, 'Sair');
  await expect(button(page, 'Enviar')).toBeVisible();
  // The held upload now ends, and must not move the customer on from the review.
  await letUploadEnd();
  await expect.poll(() => copies(page)).toBe(0); // it has ended

  // The two empty answers serve the next two presses on "Enviar"; the retry after them gets the
  // usual answer.
  await company.answer([{ ...upload, body: '', times: 2 }]);
  await press(page, 'Enviar');
  await button(page, 'Tentar novamente').waitFor();
  await page.goBack(); // with the sheet goes the wait that nothing would end
  await press(page, 'Enviar');
  await press(page, 'Tentar novamente');
  await expect(heading(page, received)).toBeVisible();
  // Four uploads: the one that was left, two with empty answers and the retry. Each carries both
  // photos, so leaving or failing loses none.
  expect(await sentPictures(page)).toEqual(Array(4).fill(['red 480x640', 'blue 480x640']));
});

test('a permission given in the settings is seen; without a camera the way leads back', async ({
  page,
}) => {
  await equip(page, 'denied');
  await openSignedOut(page);
  await lookUp(page, cpfs.ana);
  await page.getByRole('link', { name: 'Portal de Privacidade' }).click();
  await press(page, 'Continuar');
  await choose(page, 'CNH', 'Anexar foto já existente');
  await press(page, 'Habilitar acesso à câmera');
  await expect
    .poll(() => opened(page))
    .toEqual([expect.stringMatching(/privacidade/), 'app-settings:']);

  // The permission now counts as granted without a reload, but opening the preview still fails.
  await setCamera(page, 'missing');
  await press(page, 'Voltar');
  // The type is still chosen, so one option is enough.
  await choose(page, 'Tirar foto agora');
  await press(page, 'Entendi, vamos lá');
  await press(page, 'Tirar foto');
  // Pressing the button without a camera must take no photo and leave no preview; "Voltar" then
  // leads to the instructions.
  await expect(page.locator('video')).toHaveCount(0);
  await press(page, 'Voltar');
  await expect(heading(page, 'Siga essas orientações')).toBeVisible();
});
