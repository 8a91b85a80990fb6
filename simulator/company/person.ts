import type { Customer } from './model.ts';

const checkDigit = (digits: string, heaviest = 99) => {
  const sum = Array.from(digits, Number)
    .reverse()
    .reduce((total, digit, index) => total + digit * (2 + (index % (heaviest - 1))), 0);
  return sum % 11 < 2 ? '0' : String(11 - (sum % 11));
};
const withCheckDigits = (digits: string, heaviest?: number) => {
  const first = digits + checkDigit(digits, heaviest);
  return first + checkDigit(first, heaviest);
};

/** Writes digits into a pattern: "###.###" */
const fill = (pattern: string, digits: string) => {
  let next = 0;
  return pattern.replace(/#/g, () => digits[next++] ?? '');
};

type Person = Partial<Omit<Customer, 'user'>> & {
  name: string;
  /** The nine digits before the check digits. */
  cpf: string;
  /** The twelve digits before the check digits: a company, and the name is its procurator's. */
  company?: { name: string; cnpj: string };
  /** What is special about the user record. */
  user?: Partial<Customer['user']>;
};

export function customer({ name, cpf, company, user, ...facts }: Person): Customer {
  const [firstName = ''] = name.split(' ');
  const digits = withCheckDigits(cpf);
  return {
    accounts: [],
    otherProducts: [],
    hasLegacy: false,
    hasFibre: true,
    mailReturned: false,
    pushTokens: new Set(),
    ...facts,
    user: {
      isCompany: company !== undefined,
      nome: name,
      firstName,
      corporateName: company?.name,
      cpf: digits,
      formattedCpf: fill('###.###.###-##', digits),
      formattedCnpj: company && fill('##.###.###/####-##', withCheckDigits(company.cnpj, 9)),
      procurator: company && name,
      email: `${firstName.toLowerCase().normalize('NFD').replace(/\W/g, '')}@example.com`,
      phone: fill('(11) 9####-####', cpf),
      birthday: '14/03/1988',
      sub: `u-${cpf.slice(0, 4)}`,
      prefEmail: true,
      prefWhatsapp: true,
      hasSocialId: true,
      ...user,
    },
  };
}
