import type { ReactElement, ReactNode } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

import type { RichTextSegment } from '../texts/texts';

export type ResultButtonType = 'primary' | 'secondary' | 'hyperlink';

/** One row under the message of a result. */
export type KeyValueRow = {
  keyName: string;
  value?: string;
  /** `false` hides the copy button of a "Protocolo" row; second generation only. */
  copyProtocol?: boolean;
  /** First generation only. */
  style?: { container?: StyleProp<ViewStyle> };
};

/** A button exists only when its handler is given. */
type Handler<Context> = (context: Context) => void;
type Content = () => ReactNode;

type Shared<Context> = {
  title?: string;
  /** A rich text is drawn by the second generation only. */
  subtitle?: string | readonly RichTextSegment[];
  extraMessage?: string;
  /** A picture of the app, its address, or a drawing; it takes the size that the screen gives it. */
  image?: ImageSourcePropType | string | ReactElement;
  middleContent?: Content;
  keyValues?: readonly KeyValueRow[];
  belowKeyValuesContent?: Content;
  footerComponent?: Content;

  onPressTopButton?: Handler<Context>;
  topButtonTitle?: string;
  topButtonType?: ResultButtonType;

  onPressBottomButton?: Handler<Context>;
  bottomButtonTitle?: string;
  bottomButtonType?: ResultButtonType;

  /** Shown only while `chatIsEnabled`. */
  onPressChatButton?: Handler<Context>;
  chatButtonTitle?: string;
  chatButtonType?: ResultButtonType;
  chatIsEnabled?: boolean;
};

type SecondGeneration<Context> = {
  onPressMiddleButton?: Handler<Context>;
  middleButtonTitle?: string;
  middleButtonType?: ResultButtonType;

  headerTitle?: string;
  isArrowHeaderEnabled?: boolean;
  /** What the arrow does in place of going back. */
  onPressHeaderBackButton?: Handler<Context>;

  /** Anything but "row" puts a value under its key. */
  keyValuesDirectionLayout?: string;
  isMarginTopKeysValuesEnabled?: boolean;
  isMarginTopScrollView?: boolean;
};

/** What a result of the second generation shows. */
export type FeedbackV2Attributes<Context = void> = Shared<Context> &
  SecondGeneration<Context> & {
    /** Runs each time the screen gains focus. */
    onComponentDidMount?: Handler<Context>;
  };

/** One outcome of a flow: what its screen shows and where its buttons lead. */
export type FeedbackConfig<Context = void> = Shared<Context> &
  SecondGeneration<Context> & {
    /** Draws the result in the look of the second generation. */
    dynamicV2?: boolean;

    /** The bold first words of the info card; without `cardMessage` there is no card. */
    cardTitle?: string;
    cardMessage?: string | null;
    topContainer?: StyleProp<ViewStyle>;
    dividerMessage?: string;

    topButtomIcon?: ReactElement;
    onPressTopButtonTagId?: string;
    bottomButtonIcon?: ReactElement;
    onPressBottomButtonTagId?: string;
    onPressThirdButton?: Handler<Context>;
    thirdButtonTitle?: string;
    thirdButtonType?: ResultButtonType;
    onPressThirdButtonTagId?: string;
    chatButtonTypeTagId?: string;

    noHeader?: boolean;
    /** Takes the place of the back arrow; an empty element hides it. */
    header?: Content;
    /** Runs once the screen is drawn. */
    onMountAction?: Handler<Context>;

    /** What the exit button "Sair" does. */
    onLeaveButtonClick?: Handler<Context>;
    /** What follows when the customer agrees to a call to the company. */
    onConfirmAction?: Handler<Context>;
  };

/**
 * The parameters with which a caller opens a result out of a table: its type, what the screen reads
 * for itself, and fields of the row that the row leaves open, most often `keyValues`.
 * @public For declaring such a route.
 */
export type FeedbackRouteParams<Type extends string = string> = FeedbackConfig & { type: Type };
