export const escape = (text: string) =>
  text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

/** A page of the company's sites, as the in-app browser shows it. */
export const html = (title: string, body: string) =>
  new Response(
    `<!doctype html>
<html lang="pt-BR">
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width">
  <link rel="icon" href="data:,">
  <title>${escape(title)}</title>
  <style>
    body { font: 16px/1.5 system-ui; max-width: 40rem; margin: 0 auto; padding: 24px; color: #222; background: #fff }
    a.choice { display: block; min-height: 44px; box-sizing: border-box; margin: 8px 0; padding: 10px 16px; border: 1px solid #227919; border-radius: 22px; color: #227919; text-decoration: none }
    small { display: block; color: #555 }
  </style>
  <h1>${escape(title)}</h1>
  ${body}
</html>`,
    { headers: { 'Content-Type': 'text/html; charset=utf-8' } },
  );

export const choice = (address: string, title: string, about = '') =>
  `<a class="choice" href="${escape(address)}">${escape(title)}<small>${escape(about)}</small></a>`;

export const redirect = (address: string) =>
  new Response(null, { status: 302, headers: { Location: address } });

/**
 * The address that hands an app link to the app: on a phone the link itself, in the browser a page
 * of the app's own site, which the browser names as the page that led here.
 */
export const toApp = (headers: { referer?: string }, link: string) =>
  headers.referer
    ? new URL(`/applink.html?link=${encodeURIComponent(link)}`, headers.referer).href
    : link;
