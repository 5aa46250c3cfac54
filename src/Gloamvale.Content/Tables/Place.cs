namespace Gloamvale.Content.Tables;

/// <summary>Where something stands in an author's file.</summary>
internal readonly record struct Place(string File, int Line)
{
    public override string ToString() => $"{File}:{Line}";
}
