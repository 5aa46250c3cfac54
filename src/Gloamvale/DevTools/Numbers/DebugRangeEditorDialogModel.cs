namespace Pelvane.Gloamvale.Development;

/// <summary>One or two numbers to edit. They take effect at once.</summary>
public sealed class DebugRangeEditorDialogModel(string title, string description, RangedValue val1, RangedValue? val2 = null)
{
    public string Title { get; } = title;

    public string Description { get; } = description;

    public DebugRangeEditorContentModel[] ContentModels { get; } = val2 is { } second ? [new(val1), new(second)] : [new(val1)];
}
