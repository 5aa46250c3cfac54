namespace PvCommon.UI.Controls;

/// <summary>A view was clicked or held.</summary>
public sealed class ViewEventPattern(object? sender) : ViewEventPattern<Null?>(sender, null);
