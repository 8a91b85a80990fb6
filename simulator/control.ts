import { z } from 'zod';

import { configNames } from '../src/core/config/configNames.ts';
import { customerNames, customers } from './company/customers.ts';
import { clock } from './company/dates.ts';
import { check } from './endpoint.ts';
import { companyEvent, happen, topics } from './events.ts';
import { escape } from './pages.ts';
import { scriptedAnswer } from './scripted.ts';
import { everythingOpen } from './switches.ts';
import type { Topic } from './topic.ts';
import { type World, type WorldOptions, worldOptions } from './world.ts';

type Control = { world: World; body: unknown; reset: (options: WorldOptions) => void };

/** What a tester asks of a world; none of it gets into the world's log. */
export const control: Record<string, (call: Control) => Response> = {
  'POST /simulator/reset'({ body, reset }) {
    reset(check(worldOptions, body ?? {}, 'body'));
    return Response.json({});
  },

  'POST /simulator/answers'({ world, body }) {
    world.scripted.add(check(z.array(scriptedAnswer), body, 'body'));
    return Response.json({});
  },

  'POST /simulator/events'({ world, body }) {
    happen(world, check(companyEvent, body, 'body').event);
    return Response.json({});
  },

  'GET /simulator/requests': ({ world }) => Response.json(world.received),

  'GET /simulator/customers': () =>
    Response.json(customerNames.map((name) => ({ name, about: customers[name].about }))),

  'GET /': ({ world }) =>
    new Response(desk(world), { headers: { 'Content-Type': 'text/html; charset=utf-8' } }),
};

const option = (value: string, title: string, isChosen: boolean) =>
  `<option value="${value}"${isChosen ? ' selected' : ''}>${escape(title)}</option>`;

const section = ({ title, events, notes }: Topic, world: World) => `
  <h3>${escape(title)}</h3>
  ${(notes?.(world) ?? []).map((note) => `<div>${escape(note)}</div>`).join('')}
  <p>${Object.keys(events)
    .map((name) => `<button data-event="${name}">${name}</button>`)
    .join(' ')}</p>`;

/** The page of a person who plays with the app by hand. */
const desk = (world: World) => `<!doctype html>
<html lang="en">
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width">
  <link rel="icon" href="data:,">
  <title>Simulated company</title>
  <style>
    body { font: 16px/1.5 system-ui; max-width: 60rem; margin: auto; padding: 16px }
    select, input, button { font: inherit; padding: 4px 8px }
    select { max-width: 100% }
    td, th { padding: 2px 12px 2px 0; text-align: left; vertical-align: top; overflow-wrap: anywhere }
    details label { display: block }
  </style>
  <h1>Simulated company</h1>

  <form id="reset">
    <h2>Begin anew</h2>
    <p>
      <label>Who signs in
        <select name="customer">
          ${option('', 'ask at sign-in', world.signsIn === null)}
          ${customerNames.map((name) => option(name, `${name}: ${customers[name].about}`, world.signsIn === name)).join('')}
        </select>
      </label>
    <p>Remote settings:
      <button type="button" data-set="${escape(JSON.stringify(everythingOpen))}">Every feature open</button>
      <button type="button" data-set="{}">The app's own</button>
    <details>
      <summary>One by one: an empty one is the app's own</summary>
      <p>The app keeps what it has fetched for five minutes; a private window starts without.
      <datalist id="values"><option>true<option>false</datalist>
      ${Object.values(configNames)
        .map(
          (key) =>
            `<label><input name="${key}" list="values" value="${escape(world.switches[key] ?? '')}"> ${key}</label>`,
        )
        .join('')}
    </details>
    <p><button>Begin anew</button> All sessions end, and everything is as at first.
  </form>

  <h2>Let something happen</h2>
  ${topics.map((topic) => section(topic, world)).join('')}

  <h2>Last requests</h2>
  <table>
    <tr><th>Time<th>Request<th>Status<th>Refused because
    ${world.received
      .slice(-50)
      .reverse()
      .map(
        ({ at, method, path, status, refused = '' }) =>
          `<tr><td>${clock(new Date(at))}<td>${method} ${escape(path)}<td>${status}<td>${escape(refused)}`,
      )
      .join('')}
  </table>

  <script>
    const send = async (path, body) => {
      const answer = await fetch('/simulator/' + path, { method: 'POST', body: JSON.stringify(body) });
      if (!answer.ok) return alert(await answer.text());
      location.reload();
    };
    document.querySelector('#reset').onsubmit = (event) => {
      event.preventDefault();
      const filled = [...new FormData(event.target)].filter(([, value]) => value !== '');
      const { customer = null, ...switches } = Object.fromEntries(filled);
      send('reset', { customer, switches });
    };
    for (const button of document.querySelectorAll('[data-set]'))
      button.onclick = () => {
        const set = JSON.parse(button.dataset.set);
        for (const input of document.querySelectorAll('details input')) input.value = set[input.name] ?? '';
        document.querySelector('details').open = true;
      };
    for (const button of document.querySelectorAll('[data-event]'))
      button.onclick = () => send('events', { event: button.dataset.event });
  </script>
</html>`;
