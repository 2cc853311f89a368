import type { Message, Variant } from '../../service/records/conversations';

/** A reply with one variant for each text or record. */
export function reply(
  variants: (string | Partial<Variant>)[],
  fields: Partial<Message> = {},
): Partial<Message> {
  const content_list = variants.map((given): Variant => ({
    content: '',
    check_status: 'success',
    ...(typeof given === 'string' ? { content: given } : given),
  }));
  return { role: 'char', content: content_list[0]!.content, content_list, ...fields };
}
