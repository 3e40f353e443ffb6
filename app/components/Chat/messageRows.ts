import type { ComponentType } from 'react';
import { MessageType } from '../../state/messages/messageTypes';
import { TipMsg } from './CentredLines';
import type { CardProps } from './rowProps';

/** The row of a kind of message, with what only this kind gets beside `CardProps`. */
const row = <Further extends object>(
  Row: ComponentType<CardProps & Further>,
  ...[further]: object extends Further
    ? [further?: Further & Partial<CardProps>]
    : [further: Further & Partial<CardProps>]
) => ({ Row: Row as ComponentType<CardProps>, further });

/** Kinds that are missing here are texts and pictures. */
export const messageRows: Partial<Record<string, ReturnType<typeof row>>> = {
  [MessageType.ConsultationStart]: row(TipMsg, { start: true }),
  [MessageType.ConsultationEnd]: row(TipMsg, { start: false }),
};
