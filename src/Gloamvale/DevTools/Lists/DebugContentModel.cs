namespace Pelvane.Gloamvale.Development;

/// <summary>A row of a development list.</summary>
/// <param name="id">What the row is found by.</param>
/// <param name="text">What it says.</param>
/// <param name="obj">What it stands for.</param>
public sealed class DebugContentModel(int id, string text, object obj)
{
    public int Id { get; } = id;

    public string Text { get; } = text;

    public object Obj { get; } = obj;

    /// <summary>A row that says its id before its title.</summary>
    public static DebugContentModel Numbered(int id, string? title, object obj) => new(id, $"{id}. {title}", obj);
}
