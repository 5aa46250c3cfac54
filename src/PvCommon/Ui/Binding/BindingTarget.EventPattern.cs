namespace PvCommon.UI.Controls;

public partial class BindingTarget
{
    public readonly record struct EventPattern<TEventArgs>(object? Sender, TEventArgs EventArgs);
}
