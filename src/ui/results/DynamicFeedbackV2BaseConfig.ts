import type { useAnalytics } from '@/core/analytics/Analytics';
import type { Navigation } from '@/core/navigation/navigation';

import type { FeedbackV2Attributes, KeyValueRow } from './feedbackConfig';

type Given<Params> = [
  params: Params,
  navigation: Navigation,
  analytics: ReturnType<typeof useAnalytics>,
  keyValues?: readonly KeyValueRow[],
];

/** The parameters with which a caller opens a second-generation result. */
export type FeedbackV2RouteParams<Option extends string = string, Params = object> = {
  option?: Option;
  childParams?: Params;
  keyValues?: readonly KeyValueRow[];
};

/** The rows come with the route, not with the configuration. */
export type FeedbackV2Config = Omit<
  FeedbackV2Attributes,
  'keyValues' | 'belowKeyValuesContent' | 'isMarginTopScrollView'
>;

/** One result of the second generation: a subclass says in `createConfig` what it shows and does. */
export abstract class DynamicFeedbackV2BaseConfig<Params = object> {
  protected readonly config: FeedbackV2Config;
  private readonly given: Given<Params>;

  constructor(...given: Given<Params>) {
    this.given = given;
    this.config = this.createConfig();
  }

  static getInstance<Params, Config extends DynamicFeedbackV2BaseConfig<Params>>(
    this: new (...given: Given<Params>) => Config,
    ...given: Given<Params>
  ) {
    return new this(...given);
  }

  /** Called while the object is built: the getters below answer already, fields of the subclass do not. */
  protected abstract createConfig(): FeedbackV2Config;

  getParams() {
    return this.given[0];
  }
  getNavigation() {
    return this.given[1];
  }
  getAnalytics() {
    return this.given[2];
  }
  getKeyValues() {
    return this.given[3];
  }

  getAttributesForDynamicFeedback(): FeedbackV2Attributes {
    return { ...this.config, keyValues: this.getKeyValues() };
  }
}

/**
 * The `getTemplateConfig` of a family of results, out of its classes by option:
 * `getTemplateConfig(option, params, navigation, analytics, keyValues)` gives the props of
 * `DynamicFeedbackV2`. For an unknown option that screen leads home.
 */
export const templateConfigs =
  <Params, Option extends string>(
    classes: Record<
      Option,
      { getInstance: (...given: Given<Params>) => DynamicFeedbackV2BaseConfig<Params> }
    >,
  ) =>
  (option: Option | undefined, ...given: Given<Params>): FeedbackV2Attributes => {
    if (option === undefined || !Object.hasOwn(classes, option)) return {};
    return classes[option].getInstance(...given).getAttributesForDynamicFeedback();
  };
