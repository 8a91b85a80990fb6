/*
 * Tests the upload of identity documents through the world's own request handling. The multipart
 * bodies are built by hand, which gives control over the order, names and contents of the parts.
 * One test follows an upload to the end of its analysis; the other sends faulty forms and expects
 * each to be refused without starting one.
 */
import { happen } from './events.ts';
import { ask, device } from './testClient.ts';
import { World } from './world.ts';

const ana = '52998224725';
/**
 * Has the first and last bytes of a JPEG around readable text that the log can be searched for.
 * Each character is one byte in latin1, so the size is 14.
 */
const jpeg = '\xff\xd8\xff\xe0 a face \xff\xd9';

const part = (name: string, content: string, more = '') =>
  `--cut\r\nContent-Disposition: form-data; name="${name}"${more}\r\n\r\n${content}\r\n`;
const file = (name: string, content = jpeg) =>
  part('files', content, `; filename="${name}"\r\nContent-Type: image/jpeg`);
const front = file('photoDocumentFront.jpg');
const back = file('photoDocumentBack.jpg');
const selfie = file('photoSelfie.jpg');
const fields = (documentType: string, contract = '', document = ana) => [
  part('contract', contract),
  part('documentType', documentType),
  part('document', document),
];
const cnh = fields('CNH,SELFIE');

/**
 * The body is encoded as latin1 because UTF-8 would turn each '\xff' into two bytes and spoil the
 * JPEG markers.
 */
const upload = (world: World, parts: string[]) =>
  world.handle(
    new Request('http://localhost:4000/up-cross-down/document/sendAnalysis', {
      method: 'POST',
      headers: { ...device, 'Content-Type': 'multipart/form-data; boundary=cut' },
      body: Buffer.from(`${parts.join('')}--cut--\r\n`, 'latin1'),
    }),
  );
const status = async (world: World) =>
  (await ask(world, 'GET /up-cross-down/document/analysisStatus', { headers: { userId: ana } }))
    .body.analysisResult;

test('an upload begins an analysis, which an event ends; the log keeps no picture', async () => {
  const world = new World();
  await upload(world, [front, back, selfie, ...fields('RG,RG,SELFIE')]);
  expect(await status(world)).toBe('IN_PROGRESS');
  happen(world, 'identitiesAreApproved');
  // The analysis has already ended, so this second event must not alter the result.
  happen(world, 'identitiesAreRejected');
  expect(await status(world)).toBe('APPROVED');

  const log = JSON.stringify(world.received);
  expect(log).toContain(`"fileName":"photoSelfie.jpg","type":"image/jpeg","size":${jpeg.length}`);
  expect(log).not.toContain('a face');
});

// Each row gives the parts and a piece of the expected refusal. Parts count from 0: with front,
// back and selfie at 0 to 2 and the contract at 3, the document type is body.4; without the back
// it is body.3.
test.each([
  ['files out of order', [selfie, front, ...cnh], 'body.0.fileName'],
  ['fields before the files', [...cnh, front, selfie], 'body.0.name'],
  ['a selfie that is no JPEG', [front, file('photoSelfie.jpg', '%PDF'), ...cnh], 'no JPEG'],
  ['a verse with a CNH', [front, back, selfie, ...cnh], 'body.4.value'],
  ['an RG without its verse', [front, selfie, ...fields('RG,RG,SELFIE')], 'body.3.value'],
  ['no selfie', [front, ...cnh], 'body'],
  ['a stale contract', [front, selfie, ...fields('CNH,SELFIE', 'GP0000000001')], 'contract'],
  ['a stranger', [front, selfie, ...fields('CNH,SELFIE', '', '12345678909')], 'no customer'],
])('a form with %s is refused', async (_, parts, reason) => {
  // Keeps the warning that handle prints for each refusal out of the test output.
  jest.spyOn(console, 'warn').mockImplementation();
  const world = new World();
  expect((await upload(world, parts)).status).toBe(400);
  expect(world.received[0]?.refused).toContain(reason);
  // A refused form must leave no analysis behind.
  expect(await status(world)).toBe('NO_ANALYSIS_FOUND');
});
