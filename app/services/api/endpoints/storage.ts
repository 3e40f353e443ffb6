/*
 * Binds the server's paths for upload tokens and signed file addresses to typed functions.
 */
import type { StsToken } from '../../uploads/credential';
import { get } from '../operations';

/**
 * `signatureUrl` needs both fields, and its reply holds another `data` inside.
 */
export const storage = {
  // Sts
  requestOssToken: get<object, StsToken>('/Sts/RequestOssToken'),
  requestBaiduToken: get<object, { token: string }>('/Sts/RequestBaiduToken'),
  requestRAMRole: get('/Sts/RequestRAMRole'),
  signatureUrl: get<{ fileName: string; bucket: string }, { data: string }>('/Sts/SignatureUrl'),
};
