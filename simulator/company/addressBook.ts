type Node = { placeholder: string; type: string; value: string; children?: Node[] };

type Street = {
  /** What the simulator's page tells of it. */
  about: string;
  /** What the search finds. */
  found: {
    streetName: string;
    neighborhood?: string;
    city?: string;
    stateAbbreviation?: string;
    zipCode?: string;
    number?: string;
  };
  complements?: Node[];
  manualComplements?: { description: string }[];
  /** What its full record is without. */
  lacks?: ('address' | 'addressId' | 'protocol')[];
};

const level =
  (placeholder: string, type: string) =>
  (value: string, children?: Node[]): Node => ({ placeholder, type, value, children });
const [block, floor, flat, house] = [
  level('BLOCO', 'BL'),
  level('ANDAR', 'AN'),
  level('APTO', 'AP'),
  level('CASA', 'CS'),
];
/** Its placeholder holds the value too. */
const namedFlat = (value: string) => level(`APTO ${value}`, 'AP')(value);

const inCampinas = (streetName: string, neighborhood: string, zipCode?: string) => ({
  streetName,
  neighborhood,
  city: 'Campinas',
  stateAbbreviation: 'SP',
  zipCode,
});

export const streets: Street[] = [
  {
    about: 'number 120 filled in; blocks and flats',
    found: { ...inCampinas('Rua das Flores', 'Centro', '13010-100'), number: '120' },
    complements: [block('A', [flat('101'), flat('102')]), block('B', [flat('201'), flat('202')])],
  },
  {
    about: 'houses',
    found: inCampinas('Rua do Sol', 'Cambuí', '13025-200'),
    complements: ['1', '2', '3'].map((value) => house(value)),
  },
  {
    about: 'blocks, floors and flats',
    found: inCampinas('Avenida São Bento', 'Taquaral', '13076-300'),
    complements: ['A', 'B'].map((name) =>
      block(
        name,
        ['1', '2'].map((storey) => floor(storey, [`${storey}01`, `${storey}02`].map(namedFlat))),
      ),
    ),
  },
  {
    about: 'complements are typed',
    found: inCampinas('Rua dos Ipês', 'Barão Geraldo', '13084-400'),
    manualComplements: ['APARTAMENTO', 'BLOCO', 'CASA', 'FUNDOS', 'SALA'].map((description) => ({
      description,
    })),
  },
  { about: 'no complements, no postal code', found: inCampinas('Travessa Azul', 'Sousas') },
  {
    about: 'nothing can be ordered there; with a protocol',
    found: inCampinas('Estrada Velha', 'Joaquim Egídio', '13108-600'),
    lacks: ['addressId'],
  },
  {
    about: 'nothing can be ordered there; only the name is known',
    found: { streetName: 'Beco do Sapo' },
    lacks: ['addressId', 'protocol'],
  },
  {
    about: 'its full record never comes',
    found: inCampinas('Viela Perdida', 'Centro', '13010-800'),
    lacks: ['address', 'protocol'],
  },
];

export const descriptionOf = ({ found }: Street) =>
  [found.streetName, found.neighborhood, found.city, found.stateAbbreviation]
    .filter(Boolean)
    .join(', ');

/** Letters and digits alone, without accents and capitals. */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[^a-z\d]/gi, '')
    .toLowerCase();

function percentDecoded(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** A header comes as one character for each byte: the text may be Latin-1, UTF-8 or percent-encoded. */
export function findStreets(header: string) {
  const readings = [header, Buffer.from(header, 'latin1').toString(), percentDecoded(header)];
  const sought = readings.map(plain).filter(Boolean);
  return streets.filter((street) => {
    const known = [descriptionOf(street), street.found.zipCode ?? ''].map(plain);
    return sought.some((text) => known.some((entry) => entry.includes(text)));
  });
}

export const streetDescribed = (header: string) =>
  streets.find((street) => descriptionOf(street) === percentDecoded(header));

/** "ADDR-R1-120": the street and the house. */
export const addressIdOf = (street: Street, number: string) =>
  `ADDR-R${streets.indexOf(street) + 1}-${plain(number).toUpperCase() || 'SN'}`;

export function houseOf(addressId: string) {
  const [, place, number = ''] = /^ADDR-R(\d+)-(\w+)$/.exec(addressId) ?? [];
  const street = streets[Number(place) - 1];
  if (!street) return undefined;
  const { streetName, city, stateAbbreviation } = street.found;
  return {
    addressFull: `${streetName}, ${number} - ${city} - ${stateAbbreviation}`,
    lastDigit: Number(number.replace(/\D/g, '').at(-1) ?? 0),
  };
}
