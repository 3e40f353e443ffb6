export const PHONE_REG = /^1[1-9]\d{9}$/;

/** Finds an address anywhere in a text. */
export const EMAIL_REG = /[\w`!#$%&'*+/=?^{|}~-]+(?:\.[\w`!#$%&'*+/=?^{|}~-]+)*@(?:\w(?:[\w-]*\w)?\.)+\w(?:[\w-]*\w)?/;

export const PASSWORD_REG = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[@$!%*#?&])[A-Za-z\d$@$!%*#?&]{6,16}$/;

/** What an existing password may look like. */
export const PASSWORD_REG_OLD = /^[\w@`!#$%&'()*+,\-./:;<=>?^{}~]{6,16}$/;

export const MEETINGID_REG = /^[0-9]{9,11}$/;
