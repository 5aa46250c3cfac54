using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A list made a new view for its elements.</summary>
public sealed class ViewCreatedEventPattern(object? source, ViewCreatedEventArgs args)
    : ViewEventPattern<ViewCreatedEventArgs>(source, args)
{
    public ViewCreatedEventPattern(object? source, QuarnObject view)
        : this(source, new ViewCreatedEventArgs(view))
    {
    }
}
