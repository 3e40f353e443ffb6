/** A silent message is handled at once, a shown notification when the member opens it. */
export const PUSH_TYPE = { MESSAGE: 'message', NOTIFICATION: 'notification' } as const;

export const MESSAGE_ACTION = { OPEN: 'opened', REMOVE: 'removed' } as const;

/** The kinds of push messages, which are also the kinds of the records in the notification lists. */
export const MESSAGE_TYPE = {
  NEW_CHAT: 'NewChatMessage',
  NEW_CARE_CHAT_MESSAGE: 'NewCareChatMessage',

  FRIEND_REQUEST: 'NewFriendRequest',
  ACCEPTED_FRIEND_REQUEST: 'FriendRequestAccepted',
  USER_REGISTERED: 'UserRegistered',

  NEW_FEED: 'FeedItemCreated',
  GROUP_WIDE_FEED_ITEM_CREATED: 'GroupWideFeedItemCreated',
  GROUP_FEED: 'RestrictedGroupFeedItemCreated',
  LIKE_COMMENT_FEED_ITEM: 'LikeCommentFeedItem',
  SHARE_FEED_ITEM: 'ShareFeedItem',
  FEED_ITEM_RECOMMEND: 'FeedItemRecommend',
  REPLY_COMMENT: 'ReplyComment',
  DELETE_COMMENT: 'DeleteComment',

  VERIFY_PASSED: 'VerificationPassed',
  VERIFICATION_DECLINED: 'VerificationDeclined',
  SERVICE_VERIFY_PASSED: 'ServiceVerificationPassed',
  SERVICE_VERIFICATION_DECLINED: 'ServiceVerificationDeclined',

  REMOVE_MODERATOR: 'RemoveModerator',
  LIKE_COMMENT_INSTITUTION_FEEDITEM: 'LikeCommentInstitutionFeedItem',
  REPLY_INSTITUTION_COMMENT: 'ReplyInstitutionComment',
  MODERATOR_APPLICATION_APPROVED: 'ApproveModeratorApplication',
  MODERATOR_APPLICATION_DENIED: 'DenyModeratorApplication',
  MEMBER_APPLICATION_APPROVED: 'ApproveAssociationMemberApplication',
  MEMBER_APPLICATION_DENIED: 'DenyAssociationMemberApplication',
  REMOVE_ASSOCIATION_MEMBER: 'RemoveAssociationMember',
  JOIN_ASSOCIATION: 'JoinAssociation',

  // The missing "n" of the next two is the server's own spelling.
  INBOUND_APPLICATION_COMMENT: 'InboudApplicationComment',
  OUTBOUND_APPLICATION_COMMENT: 'OutboudApplicationComment',
  DECLINE_REP: 'RepDecline',
  MAKE_OFFER: 'MakeOffer',
  ACCEPT_OFFER: 'AcceptOffer',
  DECLINE_OFFER: 'DeclineOffer',
  APPLICATION_SUBMITTED: 'ApplicationSubmitted',

  TRIGGER_PUSHER_NOTICE: 'TriggerPusherNotice',
  TRIGGER_BELL_ALERT: 'TriggerBellAlert',

  REMIND_LEARN_UPTODATE: 'RemindLearnUpToDate',
  SUMMARY_LEARN_UPTODATE: 'SummaryLearnUpToDate',
  SUBSCRIPTION: 'Subscription',
  ACADEMY_SUBSCRIPTION: 'AcademySubcription',
  BROAD_CAST: 'BroadCast',
  BROAD_CAST_LIVE_BEGIN: 'BroadCastLiveBegin',
  BROAD_CAST_RECORD_UPLOAD: 'BroadCastRecordUpload',

  RECOGNITION_RECEIVED: 'RecognitionReceived',
  POINTUPDATE: 'PointUpdated',

  CONSULTATION_WAITING_FOR_DOCTOR: 'ConsultationWaitingForDoctor',
  PATIENT_REGISTER: 'PatientRegister',
  PATIENT_CARE_ENABLED: 'PatientCareEnabled',
  PATIENT_CARE_DISABLED: 'PatientCareDisabled',
  USER_CANCEL_ORDER: 'UserCancelOrder',
  NOTIFY_CARE_REPORT: 'NotifyCareReport',
} as const;
