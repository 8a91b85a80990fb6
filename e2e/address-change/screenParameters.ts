/*
 * Supplies the parameters with which the screens of the address change can be opened one by one,
 * without walking through the flow. The screens draw on the same address, visit, slot and day, so
 * that their contents agree with each other.
 */
import { keyValues, protocol, type Samples } from '../samples.ts';

const address = {
  addressId: 'ADDR-R1-120',
  streetName: 'Rua das Flores',
  neighborhood: 'Centro',
  city: 'Campinas',
  stateAbbreviation: 'SP',
  zipCode: '13010-100',
  number: '120',
  complements: [{ placeholder: 'BLOCO', type: 'BL', value: 'A' }],
  manualComplements: [{ description: 'CASA' }],
};
const { addressId } = address;
const visit = { customerOption: 'agendamento', addressId } as const;
/**
 * The hours are local and the ISO times are UTC, three hours ahead: 08:00 is 11:00Z and 12:00 is
 * 15:00Z. Change them together, along with the day below.
 */
const slot = {
  initialHour: '08:00',
  finalHour: '12:00',
  initialIsoDate: '2026-12-29T11:00:00.000Z',
  finalIsoDate: '2026-12-29T15:00:00.000Z',
};
/**
 * The comma in `dateFull` matters: the feedback screen gets the text split there, as "Terça-feira"
 * and " 29 de dezembro", the second part with its leading space.
 */
const date = {
  weekDay: 'Ter',
  date: '29/12',
  dateFull: 'Terça-feira, 29 de dezembro',
  timeSlots: [slot],
};

/**
 * Each call of `parameters` builds a new outer object, but the constants inside are shared, so a
 * change made to one of them would show up in the other screens too. `waitingFor` ties the loading
 * screen to the request that it waits for.
 */
export const addressChange: Samples = {
  parameters: () => ({
    ChangeAddressNumberConfirmation: {
      props: {
        item: address,
        addressLineTwo: 'Centro - Campinas, SP',
        addressLineThree: 'CEP 13.010-100',
      },
    },
    ChangeAddressSelectComplements: { result: { address } },
    ChangeAddressCreateComplements: { result: { address } },
    ChangeAddressLoading: { addressId, complements: [] },
    ChangeAddressAvailable: visit,
    ChangeAddressAgeWarning: visit,
    ChangeAddressScheduleCalendar: { ...visit, showOnlyBackButton: true },
    ChangeAddressPhoneConfirmation: { ...visit, date, slot },
    ChangeAddressScheduleConfirmation: {
      ...visit,
      data: { date, slot, phoneOne: '11987654321', phoneTwo: '11912345678' },
      infoList: [{ title: 'Data', content: date.dateFull, icon: 'calendar' }],
    },
    ChangeAddressStatusHistory: {
      protocolNumber: protocol.number,
      addressChangeTimelineData: [
        {
          movementDate: '26/12/2026 às 10:42',
          title: 'Abertura de solicitação',
          description: 'Você pediu a mudança de endereço.',
          circleStyle: 'bordered',
        },
      ],
    },
    ChangeAddressCancelScheduleScreen: {
      protocolNumber: protocol.number,
      cancellationReasons: [{ valor: 'Não vou mais me mudar' }],
    },
    ChangeAddressFeedback: {
      type: 'CHANGE_ADDRESS_SCHEDULE_CONFIRMATION_SUCCESS',
      dateMonth: date.dateFull.split(','),
      protocolNumber: protocol.number,
    },
    ChangeAddressFeedbackV2: { option: 'CHANGE_ADDRESS_REDIRECT_TO_CALL_CENTER', keyValues },
  }),
  waitingFor: { ChangeAddressLoading: { method: 'POST', path: '/checkAddressChangeAvailability' } },
};
