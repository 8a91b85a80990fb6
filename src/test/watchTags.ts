import { analytics } from '@/core/platform/telemetry';

/** The tags of the features' tag tables from now on: a screen as its name, others as "event category label action". */
export function watchTags() {
  const log = jest.spyOn(analytics, 'logEvent');
  return () =>
    log.mock.calls.flatMap(([event, tag = {}]) => {
      if (event === 'screenView') return String(tag.screen_name);
      return 'category' in tag ? [event, tag.category, tag.label, tag.action].join(' ') : [];
    });
}
