using Pelvane.Gloamvale;

namespace Gloamvale.Play.Tests.Kit;

public sealed record KitDocumentDialogModel(DocumentItem[] Items);
