export type TimelineEntryV2 = {
  /** "Etapa 1 de 2" */
  extra: string;
  title: string;
  /** A step that still waits has none. */
  movementDate?: string;
  description?: string;
  extraDescription?: string;
  isBoldDescription?: boolean;
  circleStyle: 'success' | 'wait' | 'error';
};

/** The photos have been sent; what is given tells how their analysis stands. */
const createTimelineData = (
  movementDate: string,
  analysis: Omit<TimelineEntryV2, 'extra' | 'title'>,
): TimelineEntryV2[] => [
  {
    extra: 'Etapa 1 de 2',
    title: 'Envio do documento e da selfie',
    movementDate,
    circleStyle: 'success',
  },
  { extra: 'Etapa 2 de 2', title: 'Confirmação da sua identidade', ...analysis },
];

export const timelineData = (date: string) =>
  createTimelineData(date, {
    circleStyle: 'wait',
    description: 'Estamos analisando as suas fotos.',
    extraDescription: 'Por favor, aguarde.',
    isBoldDescription: true,
  });

export const timelineDataSuccess = (date: string) =>
  createTimelineData(date, { circleStyle: 'success', movementDate: date });

export const timelineDataRejectOther = (date: string) =>
  createTimelineData(date, { circleStyle: 'error', movementDate: date });
