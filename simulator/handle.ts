/*
 * Takes a request through a fixed series of steps: log it, read the body, check its form, apply a
 * scripted answer if there is one, identify the asker and call the endpoint. Failures are thrown
 * from any step and turned into a response in handle alone. The log entry is created first and
 * filled in along the way, so it also shows requests that failed.
 */
import { check, commonHeaders, Conflict, type Endpoint, refuse, Refusal } from './endpoint.ts';
import { findEndpoint } from './endpoints.ts';
import { readParts } from './multipart.ts';
import { merge, type ScriptedAnswer } from './scripted.ts';
import type { Received, World } from './world.ts';

/** Thrown in place of an answer, as fetch throws when a connection breaks. */
export class Dropped extends TypeError {}

/** Answers a request from the state of its world, and puts both into the world's log. */
export async function handle(world: World, request: Request): Promise<Response> {
  const { pathname, searchParams } = new URL(request.url);
  const entry: Received = {
    method: request.method,
    path: pathname,
    query: Object.fromEntries(searchParams),
    headers: Object.fromEntries(request.headers),
    body: undefined,
    status: 0,
    at: world.now().toISOString(),
  };
  // Logged before anything can fail. The same object is changed later, so an entry whose status is
  // still 0 has had no response yet or was dropped.
  world.received.push(entry);
  try {
    const response = await answer(world, entry, await read(request));
    entry.status = response.status;
    return response;
  } catch (error) {
    // Passed on to the caller, because a broken connection has no response to return.
    if (error instanceof Dropped) throw error;
    // A conflict answers 409 and is not recorded as refused, unlike the failures below.
    if (error instanceof Conflict) {
      entry.status = 409;
      return Response.json({ error: error.message }, { status: entry.status });
    }
    const isRefusal = error instanceof Refusal;
    // Anything but a refusal is an unexpected error, so it is printed in full and answered with
    // 500.
    if (!isRefusal) console.error(error);
    entry.status = isRefusal ? error.status : 500;
    entry.refused = String(isRefusal ? error.message : error);
    console.warn(`${entry.method} ${pathname}: ${entry.status}, ${entry.refused}`);
    return Response.json({ error: entry.refused }, { status: entry.status });
  }
}

async function answer(world: World, entry: Received, body: unknown): Promise<Response> {
  const { method, path } = entry;
  // Set before the checks, so that a refused body still shows in the log.
  entry.body = withoutPasswords(body);
  const found = findEndpoint(method, path);
  // The form is checked before a scripted answer is taken, so a malformed request does not use one
  // up.
  const call = found && accept(found.endpoint, entry, body);

  // A script may name the actual path or the endpoint's declared one. For an unknown path only the
  // former is there to match.
  const scripted = world.scripted.take(method, found ? [path, found.path] : [path]);
  if (scripted) {
    await new Promise((resolve) => setTimeout(resolve, scripted.delayMs));
    // Dropped before the endpoint runs, so the world has not changed.
    if (scripted.drop === true) throw new Dropped('no answer');
    const response = replacement(scripted);
    // This precedes both the 404 and the identification, so a script can answer for a path that
    // has no endpoint and without a sign-in.
    if (response) return response;
  }
  if (!found) throw new Refusal('there is no such endpoint', 404);

  const asker = identify(world, found.endpoint, entry.headers);
  if (typeof asker === 'number') return Response.json({}, { status: asker });
  const result = found.endpoint.answer({ world, param: found.param, ...call, ...asker });
  // Here the endpoint has already run: its changes stay, and only the answer is lost.
  if (scripted?.drop === 'answer') throw new Dropped('the answer is lost');
  const response = result instanceof Response ? result : Response.json(result);
  if (!scripted?.merge) return response;
  // The overlay is laid over the normal answer, whose status holds unless the script sets another.
  const merged = merge(await response.json(), scripted.merge);
  return Response.json(merged, { status: scripted.status ?? response.status });
}

/** What a scripted answer puts in place of the normal one, if it does. */
function replacement({ status, body, merge: overlay }: ScriptedAnswer) {
  if (typeof body === 'string') return new Response(body, { status });
  if (body !== undefined) return Response.json(body, { status });
  // A status alone gives an empty response: { status: 503 } never reaches the endpoint. With an
  // overlay beside it, the endpoint runs and the 503 is applied after merging.
  return status === undefined || overlay ? undefined : new Response(null, { status });
}

async function read(request: Request): Promise<unknown> {
  const contentType = request.headers.get('content-type') ?? '';
  if (contentType.startsWith('multipart/form-data')) return readParts(request);
  const text = await request.text();
  // An empty body counts as none, so it passes for endpoints that declare no body.
  if (text === '') return undefined;
  if (contentType.startsWith('application/x-www-form-urlencoded'))
    return Object.fromEntries(new URLSearchParams(text));
  if (!contentType.startsWith('application/json')) return text;
  try {
    return JSON.parse(text);
  } catch {
    return refuse('body: not JSON');
  }
}

/**
 * Replaces the value under each password key at any depth, such as in the entries of a list. The
 * result is a copy; the endpoint still gets the real body.
 */
const withoutPasswords = (body: unknown): unknown =>
  body &&
  JSON.parse(JSON.stringify(body), (key, value) => (key === 'password' ? '(hidden)' : value));

/** The request's parts in the form that the endpoint declares; anything else is refused. */
function accept(endpoint: Endpoint, { headers, query }: Received, body: unknown) {
  // Requests from a browser are spared the app's common headers and the ban on undeclared query
  // parameters.
  if (endpoint.asker !== 'browser') {
    check(commonHeaders, headers, 'headers');
    if (!endpoint.query && Object.keys(query).length > 0) refuse('query: none is expected');
  }
  if (!endpoint.body && body !== undefined) refuse('body: none is expected');
  // Undeclared parts come out undefined, except the headers, which are then passed on unchecked.
  return {
    body: endpoint.body && check(endpoint.body, body, 'body'),
    query: endpoint.query && check(endpoint.query, query, 'query'),
    headers: endpoint.headers ? check(endpoint.headers, headers, 'headers') : headers,
  };
}

/** The customer and the contract that the request speaks for, or the status that it gets. */
function identify(world: World, { asker }: Endpoint, headers: Received['headers']) {
  if (asker === 'browser' || asker === 'anyone') return {};
  const session = world.sessions.find(headers.authorization, world.now());
  // A number is the HTTP status to answer with in place of a session.
  if (typeof session === 'number') return session;
  if (!headers['x-user-origin']) refuse('headers.x-user-origin: missing after a sign-in');
  if (headers.sessionid !== session.attempt)
    refuse('headers.sessionid: not that of the authorisation page');
  const customer = world.customer(session.name);
  const account = customer.accounts.find(({ gpon }) => gpon === headers.contract);
  // Endpoints for a contract need the header. Those for a customer may go without it, but a
  // contract that is given must be the customer's own.
  if (!account && (asker === 'contract' || headers.contract))
    refuse(`headers.contract: ${headers.contract ?? 'none'} is no contract of ${session.name}`);
  return { session, customer, account };
}
