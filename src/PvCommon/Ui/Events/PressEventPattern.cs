namespace PvCommon.UI.Controls;

/// <summary>A view was pressed or let go.</summary>
public sealed class PressEventPattern(object? sender, PressEventArgs args) : ViewEventPattern<PressEventArgs>(sender, args)
{
    public PressEventPattern(object? sender, bool isPressed)
        : this(sender, new PressEventArgs(isPressed))
    {
    }
}
