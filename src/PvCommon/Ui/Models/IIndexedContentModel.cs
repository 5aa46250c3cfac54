namespace PvCommon.ComponentModel;

/// <summary>A list model that knows its place in the list.</summary>
public interface IIndexedContentModel
{
    int Index { get; set; }
}
