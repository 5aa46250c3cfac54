namespace Pelvane.Gloamvale;

/// <summary>Where a text stands in its window.</summary>
public enum DramaMessageAnchor
{
}
