export const PHONE_REG = /^1[1-9]\d{9}$/;

export const EMAIL_REG =
  /^[\w`!#$%&'*+/=?^{|}~-]+(?:\.[\w`!#$%&'*+/=?^{|}~-]+)*@(?:\w(?:[\w-]*\w)?\.)+\w(?:[\w-]*\w)?$/;

export const PASSWORD_REG = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[@$!%*#?&])[A-Za-z\d$@$!%*#?&]{6,16}$/;

export const MEETINGID_REG = /^[0-9]{9,11}$/;
