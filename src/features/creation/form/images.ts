import type { RoleDefinition } from '@/core/api/role';
import type { StoredPicture } from '@/ui/pictures/use-picture-upload';

/** One tile of the form's picture grid. */
export interface RoleAvatarItem {
  id: string;
  /** What the form shows: the device's file for a picture picked here, else its address. */
  uri: string;
  /** Missing while it uploads, and after that failed. Only this goes into requests. */
  stored?: StoredPicture;
  hasFailed?: boolean;
  isDefault?: boolean;
}

type Images = readonly RoleAvatarItem[];

export const isUploading = ({ stored, hasFailed }: RoleAvatarItem) => !stored && !hasFailed;

export const mainImage = (images: Images) => images.find(({ isDefault }) => isDefault);

export const starImage = (images: Images, id: string | undefined): Images =>
  images.map((image) => ({ ...image, isDefault: image.id === id }));

/** Passes the star to the first good picture when its holder is gone or has failed. */
function withDefault(images: Images): Images {
  const good = images.filter(({ hasFailed }) => !hasFailed);
  return starImage(images, (mainImage(good) ?? good[0])?.id);
}

export const addImage = (images: Images, id: string, uri: string) => withDefault([...images, { id, uri }]);

export const endUpload = (images: Images, id: string, stored: StoredPicture | undefined) =>
  withDefault(images.map((image) => (image.id === id ? { ...image, stored, hasFailed: !stored } : image)));

export const removeImage = (images: Images, id: string) =>
  withDefault(images.filter((image) => image.id !== id));

/** The grid of a loaded record, which may have a main picture and no list. */
export function imagesOf(role: RoleDefinition): Images {
  const listed = role.role_avatar_full_list.map((url, index) => ({
    url,
    fullPath: role.role_avatar_list[index] ?? '',
  }));
  const pictures = listed.length ? listed : [{ url: role.role_avatar_full, fullPath: role.role_avatar }];
  return withDefault(
    pictures
      .filter(({ url }) => url)
      .map((stored) => ({
        id: stored.url,
        uri: stored.url,
        stored,
        isDefault: stored.url === role.role_avatar_full,
      })),
  );
}

/** The grid as a request carries it. */
export function pictureFields(images: Images) {
  const pictures = images.flatMap(({ stored }) => stored ?? []);
  const main = mainImage(images)?.stored;
  return {
    role_avatar: main?.fullPath ?? '',
    role_avatar_full: main?.url ?? '',
    role_avatar_list: pictures.map(({ fullPath }) => fullPath),
    role_avatar_full_list: pictures.map(({ url }) => url),
  };
}
