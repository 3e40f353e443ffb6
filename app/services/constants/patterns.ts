export const PHONE_REG = /^1[1-9]\d{9}$/;

export const EMAIL_REG =
  /^[\w`!#$%&'*+/=?^{|}~-]+(?:\.[\w`!#$%&'*+/=?^{|}~-]+)*@(?:\w(?:[\w-]*\w)?\.)+\w(?:[\w-]*\w)?$/;

export const PASSWORD_REG = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[@$!%*#?&])[A-Za-z\d$@$!%*#?&]{6,16}$/;

/** The rule that older passwords were made by. Accounts may have others too, so the forms leave an old one to the server. */
export const PASSWORD_REG_OLD = /^[\w@`!#$%&'()*+,\-./:;<=>?^{}~]{6,16}$/;

export const MEETINGID_REG = /^[0-9]{9,11}$/;
