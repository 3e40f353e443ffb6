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
  'copyright-en.html': {
    title: 'Copyright Ownership',
    text: `Texts, pictures and films in Halvora belong to those who made them, or to Halvora.

You keep the rights to what you post. By posting it you allow Halvora to show it to other members, and to those with whom they share it.

Guidelines and articles of others are shown with their source. Quote them as you would in a paper.

If something here infringes your rights, write to us and name the page. We take it down while we look into it.`,
  },
  'copyright-zh.html': {
    title: '版权声明',
    text: `Halvora 中的文字、图片和视频归其作者或 Halvora 所有。

您发布的内容，其权利仍归您所有。发布即表示您允许 Halvora 向其他会员，以及会员分享的对象展示该内容。

他人的指南与文章均注明出处。请按论文的规范引用。

如您认为此处的内容侵犯了您的权利，请来信说明具体页面。核实期间，我们会先行下架。`,
  },
  'patient-agreement-en.html': {
    title: 'Online Healthcare Consulting Agreement',
    text: `This agreement is between you, as a doctor with an online practice, and Halvora, which runs the place where you meet your patients.

You advise patients whom you have seen before, within your specialty and the limits of your license. In an emergency you send the patient to the nearest hospital.

You answer within the times that you have set. What you advise is kept in the patient's record, and both of you can read it.

What patients tell you is confidential. You do not use it elsewhere without their written consent.

Either side can end this agreement. Consultations that have begun are completed first.`,
  },
  'patient-agreement-zh.html': {
    title: '互联网医疗咨询合作协议',
    text: `本协议由开通线上执业的医生（您）与提供医患沟通平台的 Halvora 订立。

您在自己的专业及执业许可范围内，为曾经就诊的患者提供咨询。遇有急症，请患者立即前往最近的医院。

您在自己设定的时间内回复。您的建议会保存在患者病历中，医患双方均可查看。

患者告知您的信息均属保密。未经患者书面同意，不得用于他处。

任何一方均可终止本协议。已开始的咨询应先行完成。`,
  },
  'disclaimer-en.html': {
    title: 'Disclaimer',
    text: `What members write here is their own opinion. Halvora does not check every post.

Nothing here replaces an examination, the product information of a medicine, or the guidelines of your hospital. Check doses before you use them.

Links lead to pages of others. What is written there is their responsibility.`,
  },
  'disclaimer-zh.html': {
    title: '免责声明',
    text: `会员在此发表的内容仅代表个人观点，Halvora 不会逐条审核。

此处的任何内容均不能代替体格检查、药品说明书或您所在医院的诊疗规范。使用前请核对剂量。

链接指向第三方网页，其内容由第三方负责。`,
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
