import { getUrlData } from './getUrlData';
import { linkServices } from './linkServices';
import { hostOf } from './linkSites';

/** What is known of the page behind a link. */
interface LinkData {
  url: string;
  title?: string;
  description?: string;
  /** The address of a picture. */
  images?: string;
}

interface ServiceReply {
  status: string;
  data: { title?: string; description?: string; image?: { url?: string } | null; logo?: { url?: string } | null };
}

/** Asks the preview service about a link. It fails when the service cannot read the page. */
export async function fetchServiceLinkData(link: string): Promise<LinkData> {
  const response = await fetch(`${linkServices.preview}?url=${encodeURIComponent(link)}`);
  const { status, data } = (await response.json()) as ServiceReply;
  if (status !== 'success') throw new Error(status);
  const { title, description, image, logo } = data;
  const page = image ? undefined : await getUrlData(link, hostOf(link));
  return {
    url: link,
    title: page?.title ?? title,
    description,
    images: image?.url ?? page?.image ?? logo?.url,
  };
}
