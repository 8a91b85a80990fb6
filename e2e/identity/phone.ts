/*
 * Puts a pretend camera into the page and records what the app does with pictures. The state lives
 * in the page as "lab": equip creates it, the other helpers read or change it through evaluate.
 * Call equip before the page is opened, as its script runs at the start of a document; a reload
 * begins with an empty record. A scene's colour travels from the canvas through the preview into
 * the uploaded file, where it is read again.
 */
import type { Page } from '@playwright/test';

import { expect, press } from '../app.ts';

/** Photos are told apart by their colour, which survives the compression. */
export type Colour = 'red' | 'lime' | 'blue' | 'yellow';

type Lab = {
  camera: 'granted' | 'denied' | 'missing';
  scene: Colour;
  tracks: MediaStreamTrack[];
  /** The addresses of the files that the browser holds for the app. */
  copies: Set<string>;
  forms: FormData[];
  colourOf: (picture: CanvasImageSource) => Colour | undefined;
};
declare const lab: Lab;

/** Gives the browser a camera, and watches what becomes of the pictures. */
export const equip = (page: Page, camera: Lab['camera'] = 'granted') =>
  page.addInitScript((state) => {
    // The keys are red, green and blue as bits. '010' is quoted because a number cannot keep its
    // leading zero.
    const colours: Record<string, Colour> = {
      100: 'red',
      '010': 'lime',
      '001': 'blue',
      110: 'yellow',
    };
    (window as any).lab = {
      camera: state,
      scene: 'red',
      tracks: [],
      copies: new Set(),
      forms: [],
      // Shrinks the picture to one pixel and rounds each channel to 0 or 1: 250, 8, 3 becomes
      // "100", red. Combinations outside the table, such as black or white, give undefined.
      colourOf(picture) {
        const context = new OffscreenCanvas(1, 1).getContext('2d')!;
        context.drawImage(picture, 0, 0, 1, 1);
        const rgb = context.getImageData(0, 0, 1, 1).data.slice(0, 3);
        return colours[rgb.map((value) => Number(value > 127)).join('')];
      },
    } satisfies Lab;

    navigator.mediaDevices.getUserMedia = async (constraints) => {
      // A request for plain video counts as asking for permission, one with details as the
      // preview. "missing" therefore grants the first and fails the second, while "denied" fails
      // both.
      const isPreview = constraints?.video !== true;
      if (lab.camera === 'denied' || (lab.camera === 'missing' && isPreview))
        throw new Error(lab.camera);
      const canvas = Object.assign(document.createElement('canvas'), { width: 480, height: 640 });
      const stream = canvas.captureStream();
      const track = stream.getTracks()[0]!;
      const context = canvas.getContext('2d')!;
      // Repainting feeds the stream new frames and picks up a changed scene within about 50 ms.
      // The loop ends once the app stops the track.
      const film = () => {
        context.fillStyle = lab.scene;
        context.fillRect(0, 0, canvas.width, canvas.height);
        if (track.readyState === 'live') setTimeout(film, 50);
      };
      film();
      lab.tracks.push(track);
      return stream;
    };
    navigator.permissions.query = async () =>
      ({ state: lab.camera === 'denied' ? 'denied' : 'granted' }) as PermissionStatus;

    // The originals are kept first, as the replacements call them.
    const [create, revoke] = [URL.createObjectURL.bind(URL), URL.revokeObjectURL.bind(URL)];
    URL.createObjectURL = (file) => {
      const address = create(file);
      lab.copies.add(address);
      return address;
    };
    URL.revokeObjectURL = (address) => {
      lab.copies.delete(address);
      revoke(address);
    };
    window.XMLHttpRequest = class extends XMLHttpRequest {
      override send(body?: XMLHttpRequestBodyInit | null) {
        // Keeps the form itself, so its files can be decoded after the upload.
        if (body instanceof FormData) lab.forms.push(body);
        super.send(body);
      }
    };
  }, camera);

/**
 * Affects the next request for the camera or its permission; a stream that already runs goes on.
 */
export const setCamera = (page: Page, camera: Lab['camera']) =>
  page.evaluate((state) => void (lab.camera = state), camera);

export const runningCameras = (page: Page) =>
  page.evaluate(() => lab.tracks.filter(({ readyState }) => readyState === 'live').length);

/**
 * Addresses created and not yet revoked. Zero means that the app has let go of all its copies.
 */
export const copies = (page: Page) => page.evaluate(() => lab.copies.size);

/** The files of each upload, as "red 480x640". */
export const sentPictures = (page: Page) =>
  page.evaluate(() => {
    const describe = async (file: unknown) => {
      const picture = await createImageBitmap(file as Blob);
      return `${lab.colourOf(picture)} ${picture.width}x${picture.height}`;
    };
    const filesOf = (form: any): unknown[] => form.getAll('files');
    return Promise.all(lab.forms.map((form) => Promise.all(filesOf(form).map(describe))));
  });

/** Points the camera at something, and takes the photo once the preview shows it. */
export async function shoot(page: Page, scene: Colour) {
  await page.waitForFunction((colour) => {
    lab.scene = colour;
    const video = document.querySelector('video');
    // Without a video both sides of the comparison are undefined and thus equal; the check for
    // video after it keeps the wait going.
    return video?.readyState === video?.HAVE_ENOUGH_DATA && video && lab.colourOf(video) === colour;
  }, scene);
  await press(page, 'Tirar foto');
  await expect(page.getByRole('img', { name: 'Foto tirada' })).toBeVisible();
}

/** Picks a PNG of 2000 by 1000 for a box, or a PDF. */
export async function attach(page: Page, box: string, content: Colour | 'pdf') {
  const png = await page.evaluate((colour) => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 2000, height: 1000 });
    Object.assign(canvas.getContext('2d')!, { fillStyle: colour }).fillRect(0, 0, 2000, 1000);
    return canvas.toDataURL().split(',')[1]!;
  }, content);
  const file =
    content === 'pdf'
      ? { name: 'pdf.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') }
      : { name: `${content}.png`, mimeType: 'image/png', buffer: Buffer.from(png, 'base64') };
  // The wait begins before the press, or the event could pass unnoticed.
  const chooser = page.waitForEvent('filechooser');
  await press(page, `${box} Anexar`);
  await (await chooser).setFiles(file);
  // The app shows the ending jpg even for the PDF.
  await expect(page.getByText(`${content}.jpg`)).toBeVisible();
}
