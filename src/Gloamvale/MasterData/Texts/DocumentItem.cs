using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>A line of a short document.</summary>
[Record]
[Family(
    typeof(DocumentItemText),
    typeof(DocumentItemHeader),
    typeof(DocumentItemOpenUrlButton),
    Discriminator = typeof(DocumentItemType))]
public abstract partial class DocumentItem;
