/*
 * Vietnamese wording for the notification list and the rewards that can be claimed from it. The
 * reward entries recommend_character and share_post have the same structure, with text before and
 * after the reward details and a popup for a successful claim.
 */
import type { Namespace } from '../texts';

/**
 * Both popup labels open with a space because they continue a sentence: the reward itself is
 * placed in front of "has been added to your account", and trimming would join the two. Tab values
 * are capitalised identifiers, so "All" here differs from the lowercase "all" in the memory
 * options.
 */
export default {
  pageTitle: { label: 'Thông báo' },
  empty: { label: 'Chưa có thông báo nào' },
  tabs: [
    { label: 'Tất cả', value: 'All' },
    { label: 'Yêu thích', value: 'Favorites' },
    { label: 'Người theo dõi', value: 'Followers' },
    { label: 'Hệ thống', value: 'System' },
  ],
  reward: {
    recommend_character: {
      before: 'Chúc mừng! Nhân vật của bạn đã được chọn để đề xuất!',
      after:
        'Cảm ơn bạn rất nhiều vì đã tạo ra một nhân vật tuyệt vời đến vậy. Chúng tôi vô cùng yêu thích cá tính và phong thái của nhân vật, và tin rằng những người dùng khác cũng thế!',
      popup: {
        title: 'Đã nhận thưởng',
        label: ` đã được cộng vào tài khoản của bạn.
Cảm ơn sự sáng tạo của bạn — chúng tôi mong bạn sẽ tiếp tục tạo thêm nhiều nhân vật tuyệt vời hơn nữa!`,
      },
    },
    share_post: {
      before: 'Chúc mừng! Bài viết bạn gửi đã được duyệt!',
      after: '',
      popup: {
        title: 'Đã nhận thưởng',
        label: ` đã được cộng vào tài khoản của bạn.
Cảm ơn sự sáng tạo của bạn — chúng tôi mong bạn sẽ tiếp tục có thêm nhiều bài viết tuyệt vời hơn nữa!`,
      },
    },
    name: 'Tên',
    reward: 'Phần thưởng',
    views: 'Lượt xem',
    link: 'Liên kết',
    discord: {
      label1: 'Trò chuyện với đội ngũ phát triển Kivotalk',
      label2: 'Tham gia Discord của chúng tôi',
    },
    btn: { claimed: 'Đã nhận', claimReward: 'Nhận thưởng', gotIt: 'Đã hiểu' },
  },
  viewDetails: 'Xem chi tiết',
} satisfies Namespace<'notification'>;
