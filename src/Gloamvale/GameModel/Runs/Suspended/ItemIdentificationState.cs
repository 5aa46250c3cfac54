namespace Pelvane.Gloamvale;

/// <summary>How an item came to be known, if it is.</summary>
public enum ItemIdentificationState
{
    IdentifiedDirectly,
    IdentifiedIndirectly,
    Unidentified,
}
