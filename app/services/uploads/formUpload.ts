import { generateUUID } from '../../utils/uuid';
import { config } from '../config';
import { getOssToken, type StsToken } from './credential';
import { signedFields } from './signedFields';

const FOLDERS = { CareChat: 'static/img/carechat/' } as const;

interface Configuration {
  requestOssToken(): Promise<StsToken>;
}

interface FormRequest {
  url: string;
  filePath: string;
  name: string;
  formData: Record<string, string>;
  success(): void;
  fail(failure: { errMsg: string }): void;
}

/** Uploads files by form, with whatever the platform offers to send one. */
export class aliYunOss {
  private static instance?: aliYunOss;

  private constructor(private readonly configuration: Configuration) {}

  /** The first call decides the configuration. */
  static getInstance(configuration: Configuration | null) {
    if (!aliYunOss.instance) {
      if (!configuration) throw new Error('failed to set config');
      aliYunOss.instance = new aliYunOss(configuration);
    }
    return aliYunOss.instance;
  }

  getOssToken() {
    return getOssToken(this.configuration.requestOssToken);
  }

  async uploadFile(filePath: string, kind: keyof typeof FOLDERS, id: string, upload: (request: FormRequest) => void) {
    const credential = await this.getOssToken();
    const name = generateUUID();
    const ext = filePath.slice(filePath.lastIndexOf('.') + 1);
    return new Promise<{ id: string; name: string; ext: string }>((resolve, reject) => {
      upload({
        url: config.ossPath,
        filePath,
        name: 'file',
        formData: { name: filePath, ...signedFields(credential, `${FOLDERS[kind]}${id}/${name}.${ext}`) },
        success: () => resolve({ id, name, ext }),
        fail: ({ errMsg }) => reject(errMsg),
      });
    });
  }
}
