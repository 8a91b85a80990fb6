import { useEffect, useState } from 'react';

import { currentSession } from '@/core/session/tokenRecord';
import { useAnalytics, useAuthentication, useTheme } from '@/hooks';
import { MessageText } from '@/ui/atoms/texts';
import { UserInfoTile } from '@/ui/atoms/UserInfoTile';
import { showToast } from '@/ui/sheets/Toast';
import { TOAST_OPTIONS } from '@/ui/sheets/toastOptions';
import { texts } from '@/ui/texts/texts';

import { ProfileSection } from './ProfileSection';
import { tagClickNotificationByEmail, tagClickNotificationByWhatsApp } from './profileTags';
import { updateChannel } from './userInfoServices';
import { useUserInfoChange } from './useUserInfoChange';

// The reports know the two ids in this spelling.
const channels = [
  {
    name: 'email',
    label: texts.getEmailText(),
    tagId: 'btn_notificao_email',
    tagChange: tagClickNotificationByEmail,
  },
  {
    name: 'whatsapp',
    label: texts.getWhatsappText(),
    tagId: 'btn_notificao_whatsapp',
    tagChange: tagClickNotificationByWhatsApp,
  },
] as const;
type Channel = (typeof channels)[number];

/** Outlives the screen: whoever leaves the profile and comes back still waits for it. */
let last: { channel: Channel; answered: Promise<void>; session: number } | undefined;
const underWay = () => (last?.session === currentSession() ? last : undefined);

const tell = (text: string) => showToast(text, TOAST_OPTIONS);

/** How the company may reach the customer. Each request names both channels, so one runs at a time. */
export function ContactChannels() {
  const { userInfo, provisioning } = useAuthentication();
  const { tagClick } = useAnalytics();
  const { color } = useTheme().theme.text.message;
  const beginChange = useUserInfoChange();
  const [change, setChange] = useState(underWay);
  useEffect(() => void change?.answered.then(() => setChange(underWay())), [change]);
  const stored = { email: Boolean(userInfo?.prefEmail), whatsapp: Boolean(userInfo?.prefWhatsapp) };

  function receivedPreferenceChange(isOn: boolean, channel: Channel) {
    if (underWay()) return; // a second press, before the switches were disabled
    tagClick(channel.tagId);
    const body = { ...stored, [channel.name]: isOn };
    if (!body.email && !body.whatsapp) return tell(texts.getNotPossibleToDisableChannelText());

    channel.tagChange(userInfo?.isCompany);
    const keep = beginChange();
    const session = currentSession();
    const answered = updateChannel(body)
      .then(
        () => {
          keep({ prefEmail: body.email, prefWhatsapp: body.whatsapp });
          return texts.getSuccessfullyChangedText();
        },
        () => texts.getSomethingUnexpectedHappenedTryAgainText(),
      )
      .then((outcome) => {
        if (session !== currentSession()) return;
        last = undefined;
        tell(outcome);
      });
    last = { channel, answered, session };
    setChange(last);
  }

  return (
    <ProfileSection
      title={texts.getContactChannelsText()}
      note={
        <MessageText
          textContent={texts.getContactChannelsWarningText()}
          fontSize={14}
          lineHeight={20}
          color={color}
        />
      }
    >
      {channels.map((channel) => (
        <UserInfoTile
          key={channel.name}
          select
          label={channel.label}
          enabled={stored[channel.name]}
          loading={change?.channel === channel}
          deactivated={Boolean(provisioning) || change !== undefined}
          getStatus={(isOn) => receivedPreferenceChange(isOn, channel)}
        />
      ))}
    </ProfileSection>
  );
}
