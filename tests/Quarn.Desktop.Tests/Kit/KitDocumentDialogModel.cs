/*
 * Holds a dialog's documents; records are equal only when sharing one array.
 */
using Pelvane.Gloamvale;

namespace Quarn.Desktop.Tests.Kit;

public sealed record KitDocumentDialogModel(DocumentItem[] Items);
