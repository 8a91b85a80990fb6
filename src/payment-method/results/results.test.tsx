import { act, fireEvent, screen } from '@testing-library/react-native';

import { container, navigateAndClearStack, type RouteName } from '@/core/navigation/navigation';
import { setContract } from '@/core/store/contractActions';
import { store } from '@/core/store/store';
import { openApp } from '@/test/openApp';

import * as types from '../paymentResultTypes';
import { daccRegistrationFeedbackConfig } from './daccNotices';
import { config as daccRequests } from './daccRequests';
import { fixedResults } from './fixedResults';
import { config as feedbacks } from './paymentFeedbacks';

const protocol = { number: '20261226000123', date: '26/12/2026', time: '10:42' };

/** Every result there is, with all that a caller can pass and with as little as possible. */
const results: [route: RouteName, full: object, bare: object][] = [
  ...Object.keys(fixedResults).map(
    (name) =>
      [name, { protocol, response: { protocol }, bankName: 'Banco do Brasil' }, {}] as [
        RouteName,
        object,
        object,
      ],
  ),
];
