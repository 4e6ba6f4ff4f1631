import { CongratsDDay } from '@/service-calendar/anniversaries';

interface RemainingDayTexts {
  screen: string;
  /** Where a notification says it with the name. */
  notification?: string;
}

/** What the app says on the days on which it congratulates on the days left. */
export const remainingDayTexts = (name: string): ReadonlyMap<number, RemainingDayTexts> =>
  new Map([
    [CongratsDDay.D7, { screen: '꽃길만 걷기를 브람벨트가 응원할게요!' }],
    [CongratsDDay.D10, { screen: '전역하면 가장 먼저 하고 싶은 일은 무엇인가요?' }],
    [CongratsDDay.D20, { screen: '군생활 중 어떤 일이 가장 기억에 남나요?' }],
    [CongratsDDay.D30, { screen: '내 군생활 꿀템들을 후임들에게 나눠 주는건 어떠세요?' }],
    [CongratsDDay.D40, { screen: '조금만 힘내세요 곧 나갈 수 있어요!' }],
    [CongratsDDay.D50, { screen: '말년 휴가 계획은 잘 세우셨나요?' }],
    [CongratsDDay.D100, { screen: '힘내세요 이제 곧 있으면 나갈 수 있어요!' }],
    [
      CongratsDDay.D200,
      {
        screen: '소대를 책임지느라 고생이 많아요! 충성!',
        notification: `${name}님, 소대를 책임지느라 고생이 많아요! 충성!`,
      },
    ],
    [
      CongratsDDay.D300,
      { screen: '브람벨트가 응원할게요!', notification: `브람벨트가 ${name}님을 응원할게요!` },
    ],
    [
      CongratsDDay.D400,
      {
        screen: '나라를 위한 헌신과 희생에 진심으로 감사드려요.',
        notification: `${name}님의 나라를 위한 헌신과 희생에 진심으로 감사드려요.`,
      },
    ],
    [CongratsDDay.D500, { screen: `브람벨트가 ${name}님의 군생활을 함께 할게요!` }],
  ]);
