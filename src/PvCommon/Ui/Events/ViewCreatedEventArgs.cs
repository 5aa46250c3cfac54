/*
 * Carries the object that a ViewCreatedEventPattern reports as the new view.
 */
using Quarn;

namespace PvCommon.UI.Controls;

public sealed class ViewCreatedEventArgs(QuarnObject view) : EventArgs
{
    public QuarnObject View { get; } = view;
}
