// Draws the app's pictures from icons into src/assets/img, each with three pixels to the point: one file serves
// the phones and the browser, and whoever shows it says how large.
// It runs after each installation and before `start` and `test`. A picture of the company's own takes the place of a row here.
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

import { Resvg } from '@resvg/resvg-js';

// Each can be seen on the light and on the dark background.
const green = '#009E0C';
const red = '#EB4A3F';
const blue = '#2899CD';
const amber = '#F0A400';

/** One icon, with its upper left corner at x, y. */
function icon(name, x, y, size, colour = green, more = '') {
  const svg = readFileSync(`node_modules/@mdi/svg/svg/${name}.svg`, 'utf8');
  const [, path] = / d="([^"]+)"/.exec(svg);
  return `<path transform="translate(${x} ${y}) scale(${size / 24})" fill="${colour}" d="${path}" ${more}/>`;
}
/** Icons in front of each other: each leaves a gap around itself in those behind it. */
const pile = (icons) =>
  icons.reduce((behind, piece, place) => {
    const [name, x, y, size] = piece;
    const gap = icon(name, x, y, size, 'black', `stroke="black" stroke-width="${120 / size}"`);
    const mask = `<mask id="m${place}"><rect width="100%" height="100%" fill="white"/>${gap}</mask>`;
    return `${mask}<g mask="url(#m${place})">${behind}</g>${icon(...piece)}`;
  }, '');
const word = (text, x, y, size, colour) =>
  `<text x="${x}" y="${y}" font-family="Figtree" font-weight="800" font-size="${size}" fill="${colour}">${text}</text>`;

/** Icons on a soft green ground. */
const scene = (width, height, ...icons) => [
  width,
  height,
  `<ellipse cx="${width / 2}" cy="${height * 0.56}" rx="${width * 0.46}" ry="${height * 0.4}" fill="${green}" fill-opacity="0.14"/>` +
    pile(icons),
];
/** A white sign on a coloured disc. */
const badge = (width, height, name, colour) => [
  width,
  height,
  `<circle cx="${width / 2}" cy="${height / 2}" r="${height / 2}" fill="${colour}"/>` +
    icon(name, width / 2 - height * 0.32, height * 0.18, height * 0.64, 'white'),
];

const pictures = {
  logoZELTO: [56, 35, word('ZELTO', 0, 24, 17.5, green)],
  whiteLogoZELTO: [89, 56, word('ZELTO', 0, 38, 28, 'white')],
  defaultLogo: [
    48,
    48,
    `<circle cx="24" cy="24" r="24" fill="#E1E1E1"/>${word('ZELTO', 8, 28, 10, '#227819')}`,
  ],
  poweredBy: [120, 24, word('powered by', 0, 17, 11, 'white') + word('ZELTO', 66, 18, 16, 'white')],

  sucesso: badge(72, 53, 'check', green),
  insucesso: badge(72, 53, 'close', red),
  'round-check': badge(52, 52, 'check', green),
  alert_green: badge(52, 52, 'exclamation-thick', green),
  Alert: badge(52, 52, 'exclamation-thick', '#FF8E2C'),
  warning: badge(52, 52, 'exclamation-thick', amber),
  erro: badge(52, 52, 'exclamation-thick', red),
  ico_block: badge(52, 52, 'lock', red),

  ellipse: [
    120,
    120,
    '<g fill="none" stroke-width="6" stroke-linecap="round"><circle cx="60" cy="60" r="56" stroke="#9E9E9E" stroke-opacity="0.35"/>' +
      `<path d="M60 4a56 56 0 0 1 56 56" stroke="${green}"/></g>`,
  ],
  check: [64, 64, icon('check', 0, 0, 64)],

  modem: scene(288, 268, ['router-wireless', 62, 48, 150], ['power', 192, 148, 60, red]),
  isolar_modem: scene(
    288,
    268,
    ['router-wireless', 62, 40, 150],
    ['ethernet-cable-off', 188, 146, 66, red],
  ),
  tv_connection_cable: scene(
    221,
    148,
    ['television', 24, 22, 100],
    ['ethernet-cable', 128, 42, 70, blue],
  ),
  feedbackGreeting: scene(220, 200, ['hand-clap', 48, 44, 112], ['heart', 146, 28, 44, red]),
  maintenance: scene(240, 220, ['cellphone', 48, 34, 136], ['cog', 128, 100, 74, amber]),
  fetchError: scene(220, 300, ['cellphone', 28, 78, 150], ['wifi-off', 122, 134, 70, red]),
  almostInstalled: scene(
    135,
    157,
    ['router-wireless', 16, 34, 84],
    ['clock-outline', 78, 86, 42, blue],
  ),
  otherApp: scene(160, 160, ['cellphone', 22, 30, 96], ['web', 90, 76, 48, blue]),
  assistantApp: scene(160, 160, ['cellphone', 22, 30, 96], ['face-agent', 88, 74, 52, blue]),
  noRequests: scene(160, 160, ['clipboard-text-outline', 34, 32, 92]),
  fibra_round_green: scene(
    280,
    160,
    ['speedometer', 74, 30, 104],
    ['rocket-launch', 160, 66, 62, amber],
  ),
  fibra_round_human: scene(
    280,
    160,
    ['television-play', 68, 28, 112],
    ['account', 162, 70, 66, blue],
  ),
};

const font = {
  loadSystemFonts: false,
  fontFiles: ['node_modules/@expo-google-fonts/figtree/800ExtraBold/Figtree_800ExtraBold.ttf'],
};
function draw(file, [width, height, body], scale) {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${body}</svg>`;
  const drawing = new Resvg(svg, { font, fitTo: { mode: 'width', value: width * scale } });
  writeFileSync(`src/assets/img/${file}.png`, drawing.render().asPng());
}
rmSync('src/assets/img', { recursive: true, force: true });
mkdirSync('src/assets/img', { recursive: true });
// The offers' pictures grow with the width of the screen.
for (const [name, picture] of Object.entries(pictures))
  draw(name, picture, name.startsWith('fibra_') ? 4 : 3);

// The app's icon. Android lays the sign on a ground of its own and may cut off the outer third.
const sign = (size) => icon('home-heart', 64 - size / 2, 64 - size / 2, size, 'white');
draw('appIcon', [128, 128, `<rect width="128" height="128" fill="#227819"/>${sign(92)}`], 8);
draw('appIconSign', [128, 128, sign(60)], 8);
