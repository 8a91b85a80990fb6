import { refuse } from './endpoint.ts';

/** Of a file, only what can be said about it is kept: its content gets into no log. */
type Part =
  | { name: string; value: string }
  | { name: string; fileName: string; type: string; size: number; isJpeg: boolean };

async function describe([name, value]: [string, string | File]): Promise<Part> {
  if (typeof value === 'string') return { name, value };
  const hex = Buffer.from(await value.arrayBuffer()).toString('hex');
  const isJpeg = hex.startsWith('ffd8ff') && hex.endsWith('ffd9');
  return { name, fileName: value.name, type: value.type, size: value.size, isJpeg };
}

/** The parts of a multipart form, in their order. */
export async function readParts(request: Request) {
  const form = await request.formData().catch(() => refuse('body: no multipart form'));
  return Promise.all(Array.from(form as unknown as Iterable<[string, string | File]>, describe));
}
