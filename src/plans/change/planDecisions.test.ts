import { addonKindOf, complianceTypeOf } from '@/cancellation/customerStatus';
import type { Contract, PlanOffer, PlanOfferResource } from '@/core/store/records';

import { offerDetailTexts } from '../../../simulator/company/plans.ts';
import { directionOf, hasOverdueBillet, offersOf } from '../planOffers';
import { documentsOf, sectionsOf } from './offerDetail';
import { obstacleOf, resultOf } from './planDecisions';

const postPaid = { billingType: 'Novo Pré Pago' };
const blocked = { products: [{ type: 'sva' }, { type: 'banda larga', blockType: 'TOTAL_BLOCK' }] };
const up = { offerFilter: 'upSelling' } as const;
const down = { offerFilter: 'downSelling' } as const;
const side = { offerFilter: 'sideSelling' } as const;
const overdue = { shouldNotifyAboutOpenBill: true };

test.each([
  ['0000', up, {}, 'REQUEST_UPGRADE_SUCCESS'],
  ['0000', side, postPaid, 'REQUEST_SIDEGRADE_POSTPAID_SUCCESS'],
  ['0000', { ...side, ...overdue }, {}, 'REQUEST_SIDEGRADE_NO_COMPLIANCE'],
  [
    '0000',
    { ...down, ...overdue },
    { ...postPaid, ...blocked },
    'REQUEST_DOWNGRADE_POSTPAID_BLOCKED',
  ],
  ['0000', { ...down, tagFlow: 'cancelamento_7d' }, blocked, 'RETENTION_SUCCESS'],
  ['0000', { ...down, tagFlow: 'cancelar_plano' }, postPaid, 'RETENTION_SUCCESS_POSTPAID'],
  ['9994', up, blocked, 'REQUEST_ON_GOING'],
  ['9991', { ...down, tagFlow: 'cancelamento_7d' }, {}, 'REQUEST_PAYMENT_CHANGE_ACTIVE'],
  ['9990', { ...down, tagFlow: 'cancelar_plano' }, postPaid, 'REQUEST_ADDRESS_CHANGE_ACTIVE'],
])('the answer %s to %j for the contract %j is %s', (code, request, contract, type) => {
  expect(resultOf(code, request, contract as Contract)).toBe(type);
});

test.each([
  [up, undefined],
  [{ ...up, ...overdue }, 'BILLET_NO_COMPLIANCE_UPGRADE'],
  [{ ...up, ...overdue, isNonCompliantPostPaid: true }, 'REQUEST_UPGRADE_POSTPAID_NO_COMPLIANCE'],
])('what stands before the order %j is %s', (request, type) => {
  expect(obstacleOf(request)).toBe(type);
});

test.each([
  [[{ paymentMethod: 'billet', delayedDays: 1 }], true],
  [[{ paymentMethod: 'billet', delayedDays: -3 }], false],
  [[{ paymentMethod: 'dacc', delayedDays: 20 }], false],
  [[{ paymentMethod: 'billet' }, { paymentMethod: 'billet', delayedDays: 30 }], false],
  [undefined, false],
])('the bills %j stop a change: %s', (paymentInfo, stops) => {
  expect(hasOverdueBillet({ paymentInfo } as Contract)).toBe(stops);
});

test('speeds that are not both known give no direction', () => {
  const directions = [1000, 300, 500, undefined].map((speed) => directionOf(500, speed));
  expect(directions).toEqual(['upSelling', 'downSelling', 'sideSelling', undefined]);
  expect(directionOf()).toBeUndefined();
});

test('a type shows its first group, no type shows all; an offer needs its code', () => {
  const infoData = {
    offers: [
      { type: 'downSelling', offers: [{ code: 'A' }, { name: 'no code' }] },
      { type: 'upSelling' },
      { type: 'downSelling', offers: [{ code: 'B' }] },
    ],
  } as unknown as PlanOfferResource;
  expect(offersOf(infoData, 'downSelling')).toEqual([{ code: 'A' }]);
  expect(offersOf(infoData, 'upSelling')).toEqual([]);
  expect(offersOf(infoData)).toEqual([{ code: 'A' }, { code: 'B' }]);
});

test.each([
  [false, true, undefined, 'COMPLIANT_GRACE_CUSTOMER'],
  [true, false, true, 'POST_PAID_NO_COMPLIANT_UNGRACE_CUSTOMER'],
])('post-paid %s, up to date %s, free to leave %s: %s', (isPostPaid, isCompliant, isFree, type) => {
  expect(complianceTypeOf(isPostPaid, isCompliant, { isFreeCancellationPeriod: isFree })).toBe(
    type,
  );
});

test("only the company's own services and streaming are cancelled as add-ons", () => {
  const kinds = ['SVA Próprio', 'SVOD_PREMIUM', 'sva', undefined].map((type) =>
    addonKindOf({ type }),
  );
  expect(kinds).toEqual(['sva', 'svod', undefined, undefined]);
});

describe('the detail of an offer', () => {
  const firstTexts = (offer: Partial<PlanOffer>) =>
    sectionsOf(offer, offerDetailTexts)
      .slice(0, 2)
      .map(({ dynamicText, contentText }) => dynamicText ?? contentText);

  test.each([
    [
      { isLoyalty: true, adherenceFee: 89.9, downloadSpeed: 1000 },
      ['A taxa de R$ 89,9 é cobrada uma única vez.', 'Download de até 1 Giga.'],
    ],
    [
      { adherenceFee: 50, downloadSpeed: 600 },
      ['Não há nova taxa de habilitação na troca de plano.', 'Download de até 600 Mega.'],
    ],
    [
      { isLoyalty: true },
      ['No Wi-Fi, a velocidade varia com a distância e com o aparelho.', 'Sem limite de dados.'],
    ],
  ])('%j begins with %j', (offer, shown) => {
    expect(firstTexts(offer)).toEqual(shown);
  });

  test('has no sections without the texts', () => {
    expect(sectionsOf({ isLoyalty: true, adherenceFee: 50, downloadSpeed: 600 })).toEqual([]);
  });

  test("shows the broadband's documents only in want of its own", () => {
    const [own, other, broadband] = ['own', 'other', 'broadband'].map((title) => [
      { title, url: 'https://zelto.example' },
    ]);
    const childProducts = [
      { objectTypeName: 'TV', attachments: other! },
      { objectTypeName: 'Banda Larga', attachments: broadband! },
    ];
    expect(documentsOf({ attachments: own, childProducts })).toEqual(own);
    expect(documentsOf({ attachments: [], childProducts })).toEqual(broadband);
    expect(documentsOf({})).toEqual([]);
  });
});
