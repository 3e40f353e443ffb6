import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import type { WebPage } from './page';

/** The pages of the application's own web site, by the last piece of their address. */
export const sitePages: Record<string, WebPage | undefined> = {
  'privacy-en.html': {
    title: 'Privacy Policy',
    text: `This is the policy of a local server for trying the application out. Everything that you enter stays on this computer, in the folder of its sample data.

What is kept: your account with a hashed password, your profile, what you post, write and upload, and which notifications you have seen.

What is not kept: your location, your contacts, and anything about your phone beyond its model and version.

To delete all of it, stop the server and delete the folder ".data".`,
  },
  'privacy-zh.html': {
    title: '隐私声明',
    text: `这里是用于试用本应用的本地服务器的隐私声明。您输入的所有内容都只保存在这台电脑的示例数据文件夹中。

我们保存：您的账号与加密后的密码、个人资料、您发布、撰写和上传的内容，以及您看过的通知。

我们不保存：您的位置、通讯录，以及除型号和系统版本以外的手机信息。

如需全部删除，请停止服务器并删除“.data”文件夹。`,
  },
  'agreement-en.html': {
    title: 'User Agreement',
    text: `Halvora is for people who work or study in medicine. Write as you would speak to colleagues: to the point, and with respect.

Never name a patient, and leave out whatever would let somebody recognise one. Pictures need the patient's consent.

What you read here is an exchange among professionals. It does not replace the judgement of the treating team.

You can close your account at any time in the settings.`,
  },
  'agreement-zh.html': {
    title: '用户服务协议',
    text: `Halvora 面向从事或学习医学的人士。请像与同事交谈一样发言：言之有物，彼此尊重。

请勿提及患者姓名，并略去任何可能让人认出患者的信息。发布图片须征得患者同意。

这里的内容是专业人士之间的交流，不能代替治疗团队的判断。

您可以随时在设置中注销账号。`,
  },
  login: {
    title: 'Halvora Web',
    text: 'The companion web application opens here. It is not part of the local server.',
  },
};

/** What a colleague sees who has scanned an invitation. */
export const joinPage = (inviter: NameByLanguage | undefined): WebPage => ({
  title: inviter ? `${inviter.en} invites you to Halvora · ${inviter.zh}邀请您加入Halvora` : 'Welcome to Halvora',
  text: `Install the application, register with your phone number and open your studio.

安装应用，用手机号注册，并开通您的工作室。`,
});
