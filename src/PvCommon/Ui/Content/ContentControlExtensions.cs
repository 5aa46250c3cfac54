namespace PvCommon.UI.Controls;

public static class ContentControlExtensions
{
    /// <summary>Shows the value unless the control already shows an equal one.</summary>
    public static bool TrySetDatacontext<T>(this ContentControl control, T value, IEqualityComparer<T> comparer)
    {
        if (control.DataContext is T current && comparer.Equals(current, value))
        {
            return false;
        }

        control.DataContext = value;
        return true;
    }
}
