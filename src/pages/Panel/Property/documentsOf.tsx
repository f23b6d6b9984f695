import DocumentsList from '#/components/documents/DocumentsList';
import { ownerOf } from '#/components/documents/documentOwners';
import { UploadButton } from '#/components/documents/UploadButton';
import { strings } from '#/core/texts/strings';

/** The last tab of a `CollapsingPage`, for those who may see the documents of the place. */
export function documentsOf(
  ownerType: 'BuildingDocument' | 'UnitDocument',
  id: number,
  permissions?: { canViewDocuments?: boolean; canCreateDocuments?: boolean },
) {
  if (!permissions?.canViewDocuments) return [];
  return [
    {
      name: ownerOf(ownerType)!.tab!,
      title: strings.documents.title,
      content: <DocumentsList isEmbedded ownerType={ownerType} id={id} />,
      button: permissions.canCreateDocuments && (
        <UploadButton isFloating ownerType={ownerType} id={id} permissions={permissions} />
      ),
    },
  ];
}
