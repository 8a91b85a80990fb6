import type { ContractProduct } from '@/core/store/records';

import { termsOf } from './productTerms';
import { captionOf, tagOf } from './productTexts';

const product = (facts: Partial<ContractProduct>): ContractProduct => ({
  name: 'Ajuda',
  type: 'sva',
  price: 29.9,
  formatedPrice: 'R$ 29,90',
  period: 'mês',
  isActive: true,
  ...facts,
});

test.each<[Partial<ContractProduct>, string | undefined]>([
  [{}, 'R$ 29,90/mês'],
  [{ price: '10' as never, peopleAttended: 3, lifes: 2 }, 'R$ 30,00/mês - 3 pessoas'],
  [{ peopleAttended: 0, lifes: 2 }, 'R$ 59,80/mês - 2 pessoas'],
  [{ peopleAttended: 1, lifes: 3 }, 'R$ 29,90/mês - 3 pessoas'],
  [{ extendsOf: 'Fibra', peopleAttended: 1 }, 'Incluso no seu plano Fibra'],
  [{ extendsOf: 'Fibra', peopleAttended: 2 }, 'Incluso no seu plano Fibra - 2 pessoas'],
  [{ period: undefined }, 'R$ 29,90'],
  [{ price: undefined, lifes: 2 }, '2 pessoas'],
  [{ price: undefined }, undefined],
])('the caption of %j', (facts, caption) => {
  expect(captionOf(product(facts))).toBe(caption);
});

test('the tag of a tile names its price', () => {
  expect(tagOf(product({ price: 19.9, lifes: 3 }))).toBe('btn_produto_Ajuda_19_90');
});

const own = { type: 'SVA Próprio', offerId: 'AJUDA', tax: '50' };
const noLoyalty = 'Carência: Sem fidelização';

test.each<[Partial<ContractProduct>, string[]]>([
  [
    { adherenceDate: '01/02/2026', frequency: 'Mensal' },
    ['Início: 01/02/2026', 'Contratação: Mensal'],
  ],
  [{ isStandalone: true, tax: 50 }, ['Valor: R$ 29,90']],
  [
    { isStandalone: true, peopleAttended: 3 },
    ['Valor: R$ 29,90 por pessoa', 'Quantidade: 3 pessoas', 'Total: R$ 89,70/mês'],
  ],
  [
    { type: 'svod', peopleAttended: 1, isEmbedded: true },
    ['Quantidade: 1 pessoa', 'Valor: R$ 29,90'],
  ],
  [
    { type: 'tvod', adherenceDate: '01/02/2026' },
    ['Valor: R$ 29,90', 'Data de compra: 01/02/2026'],
  ],
  [{ type: 'VoIP', number: '3232-1010', isEmbedded: true }, ['Número do\nseu telefone: 3232-1010']],
  [own, []],
  [
    { ...own, anchorClassPurchase: true, isStandalone: true },
    ['Valor: R$ 29,90', 'Taxa de\nhabilitação*: R$ 50,00', noLoyalty],
  ],
  [
    {
      type: undefined,
      isStandalone: true,
      peopleAttended: 2,
      price: undefined,
      formatedPrice: undefined,
    },
    ['Quantidade: 2 pessoas', noLoyalty],
  ],
])('the terms of %j', (facts, terms) => {
  expect(termsOf(product(facts)).map(({ label, value }) => `${label}: ${value}`)).toEqual(terms);
});

test.each([
  ['Fidelização Anual', 'Anual', true, '12 meses'],
  ['Fidelização Semestral', 'Semestral', true, '6 meses'],
  ['SEM FIDELIZAÇÃO', 'SEM FIDELIZAÇÃO', false, 'paga no ato'],
])('the fee under %j', (grace, value, isWaived, note) => {
  const terms = termsOf(product({ type: 'banda larga', isStandalone: true, tax: 120, grace }));
  expect(terms.slice(-2)).toMatchObject([
    { isWaived },
    { value, note: expect.stringContaining(note) },
  ]);
});
